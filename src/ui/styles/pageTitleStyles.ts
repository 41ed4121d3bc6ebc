/*
 * Styles the coloured title bar of a page. The side margins of 3.5%, 16% and 15% equal the side
 * paddings in `contentStyles`; change both together, or title and content no longer line up.
 */
import { StyleSheet } from 'react-native';
import { fontSizes, palette } from './palette';
import { laptop, medium, variants } from './responsive';

export const pageTitleStyles = StyleSheet.create({
  // Grows for a title of two lines.
  box_style: {
    minHeight: 64,
    paddingVertical: 4,
    justifyContent: 'center',
    backgroundColor: palette.darkBlue,
  },
  content_style: {
    marginHorizontal: '3.5%',
    color: palette.white,
    fontSize: fontSizes.pageTitle,
    fontWeight: 'bold',
    textAlignVertical: 'center',
  },
  ...variants('content_style', ['XHDPI', ...medium], { marginHorizontal: '16%' }),
  ...variants('content_style', laptop, { marginHorizontal: '15%' }),
});
