import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Linking, Platform, StyleSheet, View } from 'react-native';
import { WebView, type WebViewNavigation } from 'react-native-webview';
import { AppContext } from '#/core/AppContext';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { AppText } from './AppText';
import { BackKey } from './BackKey';
import { OrangeButton } from './OrangeButton';
import { PageArea } from './PageArea';
import { Question } from './Question';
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
  /** On the phone, links may open a bank's own app. */
  opensApps?: boolean;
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
  opensApps = false,
  onClose,
  onFail,
  onLeave = onClose,
}: RedirectWebViewProps) {
  const { hideDrawerMenu } = useContext(AppContext);
  const isInFront = useIsInFront();
  const webView = useRef<WebView>(null);
  const shown = useRef({ url: '', canGoBack: false });
  /** Behind the partner's first page lies only the form that has led there. */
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
  // Whoever has opened another page meanwhile is not called away from it.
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

  /** From the first page on: Android does not send a form again whose answer was lost. */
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
        // On iOS nothing of a visit stays for the next customer; Android's cookies go at the sign-out.
        incognito={Platform.OS === 'ios'}
        onShouldStartLoadWithRequest={onLink}
        onNavigationStateChange={onNavigate}
        // The phone may end the page's process while the customer is in the bank's own app, and then shows nothing.
        // A page of the app's own cannot be reloaded, as it has no address.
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
        <Question
          text="Do you want to leave this page? What you have begun here may not be complete."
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
        </Question>
      )}
    </PageArea>
  );
}

const styles = StyleSheet.create({
  // Covers what the web view itself says.
  failure: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'white',
  },
  text: { fontSize: fontSizes.subtitle, textAlign: 'center' },
});
