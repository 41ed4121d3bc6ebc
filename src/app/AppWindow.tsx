/*
 * Wraps the app in the safe-area provider and lays a ground for the status bar over the top of the
 * content.
 */
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { StatusBarGround } from '#/ui/StatusBarGround';

/** The phone's whole window, including the area under the status bar. */
export const AppWindow = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <StatusBar barStyle="light-content" />
    {children}
    <View style={styles.top}>
      <StatusBarGround />
    </View>
  </SafeAreaProvider>
);

/**
 * Lies over the page without taking up space in its layout, and lets touches through to what is
 * below.
 */
const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
