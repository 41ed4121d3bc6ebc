import { type ReactNode, use, useEffect } from 'react';
import { Platform } from 'react-native';
import { AppContext } from '#/core/AppContext';
import type { PartnerHandOff } from '#/core/navigation/start';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { RedirectWebView } from '#/ui/RedirectWebView';
import { partnerAddress } from './handOff';

interface Props {
  /** The answer that leads to the partner; the app's own page shows without it. */
  visit?: PartnerHandOff;
  /** The customer is back. In the browser the app starts anew instead. */
  onClose: () => void;
  /** The page from which the customer is led away. */
  children: ReactNode;
}

const isWeb = Platform.OS === 'web';

/** Shows the pages of the account-verification partner in place of the app's page. */
export function PartnerPages({ visit, onClose, children }: Props) {
  const { hideDrawerMenu } = use(AppContext);
  const address = visit && partnerAddress(visit);
  // Another tab may be in front of the partner's page.
  const isAway = useIsInFront() && !isWeb && Boolean(address);
  useEffect(() => {
    if (!isAway) return;
    hideDrawerMenu({ hideMenu: true });
    return () => hideDrawerMenu({ hideMenu: false });
  }, [isAway, hideDrawerMenu]);

  if (!address) return children;
  return (
    <>
      {/* The browser's Back leads to the page that was left. */}
      {isWeb && children}
      <RedirectWebView baseUrl={address} visit={visit} onClose={() => onClose()} />
    </>
  );
}
