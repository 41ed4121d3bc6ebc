import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  /** One below the other. */
  isStacked?: boolean;
  /** The last one comes first; as a rule where they are stacked, with the way on on top. */
  isReversed?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The buttons, the way on last. */
  children: ReactNode;
}

/** Buttons beside each other or stacked. Keys and screen readers meet them in the order on the screen. */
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
