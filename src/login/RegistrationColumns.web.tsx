/*
 * Puts the current pane in a row, to the right of the globe and the price calculator. The
 * calculator gets makeAPICall for its own requests, while the pane arrives ready-made as children.
 */
import { StyleSheet, View } from 'react-native';
import { isSmall } from '#/ui/styles/responsive';
import { Globe } from './Globe';
import { NonLoginCalculator } from './NonLoginCalculator';
import type { RegistrationColumnsProps } from './RegistrationColumns';

/** The current pane, with the price calculator beside it if the window has room for both. */
export function RegistrationColumns({
  makeAPICall,
  measure,
  hasCalculator,
  children,
}: RegistrationColumnsProps) {
  // Decides both the left column and the padding of the right one. Narrowing the window unmounts
  // the calculator, so its component state is lost.
  const isNarrow = isSmall(measure);
  return (
    <View style={styles.columns}>
      {hasCalculator && !isNarrow && (
        <View style={styles.left}>
          <Globe />
          <NonLoginCalculator makeAPICall={makeAPICall} />
        </View>
      )}
      <View style={[styles.right, isNarrow && styles.narrow]}>
        <View style={styles.pane}>{children}</View>
      </View>
    </View>
  );
}

/**
 * In the style array narrow follows right, so its padding of 16 and 24 replaces 24 and 48.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexGrow: 1 },
  left: { flex: 1, alignItems: 'center', paddingHorizontal: 24, paddingVertical: 48 },
  right: { flex: 1, alignItems: 'center', paddingHorizontal: 24, paddingVertical: 48 },
  narrow: { paddingHorizontal: 16, paddingVertical: 24 },
  pane: { width: '100%', maxWidth: 420 },
});
