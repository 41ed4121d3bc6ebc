import { type ReactNode, use, useEffect } from 'react';
import { Platform } from 'react-native';
import { AppContext } from '#/core/AppContext';
import type { PartnerHandOff } from '#/core/navigation/start';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { RedirectWebView } from '#/ui/RedirectWebView';
import { partnerAddress } from './handOff';

interface Props {
  /** The response that leads to the partner's pages; without it, `children` shows. */
  visit?: PartnerHandOff;
  /** Called when the customer is back. The browser reloads the app instead. */
  onClose: () => void;
  /** The page that the customer leaves. */
  children: ReactNode;
}

const isWeb = Platform.OS === 'web';

/** Shows the account-verification partner's pages in place of the app's page. */
export function PartnerPages({ visit, onClose, children }: Props) {
  const { hideDrawerMenu } = use(AppContext);
  const address = visit && partnerAddress(visit);
  // Another tab of the app may be in front of the partner's page.
  const isAway = useIsInFront() && !isWeb && Boolean(address);
  useEffect(() => {
    if (!isAway) return;
    hideDrawerMenu({ hideMenu: true });
    return () => hideDrawerMenu({ hideMenu: false });
  }, [isAway, hideDrawerMenu]);

  if (!address) return children;
  return (
    <>
      {/* The browser's Back returns to this page. */}
      {isWeb && children}
      <RedirectWebView baseUrl={address} visit={visit} onClose={() => onClose()} />
    </>
  );
}
