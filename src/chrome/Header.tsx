import type { AppNavigation } from '#/core/navigation/types';
import type { MakeAPICall } from '#/core/transport/request';

/** What a page gives to the header of signed-in pages. */
export interface HeaderProps {
  navigation: AppNavigation;
  makeAPICall: MakeAPICall;
  /** Only the logo, the news and the last login show. */
  hideIcons?: boolean;
  /** When the customer last signed in, as the service words it. */
  lastLoginTime?: string;
  /** Replaces what a press on the logo does. */
  onPressLogo?: () => void;
}

/** On the phone the navigator's header and the drawer do its work. */
export const Header = (_props: HeaderProps) => null;
