import { Platform } from 'react-native';
import type { AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { navigate } from '#/core/navigation/NavigationService';
import { ask } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { PageLeft } from '#/core/screen/PageVisits';
import { clearStorage } from '#/core/store/clearStorage';
import { removePrefData } from '#/core/store/deviceStore';
import { ownSession } from '#/core/store/ownSession';
import { StorageKey } from '#/core/store/storageKeys';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { type ApiResponse, isSuccess, type MakeAPICall } from '#/core/transport/request';
import { logout } from './chromeRequests';

export interface SignOutHost {
  makeAPICall: MakeAPICall;
  context: Pick<AppContextValue, 'ShowToast'>;
  /** The menus tell the service on which platform the customer signs out. */
  channel?: string;
}

/**
 * Signs the customer out and opens the sign-out page. When the service refuses or cannot be reached,
 * says so and leaves the customer signed in; the result is false then.
 */
export async function signOut({ makeAPICall, context, channel }: SignOutHost): Promise<boolean> {
  if (!ownSession.isSignedIn) return false;

  let answer: ApiResponse | undefined;
  try {
    answer = await ask(makeAPICall, await readLogoutRequest(channel), { runsToEnd: true });
  } catch (failure) {
    // The service, the idle app or another tab has been faster.
    if (failure instanceof PageLeft) return true;
  }
  if (!isSuccess(answer?.status)) {
    // A failed request may have its own toast up, which then stays.
    context.ShowToast(errorToast('Something went wrong'));
    return false;
  }

  // Nothing may be stored any more once the store is empty.
  navigate('Logout');
  // The browser keeps the residence country for the next visit.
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
