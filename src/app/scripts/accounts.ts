/*
 * Maps the page names of the `accounts` script to the components that draw them.
 */
import AccountDetails from '#/accounts/add/AccountDetails';
import AddAccount from '#/accounts/add/AddAccount';
import NewAddAccount from '#/accounts/add/NewAddAccount';
import SenderReceipt from '#/accounts/add/SenderReceipt';
import ManageMyAccounts from '#/accounts/list/ManageMyAccounts';
import Reverification from '#/accounts/proof/Reverification';
import SubDollarVerification from '#/accounts/proof/SubDollarVerification';
import YodleeThankYouPage from '#/accounts/proof/YodleeThankYouPage';
import type { ScreensOf } from '../screens';

/**
 * The type demands exactly the pages that `pages.ts` gives to this script, so a page assigned
 * elsewhere there must lose its entry here.
 */
export const screens: ScreensOf<'accounts'> = {
  AccountDetails,
  AddAccount,
  ManageMyAccounts,
  NewAddAccount,
  Reverification,
  SenderReceipt,
  SubDollarVerification,
  YodleeThankYouPage,
};
