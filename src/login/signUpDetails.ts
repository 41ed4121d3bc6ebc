import type { AppContextValue } from '#/core/AppContext';
import type { QueryRecord } from '#/core/pageQuery';
import type { CountryOption } from '#/core/tables/countryFlags';
import { newTransfer } from '#/core/transfer/newTransfer';

/** What a new customer has typed into the sign-up form. */
export interface UserDetail {
  firstName: string;
  lastName: string;
  emailId: string;
  mobileNumber: string;
  phoneCode: number;
  marketingUpdate: 'yes' | 'no';
  countryName: string;
  callbackChecked: 'yes' | 'no';
  countryFlag: CountryOption['image_source'];
  resCountryId: number;
}

declare module '#/core/AppContext' {
  interface AppContextValue {
    /** The country of residence that was chosen in the sign-up form. */
    selectedCountryDetails?: CountryOption;
    usrDetails?: UserDetail;
  }
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** The campaign codes, and whatever else the address said with which the browser opened the app. */
    utm_code: QueryRecord;
  }
}

/** Whoever signs in or signs up starts without the choices of the customer before. */
export const newVisitor = {
  ...newTransfer,
  kycRefNo: undefined,
  kycVerified: undefined,
  selectedCountryDetails: undefined,
  usrDetails: undefined,
} satisfies Partial<AppContextValue>;
