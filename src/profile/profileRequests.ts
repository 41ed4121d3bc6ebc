import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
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
export interface OccupationDetail {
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

export interface CitizenshipEntry {
  COUNTRYID?: ServiceId;
  COUNTRYDESC?: string;
}

/** The citizenships, all of them or those that match a text. */
export const getUSState = (payload: { searchTerm?: string }) =>
  post<ApiResponse & { result?: CitizenshipEntry[] }>(
    '/signup/CitizenshipList',
    payload,
    serviceNames.US_STATE,
  );

export interface CityEntry {
  CITYID?: ServiceId;
  CITYDESC?: string;
}

/** The cities of a state, all of them or those that match a text. */
export const getUSCity = (payload: { stateId: number | null; searchTerm?: string }) =>
  post<ApiResponse & { result?: CityEntry[] }>('/signup/UsCityList', payload, serviceNames.US_CITY);
