import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { postAs } from '#/core/transport/request';

/** A code that goes to an e-mail address. */
interface EmailCode {
  email: string;
  /** The app's name for the code. */
  codeId: string;
  instanceId?: ServiceId;
}

const CODE_SERVICE = '/dtod/DtodService';

export function sendOtp({ email, codeId, instanceId }: EmailCode) {
  const enterUserId = encodeBase64(email);
  const payload = {
    submitValue: 'otp',
    enterUserId,
    chanelFlag: 'ForgotPassword',
    instId: instanceId,
    id: codeId,
  };
  return postAs(enterUserId, CODE_SERVICE, payload, serviceNames.SEND_OTP_D2D);
}

export function verifyOTP({ email, codeId, instanceId }: EmailCode, code: string) {
  const enterUserId = encodeBase64(email);
  const payload = {
    submitValue: 'verifyotp',
    enterUserId,
    chkUserORpassFlag: 'forPassword',
    enterOtp: encodeBase64(code),
    chanelFlag: 'ForgotPassword',
    instId: instanceId,
    cId: null,
    phoneNo: null,
    secNumber: null,
    dd: null,
    mm: null,
    yyyy: null,
    valueDate: null,
    id: codeId,
    custId: null,
  };
  return postAs(enterUserId, CODE_SERVICE, payload, serviceNames.VERIFY_OTP_D2D);
}
