import { Platform } from 'react-native';
import type { AppContextValue } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { ask } from '#/core/screen/ask';
import { clearStorage } from '#/core/store/clearStorage';
import { getPrefData, removePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import type { MakeAPICall } from '#/core/transport/request';
import { logout } from './chromeRequests';
import { clearedCustomer } from './transferInContext';

export interface SignOutHost {
  makeAPICall: MakeAPICall;
  context: Pick<AppContextValue, 'ShowToast' | 'setContext'>;
}

const channel = Platform.select({
  web: 'Ruveru2020_W',
  android: 'Ruveru2020_Android',
  default: 'Ruveru2020_iOS',
});

/**
 * Signs the customer out and opens the sign-out page. When the service refuses or cannot be reached,
 * says so and leaves the customer signed in; the result is false then.
 */
export async function signOut({ makeAPICall, context }: SignOutHost): Promise<boolean> {
  if ((await getPrefData(StorageKey.ROUTER)) === 'Logout') return false;

  const answer = await ask(makeAPICall, await readLogoutRequest()).catch(() => undefined);
  if (answer?.status !== messages.STATUS_SUCCESS) {
    // A failed request may have its own toast up, which then stays.
    context.ShowToast({
      message: 'Something went wrong',
      duration: 6000,
      align: 'center',
      errortype: 'error',
    });
    return false;
  }

  context.setContext(clearedCustomer);
  // The browser keeps the residence country for the next visit.
  if (Platform.OS !== 'web') void removePrefData(StorageKey.RESCOUNTRYID);
  await clearStorage();
  navigate('Logout');
  context.ShowToast({ message: 'Successfully logged out', duration: 6000, align: 'center' });
  return true;
}

async function readLogoutRequest() {
  const loginId = await getPrefData(StorageKey.LOGIN_ID);
  const custId = await getPrefData(StorageKey.CUST_ID);
  const countryId = await getPrefData(StorageKey.RESCOUNTRYID);
  const userId = await getPrefData(StorageKey.USER_ID);
  return logout(
    loginId,
    custId,
    countryId ? Number(countryId) : undefined,
    encodeBase64(userId),
    channel,
  );
}
