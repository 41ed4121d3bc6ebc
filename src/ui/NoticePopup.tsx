import type { Measure } from '#/core/measure';
import { OrangeButton } from './OrangeButton';
import { Question } from './Question';

interface Props {
  isVisible: boolean;
  message: string;
  /** Shows the button that leads to the recipients; it calls `submit`. */
  btn?: boolean;
  /** Shows the close control. */
  extBtn?: boolean;
  /** The close control calls `closePopUp` in place of `dismissPopup`. */
  fromSignUp?: boolean;
  dismissPopup?: () => void;
  closePopUp?: () => void;
  submit?: () => void;
  measure?: Measure;
}

/** A notice, with a way to the recipients where the customer is to act on it. */
export function NoticePopup({
  isVisible,
  message,
  btn,
  extBtn,
  fromSignUp,
  dismissPopup,
  closePopUp,
  submit,
  measure,
}: Props) {
  if (!isVisible) return null;
  const close = () => (fromSignUp ? closePopUp : dismissPopup)?.();
  return (
    <Question measure={measure} text={message} onClose={extBtn ? close : undefined}>
      {btn && <OrangeButton onPress={submit}>My Recipients</OrangeButton>}
    </Question>
  );
}
