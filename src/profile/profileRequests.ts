import type { Customer } from '#/core/customer';
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post, type ApiResponse } from '#/core/transport/request';

export interface Occupation {
  OCCUPNAME?: string;
  OCCUPID?: ServiceId;
}

export interface IncomeBand {
  INCOMEDESC?: string;
  INCOMEID?: ServiceId;
}

/** The first five rows have the caption of one detail each, the sixth has their number. */
interface OccupationDetail {
  PARAM1?: string | null;
  PARAM2?: string | null;
  PARAM3?: string | null;
  PARAM4?: string | null;
  PARAM5?: string | null;
  NOOFPARAM?: number | string;
}

export interface OccupationCatalog extends ApiResponse {
  /** All occupations; or, if the request names one, its details and then the income bands. */
  result?: {
    Occupation?: Occupation[];
    OccupationParam?: OccupationDetail[];
    incomeOfAnnual?: IncomeBand[];
  }[];
}

/** Requests all occupations, or the questions about one of them. */
export const occupationData = (occupation: string, annualIncome: string) =>
  post<OccupationCatalog>(
    '/signup/OccupationList',
    { occupation, AnnualIncome: annualIncome },
    'occupation',
  );

/** The service's record of an individual customer. */
export interface ProfileDetails extends ApiResponse {
  fname?: string;
  lname?: string;
  /** The date of birth, formatted for display. */
  valueDate?: string;
  gender?: string;
  /** The citizenship's country id. */
  nationality?: ServiceId;
  address1?: string;
  address2?: string;
  city?: string;
  state?: string;
  zipcode?: string;
  email?: string;
  /** The user id. */
  cid?: string;
  mobile?: string;
  /** The dialling code of the mobile number. */
  mobileccode?: string;
  phonecitycode?: string;
  /** The landline number. */
  phoneno?: string;
  /** "Y" if the customer agrees to marketing messages. */
  callFlag?: string;
  OCCUPATION_NAME?: string;
  /** Null until the customer has given an occupation. */
  OCCUPATION_ID?: ServiceId | null;
  INCOME_DESC?: string | null;
  INCOME_ID?: ServiceId;
  OCCUPATION_PARAM1?: string | null;
  OCCUPATION_PARAM2?: string | null;
  OCCUPATION_PARAM3?: string | null;
  OCCUPATION_PARAM4?: string | null;
  OCCUPATION_PARAM5?: string | null;
}

export const getProfileDetails = <Profile extends ApiResponse = ProfileDetails>(payload: object) =>
  post<Profile>('/profile/getProfileDetails', payload, serviceNames.GET_PROFILE_DETAILS);

/** Like `getProfileDetails`, for an individual. A business sends other fields. */
export const getPersonalDetails = ({ userId }: Customer) =>
  getProfileDetails({ submitValue: '', login: encodeBase64(userId) });

/** Shown when the response to a save is lost. */
export const PROFILE_NOT_SAVED = 'Not able to save Profile Details';

/** Every save must send the whole profile. */
export const saveProfileDetails = (payload: object) =>
  post<ApiResponse & { email?: string }>(
    '/profile/saveProfileDetails',
    payload,
    serviceNames.SAVE_PROFILE_DETAILS,
  );

/** Checks that no other customer has this social security number. Unused. */
export const checkSSN = (
  { instId, accountType, resCountryId }: Pick<Customer, 'instId' | 'accountType' | 'resCountryId'>,
  ssn: string,
) =>
  post(
    '/commons/DuplicateSsnCheck',
    {
      sinNo: ssn,
      ssNo: ssn,
      instanceId: instId,
      userType: accountType,
      countryId: resCountryId,
    },
    serviceNames.SSN_CHECK,
  );
