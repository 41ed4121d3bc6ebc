import type { ReactNode } from 'react';
import { SignedInPage } from '#/chrome/SignedInPage';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import type { AppNavigation } from '#/core/navigation/types';
import { tabSession } from '#/core/store/tabSession';
import type { MakeAPICall } from '#/core/transport/request';

interface Props {
  title?: string;
  navigation: AppNavigation;
  makeAPICall: MakeAPICall;
  children: ReactNode;
}

/** The frame of the tracking pages, for customers and visitors. Customers stay signed in. */
export const TrackingPage = (props: Props) =>
  tabSession.isSignedIn ? <SignedInPage {...props} /> : <SignedOutPage {...props} hasCopyright />;
