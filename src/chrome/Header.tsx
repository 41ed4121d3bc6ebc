import type { AppNavigation } from '#/core/navigation/types';
import type { MakeAPICall } from '#/core/transport/request';

/** The props of the header for signed-in customers. */
export interface HeaderProps {
  navigation: AppNavigation;
  makeAPICall: MakeAPICall;
  /** Shows only the logo, the news and the last login. */
  hideIcons?: boolean;
  /** When the customer last signed in, formatted by the service. */
  lastLoginTime?: string;
  /** Replaces the logo's default action. */
  onPressLogo?: () => void;
}

/** Phones use the navigator's header and the drawer instead. */
export const Header = (_props: HeaderProps) => null;
