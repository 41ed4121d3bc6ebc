import { View } from 'react-native';
import { useInsets } from '#/core/screen/useInsets';
import { palette } from './styles/palette';

/** Lies under the phone's status bar, whose texts are light over every page and dialog. */
export const StatusBarGround = () => (
  <View style={{ height: useInsets().top, backgroundColor: palette.header }} />
);
