import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** The area that a page can fill on phones. Above a tab bar, there is no bottom inset to avoid. */
export function PageArea({ children }: { children: ReactNode }) {
  const hasTabsBelow = use(BottomTabBarHeightContext) !== undefined;
  return (
    <SafeAreaView
      edges={hasTabsBelow ? ['left', 'right'] : ['left', 'right', 'bottom']}
      style={styles.page}
    >
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
