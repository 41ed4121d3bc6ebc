import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { isBelow } from './styles/responsive';

interface Props {
  /**
   * The window's width in points from which the fields stand in pairs. Few short ones never do, and keep to the
   * left of a wide window. Without it each takes the whole line, as those of a street.
   */
  pairsFrom?: 640 | 768 | 1024 | 'never';
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The fields of a form. */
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
