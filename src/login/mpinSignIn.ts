import { getNativeDeviceInfo } from '#/core/platform/deviceInfo';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { renewCsrfToken, type TokenOwner } from './csrfToken';
import { preLoginService, verifyMpin } from './loginRequests';
import { keepMpinLogin, type PrimaryDetail } from './loginSession';

/** The service does not know this MPIN. */
export class WrongMpin extends Error {}

/** Has the service check the MPIN of the user whom the device remembers, and keeps the login. */
export async function signInByMpin(
  makeAPICall: MakeAPICall,
  owner: TokenOwner,
  mpin: string,
): Promise<PrimaryDetail> {
  await renewCsrfToken(makeAPICall, owner);
  await ask(makeAPICall, preLoginService(encodeBase64(owner.userId)));
  await renewCsrfToken(makeAPICall, owner);
  const device = await getNativeDeviceInfo();
  const reply = await ask(makeAPICall, verifyMpin({ ...owner, mpin }, device));
  if (reply.status === 'fail' && reply.message === 'Mpin tagging not found') throw new WrongMpin();
  if (!isSuccess(reply.status)) throw new Refusal(reply.message);
  return keepMpinLogin(reply, owner.userId);
}
