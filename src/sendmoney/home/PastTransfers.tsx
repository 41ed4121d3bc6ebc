import { use, useEffect, useState } from 'react';
import { AppContext } from '#/core/AppContext';
import type { ScreenNavigation } from '#/core/navigation/types';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { useIsInFront } from '#/core/screen/useIsInFront';
import type { CustomerDetails } from '#/sendmoney/customerDetails';
import { FixedRupeeAlert } from '#/sendmoney/FixedRupeeAlert';
import { doRepeatTransaction } from '#/sendmoney/repeatTransfer';
import type { PastTransfer } from '#/sendmoney/sendMoneyRequests';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { Question } from '#/ui/Question';
import { PastTransferPanels } from './PastTransferPanels';
import { usePastTransfers } from './usePastTransfers';
import { mayRepeat, type PastTransferList } from './pastTransferRows';

interface Props extends Pick<
  ScreenWrapperProps,
  'makeAPICall' | 'showLoader' | 'hideLoader' | 'measure'
> {
  navigation: Pick<ScreenNavigation, 'addListener'>;
  /** The code of the sending currency. */
  curVal: string;
  /** Until it is known, nothing can be repeated. */
  standing?: CustomerDetails;
  /** The customer has to complete the details before anything is repeated. */
  onMissingDetails: () => void;
}

/** The past transfers of the home, from the list to the repeated transfer. */
export function PastTransfers({ standing, onMissingDetails, ...props }: Props) {
  const context = use(AppContext);
  const { makeAPICall, navigation } = props;
  const { addListener } = navigation;
  const isInFront = useIsInFront();
  const { lists, tryAgain } = usePastTransfers(makeAPICall, isInFront);
  const [openList, setOpenList] = useState<PastTransferList>();
  const [chosen, setChosen] = useState<PastTransfer>();
  useEffect(() => addListener('blur', () => setOpenList(undefined)), [addListener]);

  const onPressRepeat = (transfer: PastTransfer, list: PastTransferList) => {
    if (!standing) return;
    if (mayRepeat(list, standing)) setChosen(transfer);
    else onMissingDetails();
  };
  const close = () => setChosen(undefined);
  const repeat = ({ TRACKNO = '', BENEID }: PastTransfer) => {
    close();
    void doRepeatTransaction(TRACKNO, BENEID, props, context);
  };

  return (
    <>
      <PastTransferPanels
        {...props}
        lists={lists}
        openList={openList}
        onTryAgain={tryAgain}
        onOpenList={setOpenList}
        onPressRepeat={onPressRepeat}
      />
      {chosen && (
        <Question
          title="Confirm Repeat Transaction"
          text="Promotion applied to the original transaction will not be applied to the new transaction"
          onClose={close}
        >
          <OrangeGradientButton onPress={() => repeat(chosen)}>OK</OrangeGradientButton>
        </Question>
      )}
      <FixedRupeeAlert />
    </>
  );
}
