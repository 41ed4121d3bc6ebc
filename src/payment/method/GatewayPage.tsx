import type { ReactNode } from 'react';
import type { AppNavigation } from '#/core/navigation/types';
import type { MakeAPICall } from '#/core/transport/request';
import { RedirectWebView } from '#/ui/RedirectWebView';
import type { GatewayVisit } from './sendTransfer';
import { sofortPage } from './sofortPage';

export interface GatewayPageProps {
  /** Set while the customer pays; without it, `children` shows. */
  visit?: GatewayVisit;
  navigation: AppNavigation;
  makeAPICall: MakeAPICall;
  /** The page that the customer leaves. */
  children: ReactNode;
  /** Called when the gateway has redirected back to the app. */
  onReturn: () => void;
  /** Called when Trustly or iDEAL reports that nothing was paid. */
  onRefused: () => void;
  /** Called in the browser when Sofort's script can't be loaded. */
  onFail: () => void;
  /** Called when the customer leaves the gateway's page in a phone app. */
  onLeave: () => void;
}

/** Shows the gateway's page in place of the app's, until the gateway redirects back. */
export function GatewayPage({ visit, children, onReturn, onRefused, onLeave }: GatewayPageProps) {
  if (!visit) return children;
  return (
    <RedirectWebView
      baseUrl={visit.paymentURL}
      source={visit.gateway === 'sofort' ? sofortPage(visit) : undefined}
      opensApps
      isTrustly={visit.gateway !== 'sofort'}
      onClose={onReturn}
      onFail={onRefused}
      onLeave={onLeave}
    />
  );
}
