import { Image, ScrollView, StyleSheet, View } from 'react-native';
import closePicture from '#/assets/images/close.png';
import type { Measure } from '#/core/measure';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { Modal } from '#/ui/Modal';
import { OrangeButton } from '#/ui/OrangeButton';
import { commonStyles } from '#/ui/styles/commonStyles';
import { MessagePopupStyles } from '#/ui/styles/MessagePopupStyles';
import { responsive } from '#/ui/styles/responsive';

interface Props {
  measureWidth?: Measure;
  description: string;
  note?: string;
  /** Shows the close control; without it "Ok" is the only way out. */
  extBtn?: boolean;
  goBack: () => void;
  /** "Ok" was pressed. */
  confirmCancel: () => void;
}

/** Asks before a menu leaves the app. It shows for as long as it is mounted. */
export function ConfirmPopup({
  measureWidth,
  description,
  note,
  extBtn = false,
  goBack,
  confirmCancel,
}: Props) {
  const textStyle = [
    commonStyles.textStylePopupRemitence,
    responsive(MessagePopupStyles, 'textStyle', measureWidth),
  ];
  return (
    <Modal isVisible accessibilityLabel={description} onRequestClose={extBtn ? goBack : undefined}>
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        <View style={styles.closeRow}>
          {extBtn && (
            <AnalyticsTouchable accessibilityLabel="Close" hitSlop={14} onPress={goBack}>
              <Image source={closePicture} style={styles.close} />
            </AnalyticsTouchable>
          )}
        </View>
        <AppText style={textStyle}>{description}</AppText>
        {note && (
          <AppText style={[textStyle, styles.note]}>
            <AppText style={styles.noteLabel}>Note :</AppText> {note}
          </AppText>
        )}
        <OrangeButton containerStyle={styles.ok} onPress={confirmCancel}>
          Ok
        </OrangeButton>
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 440,
    backgroundColor: 'white',
    borderRadius: 4,
  },
  content: { padding: 20 },
  // As high with the close control as without it.
  closeRow: { height: 14, marginBottom: 12, alignItems: 'flex-end' },
  close: { width: 14, height: 14 },
  note: { marginTop: 12 },
  noteLabel: { fontWeight: 'bold' },
  ok: { alignSelf: 'center', minWidth: 160, marginTop: 24 },
});
