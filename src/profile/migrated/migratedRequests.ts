import type { Customer } from '#/core/customer';
import type { ServiceId } from '#/core/store/deviceStore';
import { unconfirmedChangeText } from '#/core/screen/newPassword';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post } from '#/core/transport/request';
import type { D2dProfileRecord } from './confirmedProfile';

const CODE_SERVICE = '/dtod/DtodService';

/** The recipient of a one-time password. */
interface CodeOwner {
  customer: Pick<Customer, 'sessionId' | 'userId' | 'resCountryId'>;
  email: string;
  mobile: string;
}

const codeWish = ({ customer, mobile }: CodeOwner, userId?: string) => ({
  mobileNo: encodeBase64(mobile),
  custName: '',
  custEmail: null,
  custCountry: customer.resCountryId,
  enterUserId: encodeBase64(userId),
  instId: INSTANCE_ID_EUROPE,
  submitValue: 'OTP',
});

/** Requests the first code, with the user id from the profile. */
export const sendD2dCode = (owner: CodeOwner, profileId?: string) =>
  post(
    CODE_SERVICE,
    {
      id: owner.customer.sessionId,
      regflag: 'd2d',
      cId: encodeBase64(owner.email),
      ...codeWish(owner, profileId),
    },
    serviceNames.SEND_D2D_OTP,
  );

/** Requests another code, with the fields in another order, which the service is used to. */
export const resendD2dCode = (owner: CodeOwner) =>
  post(
    CODE_SERVICE,
    {
      id: owner.customer.sessionId,
      cId: encodeBase64(owner.email),
      regflag: 'd2d',
      ...codeWish(owner, owner.customer.userId),
    },
    serviceNames.SEND_D2D_OTP,
  );

export const verifyD2dCode = ({ customer, email }: CodeOwner, code: string) =>
  post(
    CODE_SERVICE,
    {
      id: customer.sessionId,
      cId: encodeBase64(email),
      enterOtp: encodeBase64(code),
      enterUserId: encodeBase64(customer.userId),
      regflag: 'd2d',
      submitValue: 'verifyOTP',
      chkUserORpassFlag: '',
      instId: INSTANCE_ID_EUROPE,
      chanelFlag: 'ForgotPassword',
    },
    serviceNames.VERIFY_D2D_OTP,
  );

export const saveD2dProfileDetails = (record: D2dProfileRecord) =>
  post('/profile/saveDtoDProfileDetails', record, serviceNames.SAVE_D2DPROFILE_DETAILS);

/** Sets a customer's first password. The service knows from an earlier step whose login it is. */
export const createPassword = (
  instanceId: ServiceId | undefined,
  login: string,
  password: string,
) => ({
  ...post(
    '/dtod/DtoDCreatePassword',
    {
      instanceId,
      newPasswd: encodeBase64(password),
      confirmPasswd: encodeBase64(password),
      userLogin: encodeBase64(login),
      dobvalue: '',
      loginIdForCheck: encodeBase64(login),
      chnagePwdBy: '',
    },
    serviceNames.CREATE_PASSWORD_D2D,
  ),
  textIfLost: unconfirmedChangeText('password'),
});

/** The request that follows a submitted profile. Unused. */
export const d2dAfterSubmit = (payload: object) =>
  post('/signup/ActUpdateInterPageUSA', payload, serviceNames.D2D_AFTER_SUBMIT);

/** Lists the states of a country. Unused. */
export const getStateList = (payload: object) =>
  post('/signup/StatesList', payload, serviceNames.US_STATE);
