/*
 * Builds the requests that send a one-time code and check a typed one; both go to the same path
 * and differ in their body and service name.
 */
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { postAs } from '#/core/transport/request';
import { codeCheck, codeWish, type PasswordCode } from '#/credentials/recovery/recoveryRequests';

const path = '/dtod/DtodService';

// In these requests the user id is the customer's email address.

export const sendOtp = (code: PasswordCode) =>
  postAs(encodeBase64(code.userId), path, codeWish(code), serviceNames.SEND_OTP_D2D);

export const verifyOTP = (code: PasswordCode, typed: string) =>
  postAs(encodeBase64(code.userId), path, codeCheck(code, typed), serviceNames.VERIFY_OTP_D2D);
