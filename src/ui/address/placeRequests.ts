import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { post, type ApiResponse } from '#/core/transport/request';

export interface CitizenshipEntry {
  COUNTRYID?: ServiceId;
  COUNTRYDESC?: string;
  /** For screens that use the list as one of states. */
  STATEID?: ServiceId;
  STATEDESC?: string;
}

/** Despite its name, this lists citizenships: all of them, or those that match a text. */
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

/** The cities of a state: all of them, or those that match a text. */
export const getUSCity = (payload: { stateId: ServiceId | null; searchTerm?: string }) =>
  post<ApiResponse & { result?: CityEntry[] }>('/signup/UsCityList', payload, serviceNames.US_CITY);
