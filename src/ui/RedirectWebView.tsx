import { useContext } from 'react';
import { WebView, type WebViewNavigation } from 'react-native-webview';
import { AppContext } from '#/core/AppContext';
import { BackKey } from './BackKey';
import { formPage, redirectOutcome } from './redirectRules';

export interface RedirectWebViewProps {
  /** The partner's page; the request `redirectReq` is posted to it. */
  baseUrl?: string;
  /** A page to show on the phone in place of the post to `baseUrl`. */
  source?: string;
  /** The page belongs to Trustly or iDEAL, which answer in their own way. */
  isTrustly?: boolean;
  /** In the browser, goes to `baseUrl` without the post. */
  uri?: boolean;
  /** In the browser, every new one goes to `baseUrl` again: the customer may have stopped the last. */
  visit?: object;
  /** The customer is back; Trustly and iDEAL tell the address that they came back to. */
  onClose?: (address?: string) => void;
  onFail?: () => void;
  /** The customer leaves the partner's pages by Android's back button; otherwise that is as `onClose`. */
  onLeave?: () => void;
}

/** Leads the customer through a partner's pages, in place of the screen, and tells when they are back. */
export function RedirectWebView({
  baseUrl = '',
  source,
  isTrustly,
  onClose,
  onFail,
  onLeave = onClose,
}: RedirectWebViewProps) {
  const { hideDrawerMenu } = useContext(AppContext);
  const html = source ?? formPage(baseUrl);
  if (!html) return null;

  const onNavigate = ({ url }: WebViewNavigation) => {
    const outcome = redirectOutcome(url, isTrustly);
    if (!outcome) return;
    if (outcome.is === 'failed') onFail?.();
    else if (outcome.address) onClose?.(outcome.address);
    else onClose?.();
    hideDrawerMenu({ hideMenu: false });
  };

  return (
    <>
      <BackKey onPress={() => onLeave?.()} />
      <WebView
        source={{ html }}
        originWhitelist={['*']}
        javaScriptEnabled
        domStorageEnabled
        geolocationEnabled
        startInLoadingState
        bounces={false}
        saveFormDataDisabled
        onNavigationStateChange={onNavigate}
      />
    </>
  );
}
