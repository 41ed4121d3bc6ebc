import type { ReactNode } from 'react';
import { SignedInPage } from '#/chrome/SignedInPage';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import type { AppNavigation } from '#/core/navigation/types';
import { ownSession } from '#/core/store/ownSession';
import type { MakeAPICall } from '#/core/transport/request';

interface Props {
  title?: string;
  navigation: AppNavigation;
  makeAPICall: MakeAPICall;
  children: ReactNode;
}

/** The frame of the tracking pages, for customers and visitors. Customers stay signed in. */
export const TrackingPage = (props: Props) =>
  ownSession.isSignedIn ? <SignedInPage {...props} /> : <SignedOutPage {...props} hasCopyright />;
