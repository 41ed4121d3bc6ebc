import { makeSessionId } from '#/core/serviceIds';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { unconfirmedChangeText } from '#/core/screen/newPassword';
import { emailAddress } from '#/core/screen/textRules';
import type { ServiceId } from '#/core/store/deviceStore';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { serviceNames } from '#/core/tables/serviceNames';
import { askAs, renewCsrfToken } from '#/core/transport/csrfToken';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import {
  isSuccess,
  postAs,
  postOpenly,
  type ApiResponse,
  type MakeAPICall,
  type Request,
} from '#/core/transport/request';

/** The response to a recovery step. Any of its fields may report success. */
export interface RecoveryReply extends ApiResponse {
  findForward?: string;
  key?: string;
}

export const isDone = ({ status, findForward, key }: RecoveryReply) =>
  [status, findForward, key].some(isSuccess);

/** A one-time password that identifies a customer who can't sign in. */
export interface RecoveryCode {
  send: (makeAPICall: MakeAPICall) => Promise<RecoveryReply>;
  sendAgain: (makeAPICall: MakeAPICall) => Promise<RecoveryReply>;
  verify: (makeAPICall: MakeAPICall, code: string) => Promise<RecoveryReply>;
}

const type = 'REGISTRATION';

const ownerOf = (userId: string) => ({ userId, instanceId: INSTANCE_ID_EUROPE });

const kindOf = (userId: string) => (emailAddress.test(userId) ? 'E' : 'U');

const ofPassword = (encodedUserId: string, payload: object): Request<RecoveryReply> =>
  postAs(encodedUserId, 'Unlock/forgotPassword', payload, serviceNames.FORGOT_PASSWORD);

const ofUserId = (encodedNumber: string, payload: object): Request<RecoveryReply> =>
  postAs(encodedNumber, 'Unlock/forgotPassword', payload, serviceNames.FORGOT_USERID);

/** Unused fields that the service still expects. */
const noPersonalData = {
  cId: null,
  phoneNo: null,
  secNumber: null,
  dd: null,
  mm: null,
  yyyy: null,
  valueDate: null,
};

/** A code that has to be entered before a new password. */
export interface PasswordCode {
  userId: string;
  /** The id that the app has given the code. */
  codeId: string;
  instanceId?: ServiceId;
}

/** The payload that requests a code. */
export const codeWish = ({ userId, codeId, instanceId }: PasswordCode) => ({
  submitValue: 'otp',
  enterUserId: encodeBase64(userId),
  chanelFlag: 'ForgotPassword',
  instId: instanceId,
  id: codeId,
});

/** The payload that checks a typed code. */
export const codeCheck = ({ userId, codeId, instanceId }: PasswordCode, typed: string) => ({
  submitValue: 'verifyotp',
  enterUserId: encodeBase64(userId),
  chkUserORpassFlag: 'forPassword',
  enterOtp: encodeBase64(typed),
  chanelFlag: 'ForgotPassword',
  instId: instanceId,
  ...noPersonalData,
  id: codeId,
  custId: null,
});

/** The code for resetting a forgotten password. */
export function passwordCode(userId: string): RecoveryCode {
  const codeId = makeSessionId(78);
  const name = userId.toUpperCase();
  const send = (makeAPICall: MakeAPICall, valueType: 'E' | 'U') => {
    const wish = codeWish({ userId: name, codeId, instanceId: String(INSTANCE_ID_EUROPE) });
    const request = ofPassword(encodeBase64(name), wish);
    return askAs(makeAPICall, ownerOf(name), request, { type, valueType });
  };
  return {
    send: (makeAPICall) => send(makeAPICall, kindOf(name)),
    sendAgain: (makeAPICall) => send(makeAPICall, 'U'),
    verify(makeAPICall, typed) {
      const valueType = kindOf(userId);
      const check = codeCheck({ userId: name, codeId, instanceId: INSTANCE_ID_EUROPE }, typed);
      const request = ofPassword(encodeBase64(userId), check);
      const owner = ownerOf(valueType === 'E' ? name : userId);
      return askAs(makeAPICall, owner, request, { type, valueType });
    },
  };
}

/** The code after which the service emails the user id. */
export function userIdCode(mobileNumber: string, phoneCode: number): RecoveryCode {
  const id = makeSessionId(78);
  const mobileNo = encodeBase64(mobileNumber);
  const askForUserId = (makeAPICall: MakeAPICall, payload: object) =>
    askAs(makeAPICall, ownerOf(mobileNumber), ofUserId(mobileNo, payload), {
      type,
      valueType: 'M',
    });
  const send = (makeAPICall: MakeAPICall) =>
    askForUserId(makeAPICall, {
      submitValue: 'otp_uid_mobile',
      chanelFlag: 'ForgotUID',
      mobileNo,
      mobileCCode: phoneCode,
      enterOtp: null,
      chkUserORpassFlag: 'forUserId',
      ...noPersonalData,
      id,
      instId: INSTANCE_ID_EUROPE,
      custId: null,
    });
  return {
    send,
    sendAgain: send,
    verify: (makeAPICall, code) =>
      askForUserId(makeAPICall, {
        submitValue: 'verifyOTPmobile',
        mobileNo,
        chkUserORpassFlag: 'forUserId',
        enterOtp: encodeBase64(code),
        chanelFlag: 'ForgotUID',
        instId: String(INSTANCE_ID_EUROPE),
        ...noPersonalData,
        id,
        custId: null,
      }),
  };
}

/** Has the service email a link for setting a new password. */
export function sendResetLink(makeAPICall: MakeAPICall, userId: string): Promise<RecoveryReply> {
  const name = userId.toUpperCase();
  const enterUserId = encodeBase64(name);
  const request = ofPassword(enterUserId, {
    submitValue: 'otpSecure',
    enterUserId,
    instId: String(INSTANCE_ID_EUROPE),
  });
  return askAs(makeAPICall, ownerOf(name), request, { type, valueType: kindOf(name) });
}

/** Sets a new password. Call once the customer has entered the right code. */
export async function saveNewPassword(
  makeAPICall: MakeAPICall,
  userId: string,
  { password, confirmation }: { password: string; confirmation: string },
): Promise<RecoveryReply> {
  const name = userId.toUpperCase();
  const userLogin = encodeBase64(name);
  const payload = {
    newPasswd: encodeBase64(password),
    confirmPasswd: encodeBase64(confirmation),
    userLogin,
    dobvalue: '',
    loginIdForCheck: userLogin,
    chnagePwdBy: '',
  };
  const tag = serviceNames.FORGOT_PASSWORD;
  await renewCsrfToken(makeAPICall, ownerOf(name), { type, valueType: kindOf(name) }).catch(
    (failure) => {
      // Go on without a new token: the service itself accepts or refuses the password.
      if (!(failure instanceof Refusal)) throw failure;
    },
  );
  const request = postAs<RecoveryReply>(userLogin, 'Unlock/enterNewPassword', payload, tag);
  const wish = { ...request, textIfLost: unconfirmedChangeText('password') };
  return ask(makeAPICall, wish, { outlivesPage: true });
}

/** Unlocks a user id by its code. No page uses it: `saveNewPassword` also unlocks the user id. */
export const resetPassword = (payload: object): Request<RecoveryReply> => ({
  ...postOpenly('Unlock/resetPass', payload, serviceNames.RESET_PASSWORD),
  csrfToken: true,
});
