import type { ServiceId } from '#/core/store/deviceStore';
import type { ApiResponse } from '#/core/transport/request';
import { asText } from '../profileRules';

/** What the bank knows of a business and of the person who acts for it. */
export interface BusinessDetails extends ApiResponse {
  BusinessName?: string;
  doingbusiness?: string;
  legalstatus?: string;
  Dateofincorporation?: string;
  tineinno?: ServiceId | null;
  phoneccode?: ServiceId | null;
  workphoneno?: ServiceId | null;
  /** "Y" when somebody owns a quarter of the business or more. */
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
  /** The social security number as it may be shown, and as it is saved. */
  secnumber?: ServiceId | null;
  secno?: ServiceId | null;
  email?: string;
  authaddress1?: string;
  authaddress2?: string;
  authzipcode?: ServiceId | null;
  authstateus?: string;
  authcity?: string;

  /** "Y" when the customer wants the bank's news. */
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

/** What can be changed. Every save sends all of it. */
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
