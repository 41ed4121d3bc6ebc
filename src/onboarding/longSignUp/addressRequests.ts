/*
 * Reads and saves the customer's address during the long sign-up, with one POST request for each,
 * using the service's field names (address1, zip) instead of the form's.
 */
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { post, type ApiResponse } from '#/core/transport/request';

/**
 * Fields can be missing or null, so a caller needs a fallback for each before filling the form.
 */
export interface CurrentAddress extends ApiResponse {
  address1?: string | null;
  address2?: string | null;
  zip?: string | null;
  city?: string | null;
  state?: string | null;
  country?: string | null;
  /** The id of the country of residence. */
  countryid?: ServiceId | null;
}

/** Requests the address that the service has for a customer. */
export const getCurrentAddress = (custId?: ServiceId) =>
  post<CurrentAddress>(
    '/signup/populateAboutAddIndividual',
    { custId },
    serviceNames.GET_CURRENT_ADDRESS,
  );

interface AddressToSave {
  custId?: ServiceId;
  address1: string;
  address2: string | null;
  city: string;
  state: string;
  userType: string;
  zip: string;
}

export const setCurrentAddress = (address: AddressToSave) =>
  post('/signup/updateAboutAdditionalIndividual', address, serviceNames.POST_CURRENT_ADDRESS);
