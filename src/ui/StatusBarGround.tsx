import { View } from 'react-native';
import { useInsets } from '#/core/screen/useInsets';
import { palette } from './styles/palette';

/** The background of the phone's status bar, whose text is light on every page and dialog. */
export const StatusBarGround = () => (
  <View style={{ height: useInsets().top, backgroundColor: palette.header }} />
);
