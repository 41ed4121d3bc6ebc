/*
 * Gathers the four account screens under their page names, so that one dynamic import brings them
 * all.
 */
import ManageMyAccounts from '#/accounts/list/ManageMyAccounts';
import Reverification from '#/accounts/proof/Reverification';
import SubDollarVerification from '#/accounts/proof/SubDollarVerification';
import YodleeThankYouPage from '#/accounts/proof/YodleeThankYouPage';
import type { Screens } from '../screens';

export const screens: Screens = {
  ManageMyAccounts,
  Reverification,
  SubDollarVerification,
  YodleeThankYouPage,
};
