import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { useMeasure } from '#/core/screen/useMeasure';
import { isSmall } from '#/ui/styles/responsive';

/** Whether a window is too narrow, by the width in points from which the parts stand side by side. */
const isTooNarrow = {
  480: (measure: Measure) => isSmall(measure) && measure !== 'HDPI',
  640: isSmall,
};

interface Props {
  from: keyof typeof isTooNarrow;
  children: ReactNode[];
}

/** The parts of a receipt: side by side, or one below the other in a narrow window. */
export function Columns({ from, children }: Props) {
  const measure = useMeasure();
  const isStacked = isTooNarrow[from](measure);
  return (
    <View style={isStacked ? styles.stack : [styles.row, measure === 'HDPI' && styles.tight]}>
      {Children.map(children, (part) => (
        <View style={[styles.part, !isStacked && styles.column]}>{part}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { gap: 16 },
  row: { flexDirection: 'row', gap: 32 },
  tight: { gap: 16 },
  part: { gap: 8 },
  column: { flex: 1, minWidth: 0 },
});
