/*
 * A grey bar, 120 by 16, with slightly rounded corners.
 */
import type { ViewStyle } from 'react-native';
import { palette } from './styles/palette';

export const skeletonStyle: ViewStyle = {
  width: 120,
  height: 16,
  borderRadius: 4,
  backgroundColor: palette.greyButton,
};
