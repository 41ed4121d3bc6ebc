/*
 * Draws one button for each tab that the navigator passes in and navigates by the tab's name when
 * it is pressed. Which tab is active comes from the props; the only state kept here is whether the
 * bar is visible, and keyboard events drive it.
 */
import { useEffect, useState } from 'react';
import { Keyboard, Platform, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { TabBarProps, TabName } from '#/core/navigation/types';
import { AppText } from '#/ui/AppText';
import { Icon, type GlyphName } from '#/ui/Icon';
import { LARGEST_SCALE } from '#/ui/styles/palette';

/**
 * The `Record` type makes a missing entry an error, so a new tab name needs a glyph here before
 * the code type-checks.
 */
const glyphs: Record<TabName, GlyphName> = {
  SendMoney: 'pay-money',
  MyTransactions: 'online-pay',
  Manage: 'user',
  UploadDocument: 'file',
};

/** The tab bar of the signed-in pages. On Android it is hidden while the keyboard is up. */
export function BottomTabBar({ navigation, tabs }: TabBarProps) {
  const [visible, setVisible] = useState(true);
  // The empty dependency list subscribes once for each mount. Android reports only the "did"
  // events of the keyboard, not the "will" ones, so the bar changes after the keyboard has moved.
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setVisible(false)),
      Keyboard.addListener('keyboardDidHide', () => setVisible(true)),
    ];
    // Without this the listeners would outlive the bar and go on setting the state of an unmounted
    // component.
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  // This has to come after the hooks, which must run on every render. Returning null leaves the
  // component mounted, so its listeners remain and can bring the bar back.
  if (!visible) return null;
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.bar}>
      <View role="tablist" style={styles.row}>
        {tabs.map(({ name, title, isActive }) => {
          // Press and long press share this handler. On the active tab it does nothing, so the
          // page that is open is not navigated to again.
          const open = () => {
            if (!isActive) navigation.navigate(name);
          };
          return (
            <TouchableOpacity
              key={name}
              accessibilityRole="tab"
              accessibilityLabel={title}
              accessibilityState={{ selected: isActive }}
              activeOpacity={0.7}
              style={[styles.tab, isActive && styles.active]}
              onPress={open}
              onLongPress={open}
            >
              <Icon name={glyphs[name]} size={23} color="white" />
              <AppText
                adjustsFontSizeToFit
                numberOfLines={1}
                maxFontSizeMultiplier={LARGEST_SCALE}
                style={styles.title}
              >
                {title}
              </AppText>
            </TouchableOpacity>
          );
        })}
      </View>
    </SafeAreaView>
  );
}

/**
 * `flex: 1` gives the tabs equal widths: four tabs in a row of 400 points get 100 each. The active
 * tab has the colour of the bar itself, so it merges with the safe area below it.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: '#151B3F' },
  row: { flexDirection: 'row', height: 60, elevation: 2 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#132c6e' },
  active: { backgroundColor: '#151B3F' },
  title: { marginTop: 3, fontSize: 12, color: 'white' },
});
