/*
 * Ties page names to the components that draw them. The login screens load with this module, while
 * the `lazy` ones load when first rendered and so need a `Suspense` boundary above them.
 */
import { lazy, type ComponentType } from 'react';
import HomePage from '#/login/HomePage';
import Registration from '#/login/Registration';
import type { AppScreenProps, PageName } from './types';

/**
 * Names are optional, so a lookup can give undefined.
 */
type Screens = { [Name in PageName]?: ComponentType<AppScreenProps<Name>> };

export const screens: Screens = {
  HomePage,
  Registration,
  RegistrationIndividual: Registration,
  RegistrationBusiness: Registration,
  ForgotPassword: Registration,
  UserIdLocked: Registration,
  ForgotUserId: Registration,
  SelectAccountDetails: lazy(() => import('#/sendmoney/SelectAccountDetails')),
  SendMoneyForRegUser: lazy(() => import('#/sendmoney/SendMoneyForRegUser')),
  ViewBreakup: lazy(() => import('#/sendmoney/ViewBreakupPage')),
  HighValueTransaction: lazy(() => import('#/sendmoney/HighValueTransactionPage')),
};
