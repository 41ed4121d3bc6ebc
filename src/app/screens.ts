import type { ComponentType } from 'react';
import HomePage from '#/login/HomePage';
import Registration from '#/login/Registration';
import type { pages, Script } from '#/core/navigation/pages';
import type { AppScreenProps, PageName } from '#/core/navigation/types';

export type Screens = { [Name in PageName]: ComponentType<AppScreenProps<Name>> };

/** The screens of all pages that `pages.ts` assigns to the script. */
export type ScreensOf<Name extends Script> = {
  [Page in PageName as (typeof pages)[Page]['script'] extends Name ? Page : never]: Screens[Page];
};

/** The screens that a visitor sees first. All others are in `scripts`. */
export const screens: ScreensOf<'login'> = {
  HomePage,
  Registration,
  RegistrationIndividual: Registration,
  RegistrationBusiness: Registration,
  FirstPassword: Registration,
  ForgotPassword: Registration,
  UserIdLocked: Registration,
  ForgotUserId: Registration,
};
