import type { ComponentType } from 'react';
import HomePage from '#/login/HomePage';
import Registration from '#/login/Registration';
import type { Feature, pages } from '#/core/navigation/pages';
import type { AppScreenProps, PageName } from '#/core/navigation/types';

export type Screens = { [Name in PageName]: ComponentType<AppScreenProps<Name>> };

/** The screens of all pages whose rows in `pages.ts` name the feature. */
export type ScreensOf<Owner extends Feature> = {
  [Name in PageName as (typeof pages)[Name]['feature'] extends Owner ? Name : never]: Screens[Name];
};

/** The screens that a visitor sees first; all others stand in `features`. */
export const screens: ScreensOf<'login'> = {
  HomePage,
  Registration,
  RegistrationIndividual: Registration,
  RegistrationBusiness: Registration,
  ForgotPassword: Registration,
  UserIdLocked: Registration,
  ForgotUserId: Registration,
};
