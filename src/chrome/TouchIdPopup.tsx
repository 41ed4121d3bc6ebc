import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { AlertDialog } from '#/ui/AlertDialog';

interface Props {
  showTOuchIdPopUp: boolean;
  /** The result of switching it on or off. */
  txtEnableDisable: string;
  touchIDshowHidePopUp: () => void;
}

/** Confirms that the biometric login was switched on or off. Unused. */
export const TouchIdPopup = ({ showTOuchIdPopUp, txtEnableDisable, touchIDshowHidePopUp }: Props) =>
  showTOuchIdPopUp && (
    <AlertDialog text={txtEnableDisable} onRequestClose={touchIDshowHidePopUp}>
      <OrangeGradientButton nativeID="touch_id_okay" onPress={touchIDshowHidePopUp}>
        OK
      </OrangeGradientButton>
    </AlertDialog>
  );
