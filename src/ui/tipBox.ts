import { isValidElement, type ReactNode } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { getWidth } from '#/core/measure';
import { palette } from './styles/palette';

/** Tips with at least this many characters get the larger box, and so do views. */
const LONG_TEXT = 150;

export const isLongTip = (content: ReactNode) =>
  isValidElement(content) || String(content ?? '').length >= LONG_TEXT;

/** In the browser, a box near the window's edge would shrink to its longest word. */
const ownWidth: object = Platform.OS === 'web' ? { width: 'max-content' } : {};

const look = {
  backgroundColor: '#000000',
  borderWidth: 0,
  borderRadius: 4,
  shadowColor: 'black',
  shadowOpacity: 0.1,
  shadowRadius: 5,
} as const;

export const tipStyles = StyleSheet.create({
  short: { ...look, width: 200, maxHeight: 100 },
  long: { ...look, width: getWidth() > 350 ? 300 : 250, maxHeight: 300 },
  menu: { ...look, ...ownWidth },
  tooltip: { ...look, ...ownWidth, maxWidth: 200, minHeight: 40 },
  scrollingTooltip: { ...look, ...ownWidth, maxWidth: 200, maxHeight: 100 },
  anchor: { backgroundColor: '#000000' },
  text: { color: palette.white, fontSize: 12, fontWeight: '400', lineHeight: 17 },
});
