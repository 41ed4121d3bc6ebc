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

/** The first five carry the caption of one detail each, the sixth their number. */
interface OccupationDetail {
  PARAM1?: string | null;
  PARAM2?: string | null;
  PARAM3?: string | null;
  PARAM4?: string | null;
  PARAM5?: string | null;
  NOOFPARAM?: number | string;
}

export interface OccupationCatalog extends ApiResponse {
  /** Without an occupation's name: the occupations. With it: its details, then the bands of income. */
  result?: {
    Occupation?: Occupation[];
    OccupationParam?: OccupationDetail[];
    incomeOfAnnual?: IncomeBand[];
  }[];
}

/** All occupations, or what the service wants to know about one of them. */
export const occupationData = (occupation: string, annualIncome: string) =>
  post<OccupationCatalog>(
    '/signup/OccupationList',
    { occupation, AnnualIncome: annualIncome },
    'occupation',
  );

/** What the bank knows of a person. */
export interface ProfileDetails extends ApiResponse {
  fname?: string;
  lname?: string;
  /** The date of birth, as the pages show it. */
  valueDate?: string;
  gender?: string;
  /** The id of the citizenship's country. */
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
  /** The landline. */
  phoneno?: string;
  /** "Y" when the customer wants the bank's news. */
  callFlag?: string;
  OCCUPATION_NAME?: string;
  /** Null until the customer has named an occupation. */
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

/** As `getProfileDetails`, for a person; a business sends other fields. */
export const getPersonalDetails = ({ userId }: Customer) =>
  getProfileDetails({ submitValue: '', login: encodeBase64(userId) });

/** What a customer reads when the answer to a save gets lost. */
export const PROFILE_NOT_SAVED = 'Not able to save Profile Details';

/** Every save sends the whole profile. */
export const saveProfileDetails = (payload: object) =>
  post<ApiResponse & { email?: string }>(
    '/profile/saveProfileDetails',
    payload,
    serviceNames.SAVE_PROFILE_DETAILS,
  );

/** Whether a customer may have this social security number. No page asks for one. */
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
