import type { StyleProp, ViewStyle } from 'react-native';
import type { AppNavigation } from '#/core/navigation/types';
import type { MenuItem } from './menuItems';

/** What a page gives to the header of signed-out pages. The `on…` functions replace the header's own action. */
export interface LandingHeaderProps {
  navigation: AppNavigation;
  /** Only the logo shows. */
  hideIcons?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  containerStyleMobile?: StyleProp<ViewStyle>;
  onPressLogo?: () => void;
  onPressHowItWorks?: () => void;
  onPressLogin?: () => void;
  onPressSignUp?: () => void;
  onClickChild?: (item: MenuItem, index: number) => void;
}

/** On the phone the navigator's header and the drawer do its work. */
export const LandingHeader = (_props: LandingHeaderProps) => null;
