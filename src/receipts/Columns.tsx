import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { useMeasure } from '#/core/screen/useMeasure';

/** The windows that are too narrow, by the width in points from which the parts stand side by side. */
const tooNarrow: Record<480 | 640, Measure[]> = {
  480: ['LDPI', 'MDPI'],
  640: ['LDPI', 'MDPI', 'HDPI'],
};

interface Props {
  from: keyof typeof tooNarrow;
  children: ReactNode[];
}

/** The parts of a receipt: side by side, or one below the other in a narrow window. */
export function Columns({ from, children }: Props) {
  const measure = useMeasure();
  const isStacked = tooNarrow[from].includes(measure);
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
