import { StyleSheet } from 'react-native';
import type { Measure } from '#/core/measure';
import { AppText } from '#/ui/AppText';
import { OrangeButton } from '#/ui/OrangeButton';
import { PopupCard } from '#/ui/PopupCard';
import { commonStyles } from '#/ui/styles/commonStyles';
import { MessagePopupStyles } from '#/ui/styles/MessagePopupStyles';
import { responsive } from '#/ui/styles/responsive';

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
export function ConfirmPopup({
  measureWidth,
  description,
  note,
  extBtn = false,
  goBack,
  confirmCancel,
  caption = 'Ok',
}: Props) {
  const textStyle = [
    commonStyles.textStylePopupRemitence,
    responsive(MessagePopupStyles, 'textStyle', measureWidth),
  ];
  return (
    <PopupCard
      measure={measureWidth}
      accessibilityLabel={description}
      onClose={extBtn ? goBack : undefined}
    >
      <AppText style={textStyle}>{description}</AppText>
      {note && (
        <AppText style={[textStyle, styles.note]}>
          <AppText style={styles.noteLabel}>Note :</AppText> {note}
        </AppText>
      )}
      <OrangeButton containerStyle={styles.ok} onPress={confirmCancel}>
        {caption}
      </OrangeButton>
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 12 },
  noteLabel: { fontWeight: 'bold' },
  ok: { alignSelf: 'center', minWidth: 160, marginTop: 24 },
});
