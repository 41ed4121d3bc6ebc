import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** What a page can fill on the phone. Below the tabs nothing is left to keep clear of. */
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
