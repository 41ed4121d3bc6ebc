import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  isStacked?: boolean;
  /** Puts the last button first; by default only when stacked, with the primary one on top. */
  isReversed?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The buttons, the primary one last. */
  children: ReactNode;
}

/**
 * Buttons side by side or stacked. The elements themselves are reversed, not the layout, so that
 * keyboard and screen reader follow the order on the screen.
 */
export function ButtonRow({ isStacked = false, isReversed = isStacked, style, children }: Props) {
  const buttons = Children.toArray(children);
  return (
    <View style={[styles.row, isStacked && styles.stack, style]}>
      {isReversed ? buttons.reverse() : buttons}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  stack: { flexDirection: 'column' },
});
