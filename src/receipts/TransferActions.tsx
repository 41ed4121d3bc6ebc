/*
 * Draws two buttons side by side, one to print and one to mark a favourite. It holds no state: a
 * press calls the parent's callback, and the star changes once the parent passes a new
 * `isFavourite`.
 */
import { StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { Icon } from '#/ui/Icon';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  /**
   * Decides the star's glyph and colour as well as `aria-pressed`, so that screen readers hear the
   * same state that others see.
   */
  isFavourite: boolean;
  onPrint: () => void;
  onFavourite: () => void;
  favouriteLabel?: string;
  /** The star's colour once the transfer is a favourite. */
  starColor?: string;
  printerColor?: string;
}

/**
 * For pages that want a golden star, as the default is the palette's orange.
 */
export const GOLD = '#fcba03';

const texts = messages.Thank_you;

/** The buttons to print a transfer that was just sent, and to add it to the favourites. */
export const TransferActions = ({
  isFavourite,
  onPrint,
  onFavourite,
  favouriteLabel = texts.addToFav,
  starColor = palette.orange,
  printerColor = palette.text,
}: Props) => (
  <View style={styles.row}>
    <AnalyticsTouchable
      accessibilityRole="button"
      nativeID="transaction_print_reciept"
      style={styles.action}
      onPress={onPrint}
    >
      <Icon name="printer" size={25} color={printerColor} />
      <AppText style={styles.label}>{texts.printReciept}</AppText>
    </AnalyticsTouchable>
    <View style={styles.rule} />
    <AnalyticsTouchable
      accessibilityRole="button"
      aria-pressed={isFavourite}
      style={styles.action}
      onPress={onFavourite}
    >
      <Icon
        name={isFavourite ? 'rate-star' : 'star'}
        size={25}
        color={isFavourite ? starColor : palette.text}
      />
      <AppText style={styles.label}>{favouriteLabel}</AppText>
    </AnalyticsTouchable>
  </View>
);

/**
 * At full size the row is 136 + 16 + 1 + 16 + 136 = 305 points wide. In a narrower place
 * `maxWidth` limits it and `flexShrink` lets both buttons give way, so the labels wrap. The rule
 * needs `stretch` because the row centres its children, which would leave it without height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 16,
    maxWidth: '100%',
  },
  action: { alignItems: 'center', gap: 8, width: 136, flexShrink: 1, paddingVertical: 8 },
  label: { fontSize: fontSizes.information, textAlign: 'center' },
  rule: { alignSelf: 'stretch', width: 1, backgroundColor: palette.optionBorder },
});
