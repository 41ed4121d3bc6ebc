import type { AppNavigation } from '#/core/navigation/types';

/** What a page gives to the header of signed-out pages. The `on…` functions replace the header's own action. */
export interface LandingHeaderProps {
  navigation: AppNavigation;
  /** Only the logo shows. */
  hideIcons?: boolean;
  onPressHowItWorks?: () => void;
  onPressLogin?: () => void;
  onPressSignUp?: () => void;
}

/** On the phone the navigator's header and the drawer do its work. */
export const LandingHeader = (_props: LandingHeaderProps) => null;
