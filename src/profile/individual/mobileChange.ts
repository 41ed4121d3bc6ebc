/*
 * Builds the requests that send, resend and check the code for a new mobile number. ProfileCards
 * passes them on to be sent, and opens its code dialog only after the first one succeeds.
 */
import type { Customer } from '#/core/customer';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post } from '#/core/transport/request';

/**
 * Sent with all three requests.
 */
const regFlag = 'UpdMobileNo';

const sendProfileOtp = (payload: object) =>
  post('/profile/EditMobileSendOTP', payload, serviceNames.PROFILE_OTP);

export const sendMobileCode = (
  { sessionId, resCountryId: countryId, custId }: Customer,
  mobile: string,
) => sendProfileOtp({ sessionId, mobileNo: encodeBase64(mobile), countryId, regFlag, custId });

/** Like `sendMobileCode`, but with the fields in another order, which the service is used to. */
export const resendMobileCode = (
  { sessionId, resCountryId: countryId, custId }: Customer,
  mobile: string,
) => sendProfileOtp({ mobileNo: encodeBase64(mobile), regFlag, sessionId, custId, countryId });

/**
 * Takes no mobile number: the request carries only the customer, the session, the flag and the
 * code.
 */
export const verifyMobileCode = ({ sessionId, custId }: Customer, code: string) =>
  post(
    '/profile/EditMobileNumberVerifyOTP',
    { custId, regFlag, sessionId, otp: encodeBase64(code) },
    serviceNames.PROFILE_OTP,
  );
