import type { ComponentType } from 'react';
import { pages, type Script } from '#/core/navigation/pages';
import type { AppScreenProps, PageName } from '#/core/navigation/types';
import { loadSharedScript } from '#/core/sharedScript';
import { screens, type Screens, type ScreensOf } from './screens';

/** The screens of each script. Browsers fetch a script when the first of its pages is opened. */
const scripts: { [Name in Script]: () => Promise<{ screens: ScreensOf<Name> }> } = {
  login: () => Promise.resolve({ screens }),
  accounts: () => import('./scripts/accounts'),
  sendmoney: () => import('./scripts/sendmoney'),
  payment: () => import('./scripts/payment'),
  recipients: () => import('./scripts/recipients'),
  onboarding: () => import('./scripts/onboarding'),
  profile: () => import('./scripts/profile'),
  kyc: () => import('./scripts/kyc'),
  engagement: () => import('./scripts/engagement'),
  tracking: () => import('./scripts/tracking'),
  notifications: () => import('./scripts/notifications'),
  credentials: () => import('./scripts/credentials'),
};

const firstScreens: Partial<Screens> = screens;
const loadedScreens: Partial<Screens> = {};

/** Returns the screen of a page if its script has loaded. */
export const readyScreen = <Name extends PageName>(
  name: Name,
): ComponentType<AppScreenProps<Name>> | undefined => firstScreens[name] ?? loadedScreens[name];

/** Loads the script of a page and returns its screen. */
export async function loadScreen<Name extends PageName>(
  name: Name,
): Promise<ComponentType<AppScreenProps<Name>>> {
  await loadSharedScript();
  const loaded = await scripts[pages[name].script]();
  Object.assign(loadedScreens, loaded.screens);
  // Each list has the screens of all pages that name its script, as its type ensures.
  return (loaded.screens as Screens)[name];
}
