import type { AppContextValue } from '#/core/AppContext';
import type { QueryRecord } from '#/core/pageQuery';
import type { CountryOption } from '#/core/tables/countryFlags';
import { newTransfer } from '#/core/transfer/newTransfer';
import { encodeBase64 } from '#/core/transport/encodeBase64';

/** A new customer's entries in the sign-up form. */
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
    /** The query parameters with which the browser opened the app, including the campaign codes. */
    utm_code: QueryRecord;
  }
}

/** Encodes the first password, enclosed in the last three characters of the session id. */
export function wrapPassword(password: string, sessionId: string): string {
  const key = sessionId.slice(-3);
  return encodeBase64(key + password + key);
}

/** Clears the previous customer's choices in the app context at a sign-in or sign-up. */
export const newVisitor = {
  ...newTransfer,
  kycRefNo: undefined,
  kycVerified: undefined,
} satisfies Partial<AppContextValue>;
