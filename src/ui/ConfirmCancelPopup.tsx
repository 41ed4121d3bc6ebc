import type { Measure } from '#/core/measure';
import { OrangeButton } from './OrangeButton';
import { Question } from './Question';
import { WhiteOrangeButton } from './WhiteOrangeButton';

interface Props {
  description: string;
  measureWidth?: Measure;
  /** "Cancel", or a press beside the card. */
  dismissPopupView: () => void;
  /** "OK". */
  confirmCancel: () => void;
}

/** Asks the customer to confirm one action. It shows for as long as it is mounted. */
export const ConfirmCancelPopup = ({
  description,
  measureWidth,
  dismissPopupView,
  confirmCancel,
}: Props) => (
  <Question text={description} measure={measureWidth} onBackdropPress={dismissPopupView}>
    <WhiteOrangeButton onPress={dismissPopupView}>Cancel</WhiteOrangeButton>
    <OrangeButton onPress={confirmCancel}>OK</OrangeButton>
  </Question>
);
