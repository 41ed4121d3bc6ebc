/*
 * Puts a question on a card with "Cancel" and "OK" and passes the answer to the parent. It neither
 * closes itself nor remembers the answer, so both callbacks must see to its removal.
 */
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { AppText } from '#/ui/AppText';
import { OrangeButton } from '#/ui/OrangeButton';
import { PopupCard } from '#/ui/PopupCard';
import { commonStyles } from '#/ui/styles/commonStyles';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';

interface Props {
  /**
   * Also the card's accessibility label, as the card has no title.
   */
  description: string;
  measureWidth?: Measure;
  /** "Cancel", or a press beside the card. */
  dismissPopupView: () => void;
  /** "OK". */
  confirmCancel: () => void;
}

/** Asks the customer to confirm one action. It shows for as long as it is mounted. */
export function ConfirmCancelPopup({
  description,
  measureWidth,
  dismissPopupView,
  confirmCancel,
}: Props) {
  return (
    <PopupCard
      measure={measureWidth}
      accessibilityLabel={description}
      onBackdropPress={dismissPopupView}
    >
      <AppText style={commonStyles.textStylePopup}>{description}</AppText>
      <View style={styles.buttons}>
        <WhiteOrangeButton containerStyle={styles.button} onPress={dismissPopupView}>
          Cancel
        </WhiteOrangeButton>
        <OrangeButton containerStyle={styles.button} onPress={confirmCancel}>
          OK
        </OrangeButton>
      </View>
    </PopupCard>
  );
}

/**
 * The buttons share the row equally, up to 180 each. On a wide card the pair takes 180 + 16 + 180
 * = 376 and stays in the middle.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 24 },
  button: { flex: 1, maxWidth: 180 },
});
