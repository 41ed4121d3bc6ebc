import type { AppContextValue } from '#/core/AppContext';
import type { QueryRecord } from '#/core/pageQuery';
import type { CountryOption } from '#/core/tables/countryFlags';
import { newTransfer } from '#/core/transfer/newTransfer';
import { encodeBase64 } from '#/core/transport/encodeBase64';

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

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** The campaign codes, and whatever else the address said with which the browser opened the app. */
    utm_code: QueryRecord;
  }
}

/** The first password as the registration sends it: between the last characters of the session id. */
export function wrapPassword(password: string, sessionId: string): string {
  const key = sessionId.slice(-3);
  return encodeBase64(key + password + key);
}

/** Whoever signs in or signs up starts without the choices of the customer before. */
export const newVisitor = {
  ...newTransfer,
  kycRefNo: undefined,
  kycVerified: undefined,
} satisfies Partial<AppContextValue>;
