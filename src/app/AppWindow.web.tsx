import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The part of the browser's window that belongs to the app. */
export const AppWindow = ({ children }: { children: ReactNode }) => (
  <View style={styles.fill}>{children}</View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
