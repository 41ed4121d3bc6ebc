/*
 * Maps the page names of the `recipients` script to the components that draw them.
 */
import MyRecipients from '#/recipients/add/MyRecipients';
import MyRecipientList from '#/recipients/list/MyRecipientList';
import AddRecipientDetails from '#/recipients/wizard/AddRecipientDetails';
import RecipientAddress from '#/recipients/wizard/RecipientAddress';
import RecipientBankDetails from '#/recipients/wizard/RecipientBankDetails';
import RecipientInfoBusiness from '#/recipients/wizard/RecipientInfoBusiness';
import RecipientInfoIndividual from '#/recipients/wizard/RecipientInfoIndividual';
import type { ScreensOf } from '../screens';

/**
 * `MyRecipientList` serves two pages, its own and `MyRecipientRequest`, so a change to that
 * component reaches both.
 */
export const screens: ScreensOf<'recipients'> = {
  AddRecipientDetails,
  MyRecipientList,
  MyRecipientRequest: MyRecipientList,
  MyRecipients,
  RecipientAddress,
  RecipientBankDetails,
  RecipientInfoBusiness,
  RecipientInfoIndividual,
};
