/*
 * Shows the gateway's page in a browser. Without a visit the page being left shows; with one,
 * Sofort's form replaces it, while another gateway's page loads beside it. The page that renders
 * this component holds the visit, so clearing it there brings the children back.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { RedirectWebView } from '#/ui/RedirectWebView';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { GatewayPageProps } from './GatewayPage';
import type { GatewayVisit } from './sendTransfer';
import { returnAddress, widgetOptions } from './sofortPage';

declare global {
  interface Window {
    /** Read by Sofort's script. */
    wpwlOptions?: object;
  }
}

/**
 * Sofort fills a form in a page of the app. The other gateways take over the whole window; the page
 * being left stays visible until theirs has loaded, as the customer may stop the loading.
 */
export function GatewayPage({ visit, children, ...props }: GatewayPageProps) {
  if (!visit) return children;
  if (visit.gateway === 'sofort') return <SofortPage visit={visit} {...props} />;
  return (
    <>
      {children}
      <RedirectWebView isTrustly baseUrl={visit.paymentURL} visit={visit} />
    </>
  );
}

/**
 * `GatewayPage` returns early without a visit, so here it is required.
 */
type SofortPageProps = Omit<GatewayPageProps, 'children'> & { visit: GatewayVisit };

function SofortPage({ visit, navigation, makeAPICall, onFail }: SofortPageProps) {
  const { paymentURL, redirectValue } = visit;
  useEffect(() => {
    // Set before the script is appended, so that the options exist whenever the script runs.
    window.wpwlOptions = widgetOptions;
    const script = document.createElement('script');
    script.src = paymentURL;
    script.crossOrigin = 'anonymous';
    script.addEventListener('error', onFail);
    document.head.append(script);
    // Runs when the visit ends, and before the effect repeats for a new address or `onFail`. The
    // caller must therefore pass the same `onFail` on each render, as `ModeOfTransfer` does with
    // `stayUnpaid`; an inline function would load the script again every time.
    return () => {
      script.remove();
      delete window.wpwlOptions;
    };
  }, [paymentURL, onFail]);

  return (
    <SignedInPage
      title={messages.MODE_TRANSFER}
      navigation={navigation}
      makeAPICall={makeAPICall}
      hideIcons
    >
      <View style={styles.page}>
        <View style={[contentStyles.card, styles.card]}>
          <AppText role="heading" aria-level={2} style={styles.heading}>
            {messages.PAY_USING_SOFORT}
          </AppText>
          <form className="paymentWidgets" action={returnAddress()}>
            {redirectValue}
          </form>
        </View>
      </View>
    </SignedInPage>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingHorizontal: '3.5%', paddingVertical: 32 },
  card: { gap: 24, width: '100%', maxWidth: 560, padding: 24 },
  heading: { fontSize: fontSizes.title, fontWeight: 'bold', color: palette.darkBlue },
});
