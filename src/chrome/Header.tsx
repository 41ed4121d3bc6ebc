import type { StyleProp, ViewStyle } from 'react-native';
import type { AppNavigation } from '#/core/navigation/types';
import type { MakeAPICall } from '#/core/transport/request';
import type { MenuItem } from './menuItems';

/** What a page gives to the header of signed-in pages. The `on…` functions replace the header's own action. */
export interface HeaderProps {
  navigation: AppNavigation;
  makeAPICall: MakeAPICall;
  /** Only the logo, the news and the last login show. */
  hideIcons?: boolean;
  /** When the customer last signed in, as the service words it. */
  lastLoginTime?: string;
  containerstyle?: StyleProp<ViewStyle>;
  onClickSend?: () => void;
  onClickTransactions?: () => void;
  onPressRecipents?: () => void;
  onPressUploadDoc?: () => void;
  onPressMyProfile?: () => void;
  onPressChangePassword?: () => void;
  onPressLogout?: () => void;
  onPressLogo?: () => void;
  onClickChild?: (item: MenuItem, index: number) => void;
}

/** On the phone the navigator's header and the drawer do its work. */
export const Header = (_props: HeaderProps) => null;
