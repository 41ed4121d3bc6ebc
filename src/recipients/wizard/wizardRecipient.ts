import type { ServiceId } from '#/core/store/deviceStore';

/** The recipient that the steps from the bank details to the summary hand on in the app context. */
export interface RecipientWizardFields {
  accountNumber?: string;
  nickName?: string;
  firstName?: string;
  lastName?: string;
  emailId?: string;
  cityName?: string;
  countryname?: string;
  /** "QUORLAN" for an account at the bank itself, "Non-QUORLAN" for one at another bank. */
  recpBank?: string;
  /** "Business" for a business. */
  recpAs?: string;
  /** The branch of another bank is named by its code, not by bank, city and branch. */
  showIFSC?: boolean | '';
  branchOption?: string;
  ifscCode?: string;
  /** Bank, branch and city of that code. */
  bankDetail?: string;
  bankNameDropdown?: string;
  branchCityName?: string;
  branchName?: string;
  bankId?: ServiceId;
  branchId?: ServiceId;
  locationId?: ServiceId;
}

/** What the context holds of a recipient after the adding. */
export const noRecipient = {
  accountNumber: '',
  nickName: '',
  firstName: '',
  lastName: '',
  cityName: '',
  emailId: '',
  showIFSC: '',
  branchOption: '',
  recpBank: '',
  ifscCode: '',
  branchName: '',
  branchCityName: '',
  bankNameDropdown: '',
  bankDetail: '',
  bankId: '',
  branchId: '',
  locationId: '',
} satisfies RecipientWizardFields;

export interface BusinessDetails {
  entityName: string;
  areaCodeValue: string;
  phoneNumber: string;
  countryCode: DialCodeOption;
  mobileNumber: string;
  emailId: string;
  ieCode: string;
}

export interface DialCodeOption {
  value: '+91' | '+1';
  key: '0' | '1';
}

export interface RecipientAddressFields {
  addressLineOne: string;
  addressLineTwo: string;
  pinCode: string;
  cityName: string;
  stateName: string;
  countryName: string;
  stateId: ServiceId;
}

/**
 * The recipient that the steps for a business and for the address hand on as a parameter. What else it
 * holds goes along.
 */
export interface WizardData extends Partial<BusinessDetails & RecipientAddressFields> {
  recpAs?: string;
  recpBank?: string;
  firstName?: string;
  lastName?: string;
}

interface RecipientWizardParams {
  data: WizardData;
  /** The page that opened the step; some of them want its fields filled. */
  from?: string;
}

declare module '#/core/AppContext' {
  interface AppContextValue extends RecipientWizardFields {}
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    RecipientBankDetails: Partial<RecipientWizardParams>;
    RecipientInfoIndividual: Partial<RecipientWizardParams>;
    RecipientInfoBusiness: RecipientWizardParams;
    RecipientAddress: RecipientWizardParams;
    AddRecipientDetails: Partial<RecipientWizardParams>;
  }
}

/** What a step takes over of the values handed to it; an empty one is none. */
export function filledOf<Values extends object>(empty: Values, given: Partial<Values>): Values {
  const filled = { ...empty };
  for (const name in empty) {
    const value = given[name];
    if (value) filled[name] = value;
  }
  return filled;
}
