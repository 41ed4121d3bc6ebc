import type { ScreenNavigation } from '#/core/navigation/types';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { NoticePopup } from '#/ui/NoticePopup';

export type Notice = 'occupationDue' | 'occupationSaved';

interface Props {
  notice?: Notice;
  navigation: ScreenNavigation;
  onClose: () => void;
}

/** Asks for a missing occupation, and leads on once the bank has it. */
export function OccupationNotice({ notice, navigation, onClose }: Props) {
  const isInFront = useIsInFront(navigation);
  const openRecipients = () => {
    onClose();
    navigation.navigate('MyRecipientList');
  };
  return (
    <>
      <NoticePopup
        isVisible={isInFront && notice === 'occupationDue'}
        message="As a regulatory mandate you are requested to provide the below information for completing your profile and using Tarvelo Europe service."
        extBtn
        dismissPopup={onClose}
      />
      <NoticePopup
        isVisible={isInFront && notice === 'occupationSaved'}
        message="Occupation details saved successfully, Kindly update the Beneficiary relationship"
        btn
        submit={openRecipients}
      />
    </>
  );
}
