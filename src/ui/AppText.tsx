import type { Ref } from 'react';
import { Platform, StyleSheet, Text, type TextProps } from 'react-native';
import { loneTexts } from './loneTexts';
import { announceChanges } from './announceChanges';
import { palette } from './styles/palette';
import { webLink, type WebLink } from './webLink';

export interface AppTextProps extends TextProps, WebLink {
  ref?: Ref<Text>;
}

/** Text in the app's font, or a link if it has an `href` in the browser. */
export function AppText({ style, href, target, rel, children, ...props }: AppTextProps) {
  const link = webLink({ href, target, rel });
  const keys = Platform.OS === 'web' && props.onPress && !href ? pressedByKey : undefined;
  return announceChanges(
    <Text {...keys} {...(link && ownPress)} {...props} {...link} style={[styles.text, style]}>
      {loneTexts(children)}
    </Text>,
  );
}

/** Keeps a press on a link from also pressing what surrounds it. */
const ownPress = { onPress() {} };

interface Key {
  key: string;
  currentTarget: { click: () => void };
  preventDefault: () => void;
}

/**
 * Lets Enter press text without an `href`, on keydown as browsers do for links. The default is
 * prevented because a dialog that opens at once would take the key as a press on its first button.
 */
export function pressByEnter(event: Key) {
  if (event.key !== 'Enter') return;
  event.preventDefault();
  event.currentTarget.click();
}

/** Makes pressable text reachable and pressable by keyboard, like a link. */
const pressedByKey: object = {
  accessibilityRole: 'link',
  tabIndex: 0,
  onKeyDown: pressByEnter,
};

const styles = StyleSheet.create({
  text: { fontFamily: 'Mulish', color: palette.text },
});
