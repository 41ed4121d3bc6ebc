import { Platform } from 'react-native';
import type { AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { ask } from '#/core/screen/ask';
import { errorToast, Refusal, showFailure } from '#/core/screen/failures';
import {
  forgetCredential,
  getBiometry,
  hasCredentialOf,
  saveCredential,
} from '#/core/store/credentialStore';
import { getPrefData, removePrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { updateTouchId } from './chromeRequests';

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** "true" while this device stores a password for the biometric login. */
    Touch_id_flag: 'true' | 'false';
  }
}

export interface TouchIdHost {
  makeAPICall: MakeAPICall;
  context: Pick<AppContextValue, 'ShowToast' | 'iphoneX' | 'password'>;
  /** The app itself has offered the biometric login. */
  isOffered?: boolean;
}

/** Whether the customer, or the last one to sign in, can use this device's biometric login. */
export async function isTouchIdOn(): Promise<boolean> {
  const userId = await getPrefData(StorageKey.USER_ID);
  const isOn = (await getPrefData(StorageKey.TOUCH_ID_FLAG)) === 'true';
  return isOn && userId !== undefined && hasCredentialOf(userId);
}

/** The name of this device's biometric login in messages. */
export const touchIdName = (iphoneX: boolean) => (iphoneX ? 'Face ID' : 'Touch ID');

/**
 * Switches the biometric login on: tells the service, asks for a match and stores the password
 * behind it. Returns whether it is on; without a match it is switched off at the service again.
 */
export async function enableTouchId({
  makeAPICall,
  context,
  isOffered = false,
}: TouchIdHost): Promise<boolean> {
  const { password, iphoneX } = context;
  const name = touchIdName(iphoneX);
  if (!password) {
    context.ShowToast(errorToast(`Please log in with your password to enable ${name}`));
    return false;
  }
  if (!(await getBiometry())) {
    context.ShowToast(errorToast(`Please set up ${name} in your phone settings first`));
    return false;
  }
  try {
    await tellService(makeAPICall, 'Y');
  } catch (failure) {
    showFailure(context, failure);
    return false;
  }

  const { userId = '' } = await readCustomer();
  if (!(await saveCredential({ userId, password }))) {
    // An earlier password is no longer stored either.
    await removePrefData(StorageKey.TOUCH_ID_FLAG);
    // A refusal does no harm: this device offers to enable the login again anyway.
    await tellService(makeAPICall, 'N').catch(() => {});
    return false;
  }
  storePrefData(StorageKey.TOUCH_ID_FLAG, 'true');
  const message =
    Platform.OS === 'android' && isOffered
      ? 'Fingerprint Enabled '
      : `${name} enabled successfully`;
  context.ShowToast({ message, align: 'center' });
  return true;
}

/** Switches the biometric login off and deletes the stored password. Returns whether it is off. */
export async function disableTouchId({ makeAPICall, context }: TouchIdHost): Promise<boolean> {
  try {
    await tellService(makeAPICall, 'N');
  } catch (failure) {
    showFailure(context, failure);
    return false;
  }
  await forgetTouchId();
  const name = touchIdName(context.iphoneX);
  context.ShowToast({ message: `${name} disabled successfully`, align: 'center' });
  return true;
}

/** Removes the biometric login from this device, without telling the service. */
export async function forgetTouchId() {
  await removePrefData(StorageKey.TOUCH_ID_FLAG);
  await forgetCredential();
}

/** Throws if the service refuses or doesn't respond. */
async function tellService(makeAPICall: MakeAPICall, touchId: 'Y' | 'N') {
  const { userId, custId } = await readCustomer();
  const request = updateTouchId({ emailId: encodeBase64(userId), tvoCustId: custId, touchId });
  const { status, message } = await ask(makeAPICall, request, { outlivesPage: true });
  if (!isSuccess(status)) throw new Refusal(message);
}
