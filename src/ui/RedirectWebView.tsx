import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Linking, Platform, StyleSheet, View } from 'react-native';
import { WebView, type WebViewNavigation } from 'react-native-webview';
import { AppContext } from '#/core/AppContext';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { AppText } from './AppText';
import { BackKey } from './BackKey';
import { OrangeButton } from './OrangeButton';
import { PageArea } from './PageArea';
import { AlertDialog } from './AlertDialog';
import {
  appAddress,
  formPage,
  isWebPage,
  redirectOutcome,
  type RedirectOutcome,
} from './redirectRules';
import { StepButtons } from './StepButtons';
import { fontSizes } from './styles/palette';

export interface RedirectWebViewProps {
  /** The partner's page, to which a form with `redirectReq` is posted. */
  baseUrl?: string;
  /** On phones, HTML to show instead of posting to `baseUrl`. */
  source?: string;
  /** The page belongs to Trustly or iDEAL, which report the outcome in their own way. */
  isTrustly?: boolean;
  /** In the browser, opens `baseUrl` without posting a form. */
  uri?: boolean;
  /** In the browser, each new object opens `baseUrl` again, in case its loading was stopped. */
  visit?: object;
  /** On phones, lets links open a bank's own app. */
  opensApps?: boolean;
  /** The customer is back. Trustly and iDEAL also report the address that they returned to. */
  onClose?: (address?: string) => void;
  onFail?: () => void;
  /** The customer gives up on the partner's pages; by default, the same as `onClose`. */
  onLeave?: () => void;
}

/** Replaces the screen with a partner's pages, and reports when the customer is back. */
export function RedirectWebView({
  baseUrl = '',
  source,
  isTrustly,
  opensApps = false,
  onClose,
  onFail,
  onLeave = onClose,
}: RedirectWebViewProps) {
  const { hideDrawerMenu } = useContext(AppContext);
  const isInFront = useIsInFront();
  const webView = useRef<WebView>(null);
  const shown = useRef({ url: '', canGoBack: false });
  /** The partner's first page. Going back from it would only lead to the form that opened it. */
  const firstAddress = useRef<string>(undefined);
  const [outcome, setOutcome] = useState<RedirectOutcome>();
  const [isLeaving, setLeaving] = useState(false);
  const [attempt, setAttempt] = useState(1);

  const follow = useEffectEvent((end: NonNullable<RedirectOutcome>) => {
    if (end.is === 'failed') onFail?.();
    else if (end.address) onClose?.(end.address);
    else onClose?.();
    hideDrawerMenu({ hideMenu: false });
  });
  // Don't pull customers away from another page that they have opened meanwhile.
  useEffect(() => {
    if (outcome && isInFront) follow(outcome);
  }, [outcome, isInFront]);

  const html = source ?? formPage(baseUrl);
  if (!html) return null;

  const onNavigate = ({ url, canGoBack, loading }: WebViewNavigation) => {
    shown.current = { url, canGoBack };
    if (!source && !loading && url.startsWith('http')) firstAddress.current ??= url;
    const end = redirectOutcome(url, isTrustly);
    if (end) setOutcome(end);
  };

  const onLink = ({ url }: { url: string }) => {
    const app = opensApps && isInFront && appAddress(url);
    if (app) Linking.openURL(app).catch(() => {});
    return isWebPage(url);
  };

  const goBack = () => {
    const { url, canGoBack } = shown.current;
    if (canGoBack && url !== firstAddress.current) webView.current?.goBack();
    else setLeaving(true);
  };

  /** Starts over, because Android doesn't resend a form whose response was lost. */
  const tryAgain = () => {
    firstAddress.current = undefined;
    setAttempt(attempt + 1);
  };

  return (
    <PageArea>
      <BackKey onPress={goBack} />
      <WebView
        key={attempt}
        ref={webView}
        source={{ html }}
        originWhitelist={['*']}
        javaScriptEnabled
        domStorageEnabled
        geolocationEnabled
        startInLoadingState
        bounces={false}
        saveFormDataDisabled
        // On iOS, leaves nothing behind for the next customer. On Android, signing out clears the
        // cookies.
        incognito={Platform.OS === 'ios'}
        onShouldStartLoadWithRequest={onLink}
        onNavigationStateChange={onNavigate}
        // The phone may end the page's process while the customer is in the bank's app, which
        // leaves the view blank. The app's own HTML has no address, so it can't be reloaded.
        onContentProcessDidTerminate={() =>
          shown.current.url.startsWith('http') ? webView.current?.reload() : tryAgain()
        }
        onRenderProcessGone={tryAgain}
        // Otherwise the library logs the address.
        onError={() => {}}
        renderError={() => (
          <View style={styles.failure}>
            <AppText role="alert" style={styles.text}>
              This page could not be loaded. Please check your internet connection.
            </AppText>
            <StepButtons
              back={{ label: 'Leave', onPress: () => setLeaving(true) }}
              next={{ label: 'Try again', onPress: tryAgain }}
            />
          </View>
        )}
      />
      {isLeaving && (
        <AlertDialog
          text="Do you want to leave this page? What you started here may not be finished."
          onCancel={() => setLeaving(false)}
        >
          <OrangeButton
            onPress={() => {
              setLeaving(false);
              onLeave?.();
            }}
          >
            OK
          </OrangeButton>
        </AlertDialog>
      )}
    </PageArea>
  );
}

const styles = StyleSheet.create({
  // Covers the web view's own error message.
  failure: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'white',
  },
  text: { fontSize: fontSizes.subtitle, textAlign: 'center' },
});
