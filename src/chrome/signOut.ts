import { Platform } from 'react-native';
import type { AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { navigate } from '#/core/navigation/NavigationService';
import { ask } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { PageLeftError } from '#/core/screen/PageVisits';
import { isSessionLost } from '#/core/session';
import { clearStorage } from '#/core/store/clearStorage';
import { removePrefData } from '#/core/store/deviceStore';
import { tabSession } from '#/core/store/tabSession';
import { StorageKey } from '#/core/store/storageKeys';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { type ApiResponse, isSuccess, type MakeAPICall } from '#/core/transport/request';
import { logout } from './chromeRequests';

export interface SignOutHost {
  makeAPICall: MakeAPICall;
  context: Pick<AppContextValue, 'ShowToast'>;
  /** The platform that the customer signs out on. Only the menus report it to the service. */
  channel?: string;
}

/**
 * Signs the customer out and opens the sign-out page. If the service refuses or can't be reached,
 * shows an error, leaves the customer signed in and returns false.
 */
export async function signOut({ makeAPICall, context, channel }: SignOutHost): Promise<boolean> {
  if (!tabSession.isSignedIn) return false;
  // The customer has cleared the browser's site data, and with it the session.
  if (await isSessionLost()) {
    navigate('Logout');
    return true;
  }

  let answer: ApiResponse | undefined;
  try {
    answer = await ask(makeAPICall, await readLogoutRequest(channel), { outlivesPage: true });
  } catch (failure) {
    // The service, the inactivity timeout or another tab has already ended the session.
    if (failure instanceof PageLeftError) return true;
  }
  if (!isSuccess(answer?.status)) {
    // A failed request may already show its own toast, which then stays.
    context.ShowToast(errorToast('Something went wrong'));
    return false;
  }

  // Leave the page first: nothing may be written to the store once it is empty.
  navigate('Logout');
  // Browsers keep the country of residence for the next visit.
  if (Platform.OS !== 'web') void removePrefData(StorageKey.RESCOUNTRYID);
  await clearStorage();
  context.ShowToast({ message: 'Successfully logged out', align: 'center' });
  return true;
}

async function readLogoutRequest(channel?: string) {
  const { loginId, custId, resCountryId, userId } = await readCustomer();
  const countryId = resCountryId ? Number(resCountryId) : undefined;
  return logout(loginId, custId, countryId, encodeBase64(userId), channel);
}
