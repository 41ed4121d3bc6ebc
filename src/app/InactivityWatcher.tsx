/*
 * Feeds touches, keyboard changes and app state changes to one `InactivityTimer`, which calls
 * `onReport`.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { AppState, Keyboard, StyleSheet, View } from 'react-native';
import { InactivityTimer } from './InactivityTimer';

interface Props {
  limit: number;
  onReport: () => void;
  children: ReactNode;
}

/** Detects the keyboard and every touch, without taking it from the controls. */
export function InactivityWatcher({ limit, onReport, children }: Props) {
  // Built once, on the first render, which also starts the countdown. A later `limit` or
  // `onReport` has no effect.
  const [timer] = useState(() => new InactivityTimer(limit, onReport));

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', timer.onActivity),
      Keyboard.addListener('keyboardDidHide', timer.onActivity),
      AppState.addEventListener('change', timer.check),
    ];
    return () => {
      subscriptions.forEach((subscription) => subscription.remove());
      timer.stop();
    };
  }, [timer]);

  // Touches bubble up to this view from whatever is inside it; it has to fill the window to notice
  // those on empty areas.
  return (
    <View style={styles.fill} onTouchStart={timer.onActivity} onTouchMove={timer.onActivity}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
