/*
 * Finds out whether this device's customer can use the biometric login, and turns a released
 * credential into a login. The second part runs the ordinary password login, marked as biometric,
 * and adds the risk flag to its values.
 */
import { checkTouchIdExist } from '#/chrome/chromeRequests';
import { isTouchIdOn } from '#/chrome/touchId';
import { getBiometry, type Credential } from '#/core/store/credentialStore';
import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import type { MakeAPICall } from '#/core/transport/request';
import { askAs, type TokenOwner } from '#/core/transport/csrfToken';
import type { Login } from './loginSession';
import { signInByPassword } from './passwordSignIn';
import { riskFlag } from './postLogin';

/** Returns the customer who can use the biometric login on this device, or undefined. */
export async function findBiometricUser(makeAPICall: MakeAPICall): Promise<TokenOwner | undefined> {
  const userId = await getPrefData(StorageKey.USER_ID);
  const instanceId = await getPrefData(StorageKey.INSTID);
  // Stops at the first check that fails, so the service is asked only when the device itself is
  // ready.
  if (!userId || !instanceId || !(await isTouchIdOn()) || !(await getBiometry())) return undefined;

  const owner = { userId, instanceId };
  const request = checkTouchIdExist({ emailId: encodeBase64(userId) });
  const { touchId } = await askAs(makeAPICall, owner, request, { valueType: 'E' });
  // Any answer but 'Y', even a missing one, means no biometric login.
  return touchId === 'Y' ? owner : undefined;
}

/** Begins a login with the password that a biometric match has released. */
export async function signInByCredential(
  makeAPICall: MakeAPICall,
  instanceId: ServiceId,
  { userId, password }: Credential,
): Promise<Login> {
  const owner = { userId, instanceId };
  const login = await signInByPassword(makeAPICall, owner, password, { isBiometric: true });
  const { identity, values, context, preLogin } = login;
  // Leaves preLogin out of the result. The risk flag is spread last, so it replaces an entry of
  // the same name.
  return { identity, context, values: { ...values, ...riskFlag(preLogin.custRiskFlag) } };
}
