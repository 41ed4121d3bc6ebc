import { StyleSheet } from 'react-native';
import type { Measure } from '#/core/measure';
import { AppText } from '#/ui/AppText';
import { OrangeButton } from '#/ui/OrangeButton';
import { Question } from '#/ui/Question';
import { commonStyles } from '#/ui/styles/commonStyles';

interface Props {
  measureWidth?: Measure;
  description: string;
  note?: string;
  /** Shows the close control; without it "Ok" is the only way out. */
  extBtn?: boolean;
  goBack?: () => void;
  /** "Ok" was pressed. */
  confirmCancel: () => void;
  /** What the button says in place of "Ok". */
  caption?: string;
}

/** Tells something, or asks before a menu leaves the app. It shows for as long as it is mounted. */
export const ConfirmPopup = ({
  measureWidth,
  description,
  note,
  extBtn = false,
  goBack,
  confirmCancel,
  caption = 'Ok',
}: Props) => (
  <Question
    measure={measureWidth}
    text={note ? <WithNote description={description} note={note} /> : description}
    onClose={extBtn ? goBack : undefined}
  >
    <OrangeButton onPress={confirmCancel}>{caption}</OrangeButton>
  </Question>
);

const WithNote = ({ description, note }: Record<'description' | 'note', string>) => (
  <>
    <AppText style={commonStyles.textStyle}>{description}</AppText>
    <AppText style={commonStyles.textStyle}>
      <AppText style={styles.label}>Note :</AppText> {note}
    </AppText>
  </>
);

const styles = StyleSheet.create({ label: { fontWeight: 'bold' } });
