import { hocComponent, type MeasureProps } from '#/core/screen/hoc';
import { OrangeButton } from './OrangeButton';
import { Question } from './Question';
import { isNarrow } from './styles/responsive';
import { WhiteOrangeButton } from './WhiteOrangeButton';

interface Props extends MeasureProps {
  visible: boolean;
  heading: string;
  message: string;
  onDeleteClose: () => void;
  onDeleteConfirm: () => void;
}

/** Asks before something is deleted, cancelled or refused. */
export const DeleteConfirmPopup = hocComponent(function DeleteConfirmPopup({
  visible,
  heading,
  message,
  onDeleteClose,
  onDeleteConfirm,
  measure,
}: Props) {
  if (!visible) return null;
  return (
    <Question
      measure={measure}
      title={heading}
      text={message}
      isStacked={isNarrow(measure)}
      onRequestClose={onDeleteClose}
    >
      <WhiteOrangeButton nativeID="my_recipient_delete_cancel" onPress={onDeleteClose}>
        Cancel
      </WhiteOrangeButton>
      <OrangeButton nativeID="my_recipient_delete_confirm" onPress={onDeleteConfirm}>
        Confirm
      </OrangeButton>
    </Question>
  );
});
