import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { isBelow } from './styles/responsive';

interface Props {
  /**
   * The minimum window width for two fields per line, in points. With `never`, a few short fields
   * stay on the left of a wide window. If left out, each field takes a whole line.
   */
  pairsFrom?: 640 | 768 | 1024 | 'never';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function Fields({ pairsFrom, style, children }: Props) {
  const measure = useMeasure();
  const isShort = pairsFrom === 'never' && !isBelow[1024](measure);
  const isPaired = typeof pairsFrom === 'number' && !isBelow[pairsFrom](measure);
  return (
    <View style={[styles.fields, isShort && styles.short, style]}>
      {Children.map(
        children,
        (field) => field && <View style={isPaired ? styles.half : styles.line}>{field}</View>,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  short: { width: '40%' },
  line: { width: '100%' },
  half: { width: '48%' },
});
