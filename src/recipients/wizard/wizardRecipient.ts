import type { ServiceId } from '#/core/store/deviceStore';

/** The recipient, shared in the app context by the steps from the bank details to the summary. */
export interface RecipientWizardFields {
  accountNumber?: string;
  nickName?: string;
  firstName?: string;
  lastName?: string;
  emailId?: string;
  cityName?: string;
  countryname?: string;
  /** "QUORLAN" for an account at Quorlan Bank, "Non-QUORLAN" for one at another bank. */
  recpBank?: string;
  /** "Business" for a business. */
  recpAs?: string;
  /** Whether the branch was chosen by its code, and not by bank, city and branch. */
  showIFSC?: boolean | '';
  branchOption?: string;
  ifscCode?: string;
  /** The bank, branch and city for that code, separated by commas. */
  bankDetail?: string;
  bankNameDropdown?: string;
  branchCityName?: string;
  branchName?: string;
  bankId?: ServiceId;
  branchId?: ServiceId;
  locationId?: ServiceId;
}

/** Clears the recipient from the context after the addition. */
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
} satisfies Record<Exclude<keyof RecipientWizardFields, 'countryname' | 'recpAs'>, ''>;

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
 * The recipient, as the steps for a business and for the address pass it on in a route parameter.
 * Any other fields are passed on too.
 */
export interface WizardData extends Partial<BusinessDetails & RecipientAddressFields> {
  recpAs?: string;
  recpBank?: string;
  firstName?: string;
  lastName?: string;
}

interface RecipientWizardParams {
  data: WizardData;
  /** The page that opened the step; some of them want its fields filled in. */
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

/** Returns the initial values of a step: the given ones, or the defaults where they are empty. */
export function filledOf<Values extends object>(empty: Values, given: Partial<Values>): Values {
  const filled = { ...empty };
  for (const name in empty) {
    const value = given[name];
    if (value) filled[name] = value;
  }
  return filled;
}
