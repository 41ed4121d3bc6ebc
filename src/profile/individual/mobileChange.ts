import type { Customer } from '#/core/customer';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post } from '#/core/transport/request';

const regFlag = 'UpdMobileNo';

const sendProfileOtp = (payload: object) =>
  post('/profile/EditMobileSendOTP', payload, serviceNames.PROFILE_OTP);

/** Sends a code to the customer's new mobile number. */
export const sendMobileCode = (
  { sessionId, resCountryId: countryId, custId }: Customer,
  mobile: string,
) => sendProfileOtp({ sessionId, mobileNo: encodeBase64(mobile), countryId, regFlag, custId });

/** The service has always got the fields of this request in another order. */
export const resendMobileCode = (
  { sessionId, resCountryId: countryId, custId }: Customer,
  mobile: string,
) => sendProfileOtp({ mobileNo: encodeBase64(mobile), regFlag, sessionId, custId, countryId });

export const verifyMobileCode = ({ sessionId, custId }: Customer, code: string) =>
  post(
    '/profile/EditMobileNumberVerifyOTP',
    { custId, regFlag, sessionId, otp: encodeBase64(code) },
    serviceNames.PROFILE_OTP,
  );
