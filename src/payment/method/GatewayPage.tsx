import type { ReactNode } from 'react';
import type { AppNavigation } from '#/core/navigation/types';
import type { MakeAPICall } from '#/core/transport/request';
import { RedirectWebView } from '#/ui/RedirectWebView';
import type { GatewayVisit } from './sendTransfer';
import { sofortPage } from './sofortPage';

export interface GatewayPageProps {
  /** The customer pays; the page that is left shows without it. */
  visit?: GatewayVisit;
  navigation: AppNavigation;
  makeAPICall: MakeAPICall;
  /** The page that the customer leaves. */
  children: ReactNode;
  /** The customer is back. */
  onReturn: () => void;
  /** Trustly or iDEAL says that nothing was paid. */
  onRefused: () => void;
  /** The gateway cannot be reached. */
  onFail: () => void;
  /** The customer has turned back on the phone. */
  onLeave: () => void;
}

/** Shows the gateway's page in place of the app's, until it leads back. */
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
