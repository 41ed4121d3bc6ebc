import type { AppNavigation } from '#/core/navigation/types';

/** The props of the header for visitors. The `on…` callbacks replace its default actions. */
export interface LandingHeaderProps {
  navigation: AppNavigation;
  /** Shows only the logo. */
  hideIcons?: boolean;
  onPressHowItWorks?: () => void;
  onPressLogin?: () => void;
  onPressSignUp?: () => void;
}

/** Phones use the navigator's header and the drawer instead. */
export const LandingHeader = (_props: LandingHeaderProps) => null;
