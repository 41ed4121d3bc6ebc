/*
 * Shows a message with "Cancel" and "Ok" for as long as the parent wants it. It neither signs out
 * nor hides itself: `submit` has to do both, and `dismissPopup` the latter.
 */
import type { Measure } from '#/core/measure';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { Question } from '#/ui/Question';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';

interface Props {
  /**
   * If false, nothing is mounted at all.
   */
  isVisible: boolean;
  message: string;
  /** The close control and "Cancel". */
  dismissPopup: () => void;
  /** "Ok". */
  submit: () => void;
  measure?: Measure;
}

/** Asks before the customer is signed out. */
export const LogoutConfirmPopup = ({ isVisible, message, dismissPopup, submit, measure }: Props) =>
  isVisible && (
    <Question measure={measure} text={message} onClose={dismissPopup}>
      <WhiteOrangeButton onPress={dismissPopup}>Cancel</WhiteOrangeButton>
      <OrangeGradientButton nativeID="app_close" onPress={submit}>
        Ok
      </OrangeGradientButton>
    </Question>
  );
