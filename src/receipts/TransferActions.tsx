import { StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { Icon } from '#/ui/Icon';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  isFavourite: boolean;
  onPrint: () => void;
  onFavourite: () => void;
}

const texts = messages.Thank_you;

/** What a customer can do with a transfer that has just been sent. */
export const TransferActions = ({ isFavourite, onPrint, onFavourite }: Props) => (
  <View style={styles.row}>
    <AnalyticsTouchable
      accessibilityRole="button"
      nativeID="transaction_print_reciept"
      style={styles.action}
      onPress={onPrint}
    >
      <Icon name="printer" size={25} color={palette.text} />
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
        color={isFavourite ? palette.orange : palette.text}
      />
      <AppText style={styles.label}>{texts.addToFav}</AppText>
    </AnalyticsTouchable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 24 },
  action: { alignItems: 'center', gap: 8, minWidth: 120, paddingVertical: 8 },
  label: { fontSize: fontSizes.information },
  rule: { alignSelf: 'stretch', width: 1, backgroundColor: palette.optionBorder },
});
