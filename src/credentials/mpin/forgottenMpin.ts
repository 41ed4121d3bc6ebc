import { isLastCustomer, readCustomer } from '#/core/customer';
import type { AppNavigation } from '#/core/navigation/types';
import { Refusal } from '#/core/screen/failures';
import { makeSessionId } from '#/core/serviceIds';
import { storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { serviceNames } from '#/core/tables/serviceNames';
import { askAs } from '#/core/transport/csrfToken';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { type ApiResponse, isSuccess, type MakeAPICall, post } from '#/core/transport/request';
import { asUser, type MpinOwner, readMpinOwner, sendMpinOtp, verifyMpinOtp } from './mpinRequests';

/** What identifies the customer, in addition to the user id. */
export interface PersonalDetails {
  /** DD-MM-YYYY. */
  dob: string;
  zip: string;
  mobile: string;
}

interface IdentityReply extends ApiResponse {
  /** The details match a customer. */
  flag?: boolean;
}

/** A customer who has forgotten the MPIN and has been sent a code. */
export interface Applicant {
  owner: MpinOwner;
  sessionId: string;
  mobileNumber?: string;
}

/** Has the service identify the customer and send a code; throws a `Refusal` if it won't. */
export async function identify(
  makeAPICall: MakeAPICall,
  userId: string,
  details?: PersonalDetails,
): Promise<Applicant> {
  const { userId: lastUserId, email } = await readCustomer();
  // After a sign-out in the browser the user id is gone, and only the service can check this one.
  const isKnown = lastUserId !== undefined || !email;
  if (isKnown && !(await isLastCustomer(userId))) {
    throw new Refusal('Please enter registered user ID');
  }
  const owner = await readMpinOwner();
  const request = post<IdentityReply>(
    details ? '/mpin/GetMpin' : '/mpin/GetMpinusingid',
    {
      userId: encodeBase64(userId.toUpperCase()),
      ...(details ?? { dob: '', zip: '', mobile: '' }),
    },
    serviceNames.MPIN_FORGET_DETAILS,
  );
  const known = await askAs(makeAPICall, owner, asUser(owner.userId, request));
  if (!isSuccess(known.status) || known.flag !== true) throw new Refusal(known.message);

  const applicant = { owner, sessionId: makeSessionId(78), mobileNumber: details?.mobile };
  storePrefData(StorageKey.SESSION_ID, applicant.sessionId);
  const sent = await sendCode(makeAPICall, applicant);
  if (!isSuccess(sent.status)) throw new Refusal(sent.message);
  return applicant;
}

export const sendCode = (
  makeAPICall: MakeAPICall,
  { owner, sessionId, mobileNumber }: Applicant,
  kind?: { type: 'REGISTRATION' },
) =>
  askAs(
    makeAPICall,
    owner,
    asUser(owner.userId, sendMpinOtp(owner, sessionId, { mobileNumber })),
    kind,
  );

export const verifyCode = (
  makeAPICall: MakeAPICall,
  { owner, sessionId }: Applicant,
  code: string,
) => askAs(makeAPICall, owner, asUser(owner.userId, verifyMpinOtp(owner, sessionId, code)));

let isProven = false;

/** Call after the right code. It opens the page for a new MPIN once. */
export function openNewMpin(navigation: AppNavigation) {
  isProven = true;
  navigation.navigate('SetMpin', { fromForgotMpinScreen: true });
}

/** Whether the customer comes from the right code, not by the browser's Back or Forward. */
export function takeProof() {
  const wasProven = isProven;
  isProven = false;
  return wasProven;
}
