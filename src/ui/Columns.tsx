import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { isBelow } from './styles/responsive';

interface Props {
  /** The minimum window width for columns, in points. */
  from: keyof typeof isBelow;
  children: ReactNode[];
}

/** Parts of a page: side by side, or stacked in a narrow window. */
export function Columns({ from, children }: Props) {
  const measure = useMeasure();
  const isStacked = isBelow[from](measure);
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
