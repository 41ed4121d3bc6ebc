import type { ComponentType } from 'react';
import HomePage from '#/login/HomePage';
import Registration from '#/login/Registration';
import type { AppScreenProps, PageName } from '#/core/navigation/types';

export type Screens = { [Name in PageName]?: ComponentType<AppScreenProps<Name>> };

/** The screens that a visitor sees first; all others stand in `laterScreens.ts`. */
export const screens: Screens = {
  HomePage,
  Registration,
  RegistrationIndividual: Registration,
  RegistrationBusiness: Registration,
  ForgotPassword: Registration,
  UserIdLocked: Registration,
  ForgotUserId: Registration,
};
