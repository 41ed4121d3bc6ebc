/*
 * Builds a question about one record on top of `AlertDialog`, with a button for each answer. It
 * keeps no state: the parent controls `visible` and has to hide the popup itself after either
 * callback. Empty or undefined facts in `subject` are dropped and the rest get a line each, so
 * `['A', undefined, 'B']` gives two lines.
 */
import { hocComponent, type MeasureProps } from '#/core/screen/hoc';
import { StyleSheet } from 'react-native';
import { AppText } from './AppText';
import { OrangeButton } from './OrangeButton';
import { AlertDialog } from './AlertDialog';
import { messageStyles } from './styles/messageStyles';
import { isNarrow } from './styles/responsive';
import { WhiteOrangeButton } from './WhiteOrangeButton';

interface Props extends MeasureProps {
  visible: boolean;
  heading: string;
  message: string;
  /** Identifies the record by the facts shown in its row. */
  subject: readonly (string | undefined)[];
  /**
   * Called by Cancel and by the dialog's own close request, so neither can be mistaken for
   * consent.
   */
  onDeleteClose: () => void;
  onDeleteConfirm: () => void;
}

/** Asks for confirmation before something is deleted, cancelled or refused. */
export const DeleteConfirmPopup = hocComponent(function DeleteConfirmPopup({
  visible,
  heading,
  message,
  subject,
  onDeleteClose,
  onDeleteConfirm,
  measure,
}: Props) {
  // Removes the whole dialog rather than passing the flag on, as `AlertDialog` is given no
  // `visible`.
  if (!visible) return null;
  return (
    <AlertDialog
      measure={measure}
      title={heading}
      text={
        <>
          <AppText style={messageStyles.text}>{message}</AppText>
          <AppText style={[messageStyles.text, styles.subject]}>
            {subject.filter(Boolean).join('\n')}
          </AppText>
        </>
      }
      isStacked={isNarrow(measure)}
      onRequestClose={onDeleteClose}
    >
      <WhiteOrangeButton nativeID="my_recipient_delete_cancel" onPress={onDeleteClose}>
        Cancel
      </WhiteOrangeButton>
      <OrangeButton nativeID="my_recipient_delete_confirm" onPress={onDeleteConfirm}>
        Confirm
      </OrangeButton>
    </AlertDialog>
  );
});

const styles = StyleSheet.create({ subject: { fontWeight: 'bold' } });
