import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { hocComponent, type MeasureProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { PopupCard } from '#/ui/PopupCard';
import { fontSizes, palette } from '#/ui/styles/palette';
import { breakupLines, type BreakupLine, type PricingBreakup } from './pricingBreakup';

interface Props extends PricingBreakup, MeasureProps {
  visible: boolean;
  /** Called when the customer closes the popup, which the host must then hide. */
  update: (change: { breakupPopupVisible: false }) => void;
}

/** Shows, line by line, what the customer pays and what the recipient gets. */
export const ViewBreakup = hocComponent(function ViewBreakup({
  visible,
  measure,
  update,
  ...price
}: Props) {
  if (!visible) return null;
  const { sending, receiving } = breakupLines(price);
  return (
    <PopupCard
      measure={measure}
      title={messages.VIEW_BREAK_UP.TITLE.trim()}
      onClose={() => update({ breakupPopupVisible: false })}
    >
      <Lines lines={sending} />
      <Lines lines={receiving} style={styles.receiving} />
    </PopupCard>
  );
});

const Lines = ({ lines, style }: { lines: BreakupLine[]; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.section, style]}>
    {lines.map(({ label, note, value, isTotal }) => (
      <View key={label} style={styles.line}>
        <View style={styles.label}>
          <AppText style={styles.text}>{label}</AppText>
          {note && <AppText style={styles.note}>{note}</AppText>}
        </View>
        <AppText style={[styles.text, styles.value, isTotal && styles.total]}>{value}</AppText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 14, paddingVertical: 16 },
  // Extends the shading to the edges of the card.
  receiving: {
    marginHorizontal: -24,
    marginBottom: -24,
    paddingHorizontal: 24,
    paddingVertical: 20,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: palette.shade,
  },
  // Moves the value below its label if both don't fit on one line, for example with large text.
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  label: { flexGrow: 1, flexBasis: '35%' },
  text: { fontSize: fontSizes.body },
  note: { fontSize: fontSizes.note, color: palette.text },
  value: { marginLeft: 'auto', textAlign: 'right', fontVariant: ['tabular-nums'] },
  total: { color: palette.orange, fontWeight: 'bold' },
});
