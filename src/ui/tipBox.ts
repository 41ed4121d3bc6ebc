import { isValidElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getWidth } from '#/core/measure';
import { palette } from './styles/palette';

/** A tip of this many characters gets the larger box; so does a view of its own. */
const LONG_TEXT = 150;

export const isLongTip = (content: ReactNode) =>
  isValidElement(content) || String(content ?? '').length >= LONG_TEXT;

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
  menu: look,
  tooltip: { ...look, maxWidth: 200, minHeight: 40 },
  scrollingTooltip: { ...look, maxWidth: 200, maxHeight: 100 },
  anchor: { backgroundColor: '#000000' },
  text: { color: palette.white, fontSize: 12, fontWeight: '400', lineHeight: 17 },
});
