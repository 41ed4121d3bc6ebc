import { readCustomer, type Customer } from '#/core/customer';
import { unconfirmedChangeText } from '#/core/screen/newPassword';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { countryIds } from '#/core/tables/countries';
import { serviceNames } from '#/core/tables/serviceNames';
import type { TokenOwner } from '#/core/transport/csrfToken';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { type ApiResponse, post, type Request } from '#/core/transport/request';
import type { ChangedMpin } from './mpinRules';

/** The customer whose MPIN works on this device: the last one who signed in. */
export interface MpinOwner extends TokenOwner {
  email: string;
  country: string;
}

export async function readMpinOwner(): Promise<MpinOwner> {
  const { userId, email, instId, resCountryId } = await readCustomer();
  return {
    // In the browser a sign-out removes the user id.
    userId: userId ?? email ?? '',
    email: email ?? userId ?? '',
    instanceId: instId ?? INSTANCE_ID_EUROPE,
    country: String(resCountryId ?? countryIds.COUNTRY_GERMANY),
  };
}

export const changeMpin = (
  { custId, email, instId }: Customer,
  { current, mpin }: ChangedMpin,
): Request => ({
  ...post(
    '/mpin/changempin',
    {
      tvoCustid: custId,
      oldMpin: encodeBase64(current),
      emailId: encodeBase64(email),
      newMpin: encodeBase64(mpin),
      instanceId: instId,
    },
    serviceNames.MPIN_CHANGES,
  ),
  textIfLost: unconfirmedChangeText('MPIN'),
});

const regFlag = 'MOBILEMPIN';

/** Without a mobile number, the code goes to the registered one. */
export const sendMpinOtp = (
  { userId, instanceId, country }: MpinOwner,
  sessionId: string,
  { mobileNumber = '', name = '' }: { mobileNumber?: string; name?: string } = {},
): Request =>
  post(
    '/mpin/sendOtp',
    {
      sessionId,
      instanceId,
      mobileNo: encodeBase64(mobileNumber),
      custname: name,
      email: encodeBase64(userId),
      country,
      userId: null,
      regFlag,
    },
    serviceNames.MPIN_SENDOTP,
  );

export const verifyMpinOtp = ({ userId }: MpinOwner, sessionId: string, code: string): Request =>
  post(
    '/signup/verifyOTPOthers',
    { sessionId, otp: encodeBase64(code), userId: encodeBase64(userId), regFlag },
    serviceNames.MPIN_VERIFYOTP,
  );

export const saveMpin = (mpin: string, login: string): Request => ({
  ...post(
    '/mpin/save',
    {
      mpin: encodeBase64(mpin),
      emailId: encodeBase64(login),
      instanceId: INSTANCE_ID_EUROPE,
    },
    serviceNames.MPIN_SAVE,
  ),
  textIfLost: unconfirmedChangeText('MPIN'),
});

/**
 * Adapts a request for use before the sign-in: in place of the bearer token it carries this user id
 * and the CSRF token, which `askAs` fetches.
 */
export const asUser = <Answer extends ApiResponse>(
  login: string,
  request: Request<Answer>,
): Request<Answer> => ({
  ...request,
  authRequired: false,
  csrfToken: true,
  userId: encodeBase64(login),
});
