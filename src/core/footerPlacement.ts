import type { ViewStyle } from 'react-native';
import { getHeight, getWidth } from './measure';

// No page uses these: `PageFrame` places the footer.

const footerHeight = () => (getWidth() < 768 ? 90 : 50);

/** For a footer that follows the page's content. */
export const footerStyle = (): ViewStyle => ({ marginTop: '4%' });

/** For a footer pinned to the bottom of the window. */
export const absolutePositionFooterStyle = (): ViewStyle => ({
  position: 'absolute',
  width: '100%',
  top: getHeight() - footerHeight(),
});

/** Pins the footer if the content leaves room below it. */
export function compareHeightTorenderFooter(contentHeight: number): ViewStyle {
  return getHeight() > contentHeight + footerHeight()
    ? absolutePositionFooterStyle()
    : footerStyle();
}
