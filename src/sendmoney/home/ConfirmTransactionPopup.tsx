import type { Measure } from '#/core/measure';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { Question } from '#/ui/Question';

interface Props {
  title: string;
  body: string;
  /** The close control. */
  dismissPopupView2: () => void;
  /** "OK". */
  confirmTransaction: () => void;
  measure?: Measure;
}

/** A notice or question about a transfer. It shows for as long as it is mounted. */
export const ConfirmTransactionPopup = ({
  title,
  body,
  dismissPopupView2,
  confirmTransaction,
  measure,
}: Props) => (
  <Question measure={measure} title={title} text={body} onClose={dismissPopupView2}>
    <OrangeGradientButton onPress={confirmTransaction}>OK</OrangeGradientButton>
  </Question>
);
