/*
 * Draws bare menus and a tab bar from the props they are given. Nothing here holds state: a press
 * only calls `navigate`, and the highlighted tab is whatever the caller marks with `isActive`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '#/ui/AppText';
import type { DrawerMenuProps, RouteName, TabBarProps } from './types';

// Plain menus and tabs, until the app's own take their place.

function Menu({ navigation, names }: DrawerMenuProps & { names: RouteName[] }) {
  // A name serves as key, label and target at once, so `names` must not hold duplicates.
  return (
    <View style={[styles.menu, { paddingTop: useSafeAreaInsets().top }]}>
      {names.map((name) => (
        <Pressable key={name} role="button" onPress={() => navigation.navigate(name)}>
          <AppText style={styles.row}>{name}</AppText>
        </Pressable>
      ))}
    </View>
  );
}

export const SignedOutMenu = (props: DrawerMenuProps) => (
  <Menu {...props} names={['ContactUs', 'Registration']} />
);

/**
 * `Logout` is a page of the signed-out side, so this entry leads to the other side.
 */
export const SignedInMenu = (props: DrawerMenuProps) => (
  <Menu {...props} names={['SendMoneyForRegUser', 'MyProfile', 'Logout']} />
);

/**
 * The inset is padding around the row, so the tabs keep their full height of 60 above it: with a
 * bottom inset of 34, the bar is 94 high.
 */
export function BottomTabBar({ tabs, navigation }: TabBarProps) {
  return (
    <View style={[styles.tabs, { paddingBottom: useSafeAreaInsets().bottom }]}>
      {tabs.map(({ name, title, isActive }) => (
        <Pressable
          key={name}
          role="tab"
          aria-selected={isActive}
          style={styles.tab}
          onPress={() => navigation.navigate(name)}
        >
          <AppText style={styles.label}>{title}</AppText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { flex: 1, backgroundColor: 'white' },
  row: { padding: 16, fontSize: 16 },
  tabs: { flexDirection: 'row', backgroundColor: '#151B3F' },
  tab: { flex: 1, height: 60, alignItems: 'center', justifyContent: 'center' },
  label: { color: 'white', fontSize: 12 },
});
