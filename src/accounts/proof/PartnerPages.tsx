import { type ReactNode, use, useEffect } from 'react';
import { Platform } from 'react-native';
import { AppContext } from '#/core/AppContext';
import { RedirectWebView } from '#/ui/RedirectWebView';

interface Props {
  /** Where the partner's pages begin; the app's own page shows without it. */
  address?: string;
  /** The customer is back. In the browser the app starts anew instead. */
  onClose: () => void;
  /** The page from which the customer is led away. */
  children: ReactNode;
}

const isWeb = Platform.OS === 'web';

/** Shows the pages of the account-verification partner in place of the app's page. */
export function PartnerPages({ address, onClose, children }: Props) {
  const { hideDrawerMenu } = use(AppContext);
  const isAway = !isWeb && Boolean(address);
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
      <RedirectWebView baseUrl={address} onClose={() => onClose()} />
    </>
  );
}
