import { getNativeDeviceInfo } from '#/core/platform/deviceInfo';
import { Refusal } from '#/core/screen/failures';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { askAs, type TokenOwner } from '#/core/transport/csrfToken';
import { preLoginService, verifyMpin } from './loginRequests';
import { mpinLogin, type Login } from './loginSession';

/** The MPIN doesn't match the remembered user. */
export class WrongMpin extends Error {}

/** Begins a login of the remembered user; throws a `WrongMpin` if the MPIN doesn't match. */
export async function signInByMpin(
  makeAPICall: MakeAPICall,
  owner: TokenOwner,
  mpin: string,
): Promise<Login> {
  await askAs(makeAPICall, owner, preLoginService(encodeBase64(owner.userId)));
  const device = await getNativeDeviceInfo();
  const reply = await askAs(makeAPICall, owner, verifyMpin({ ...owner, mpin }, device));
  if (reply.status === 'fail' && reply.message === 'Mpin tagging not found') throw new WrongMpin();
  if (!isSuccess(reply.status) || !reply.sessionToken) throw new Refusal(reply.message);
  return mpinLogin(reply, reply.sessionToken, owner.userId);
}
