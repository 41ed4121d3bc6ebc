import type { ServiceId } from '#/core/store/deviceStore';
import type { ApiResponse } from '#/core/transport/request';
import { asText } from '../profileRules';

/** The service's record of a business and of the person who acts for it. */
export interface BusinessDetails extends ApiResponse {
  BusinessName?: string;
  doingbusiness?: string;
  legalstatus?: string;
  Dateofincorporation?: string;
  tineinno?: ServiceId | null;
  phoneccode?: ServiceId | null;
  workphoneno?: ServiceId | null;
  /** "Y" if anyone owns 25% of the business or more. */
  BENEFIOWNERSFLAG?: string;
  address1?: string;
  address2?: string;
  zipcode?: ServiceId | null;
  state?: string;
  city?: string;

  fname?: string;
  lname?: string;
  authdob?: string;
  mobileccode?: ServiceId | null;
  mobileNumber?: ServiceId | null;
  /** The social security number: masked for display, and in full for saving. */
  secnumber?: ServiceId | null;
  secno?: ServiceId | null;
  email?: string;
  authaddress1?: string;
  authaddress2?: string;
  authzipcode?: ServiceId | null;
  authstateus?: string;
  authcity?: string;

  /** "Y" if the customer agrees to marketing messages. */
  mktflag?: string;
  phoneCityCode?: ServiceId | null;
  phoneno?: ServiceId | null;
  valueDate?: string;
  nationality?: ServiceId;
}

export interface Address {
  addressLineOne: string;
  addressLineTwo: string;
  zipcode: string;
  state: string;
  city: string;
}

/** The values that can be edited. Every save sends all of them. */
export interface Editable {
  business: Address;
  person: Address;
  wantsNews: boolean;
}

export const editableOf = (details: BusinessDetails): Editable => ({
  business: {
    addressLineOne: asText(details.address1),
    addressLineTwo: asText(details.address2),
    zipcode: asText(details.zipcode),
    state: asText(details.state),
    city: asText(details.city),
  },
  person: {
    addressLineOne: asText(details.authaddress1),
    addressLineTwo: asText(details.authaddress2),
    zipcode: asText(details.authzipcode),
    state: asText(details.authstateus),
    city: asText(details.authcity),
  },
  wantsNews: details.mktflag === 'Y',
});
