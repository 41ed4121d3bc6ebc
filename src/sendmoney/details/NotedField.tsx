import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';
import { responsive, variants, wide } from '#/ui/styles/responsive';

interface Props {
  measure: Measure;
  /** Why the customer is asked for this. */
  note?: string;
  /** An info icon that explains the choices. */
  tip?: ReactNode;
  children: ReactNode;
}

/** A form field with its note, side by side if there is room. */
export const NotedField = ({ measure, note, tip, children }: Props) => (
  <View style={responsive(styles, 'row', measure)}>
    <View style={responsive(styles, 'field', measure)}>
      <View style={styles.control}>{children}</View>
      {tip && <View style={styles.tip}>{tip}</View>}
    </View>
    <View style={responsive(styles, 'side', measure)}>
      {note && <AppText style={styles.note}>{note}</AppText>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { gap: 4 },
  ...variants('row', wide, { flexDirection: 'row', gap: 32 }),
  field: { flexDirection: 'row', gap: 12 },
  ...variants('field', wide, { flex: 3 }),
  side: {},
  // Aligns the note with the text in the field.
  ...variants('side', wide, { flex: 2, paddingTop: 30 }),
  control: { flex: 1 },
  tip: { marginTop: 42 },
  note: { fontSize: fontSizes.note, lineHeight: 18, color: palette.noteText },
});
