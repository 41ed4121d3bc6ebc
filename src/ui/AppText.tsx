import type { Ref } from 'react';
import { Platform, StyleSheet, Text, type TextProps } from 'react-native';
import { loneTexts } from './loneTexts';
import { readOut } from './readOut';
import { palette } from './styles/palette';
import { webLink, type WebLink } from './webLink';

export interface AppTextProps extends TextProps, WebLink {
  ref?: Ref<Text>;
}

/** Draws a text in the app's font, or a link in the browser. */
export function AppText({ style, href, target, rel, children, ...props }: AppTextProps) {
  const link = webLink({ href, target, rel });
  const keys = Platform.OS === 'web' && props.onPress && !href ? pressedByKey : undefined;
  return readOut(
    <Text {...keys} {...(link && ownPress)} {...props} {...link} style={[styles.text, style]}>
      {loneTexts(children)}
    </Text>,
  );
}

/** A press on a link is not one on what the link stands in. */
const ownPress = { onPress() {} };

interface Key {
  key: string;
  currentTarget: { click: () => void };
  preventDefault: () => void;
}

/**
 * Presses what has no address by Enter, when the key goes down, as the browser does with a link. The key ends
 * here: a dialog that opens at once would take it for a press on its first button.
 */
export function pressByEnter(event: Key) {
  if (event.key !== 'Enter') return;
  event.preventDefault();
  event.currentTarget.click();
}

/** A text that can be pressed is reached and pressed by keyboard too, as a link is. */
const pressedByKey: object = {
  accessibilityRole: 'link',
  tabIndex: 0,
  onKeyDown: pressByEnter,
};

const styles = StyleSheet.create({
  text: { fontFamily: 'Mulish', color: palette.text },
});
