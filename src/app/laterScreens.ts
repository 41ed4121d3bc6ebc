import type { ComponentType } from 'react';
import { type Feature, pages } from '#/core/navigation/pages';
import type { AppScreenProps, PageName } from '#/core/navigation/types';
import { loadSharedScript } from '#/core/sharedScript';
import { screens, type Screens, type ScreensOf } from './screens';

/**
 * Where the screens of each feature stand. In the browser each list is a file, fetched when the first of its
 * pages is opened.
 */
const features: { [Owner in Feature]: () => Promise<{ screens: ScreensOf<Owner> }> } = {
  login: () => Promise.resolve({ screens }),
  accounts: () => import('./features/accounts'),
  sendmoney: () => import('./features/sendmoney'),
  payment: () => import('./features/payment'),
  recipients: () => import('./features/recipients'),
  onboarding: () => import('./features/onboarding'),
  profile: () => import('./features/profile'),
  kyc: () => import('./features/kyc'),
  engagement: () => import('./features/engagement'),
  tracking: () => import('./features/tracking'),
  notifications: () => import('./features/notifications'),
  credentials: () => import('./features/credentials'),
};

/** A screen that a visitor does not see at once. */
export async function laterScreen<Name extends PageName>(
  name: Name,
): Promise<{ default: ComponentType<AppScreenProps<Name>> }> {
  await loadSharedScript();
  const loaded = await features[pages[name].feature]();
  // Each list has all screens of its feature: its type says so.
  return { default: (loaded.screens as Screens)[name] };
}
