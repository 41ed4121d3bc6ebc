import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { Question } from '#/ui/Question';

interface Props {
  showTOuchIdPopUp: boolean;
  /** What has become of the enrolment. */
  txtEnableDisable: string;
  touchIDshowHidePopUp: () => void;
}

/** Tells that the biometric login has been switched on or off. No page shows it. */
export const TouchIdPopup = ({ showTOuchIdPopUp, txtEnableDisable, touchIDshowHidePopUp }: Props) =>
  showTOuchIdPopUp && (
    <Question text={txtEnableDisable} onRequestClose={touchIDshowHidePopUp}>
      <OrangeGradientButton nativeID="touch_id_okay" onPress={touchIDshowHidePopUp}>
        OK
      </OrangeGradientButton>
    </Question>
  );
