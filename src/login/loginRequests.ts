/*
 * Builds the requests of a login and describes their replies, from the check before it, through
 * password, MPIN and one-time codes, to the questions that follow. Nothing is sent here: a builder
 * returns a `Request`, which callers pass on, for example to `askAs`. Builders that use `postAs`
 * name the user in Base64 as its first argument. Some expect the id already encoded and others
 * encode it themselves, so look at the parameter's name before passing one.
 */
import { Platform } from 'react-native';
import type { AccountType } from '#/core/AppContext';
import { appVersion } from '#/core/appVersion';
import type { DeviceInfo } from '#/core/platform/deviceInfo';
import { channel } from '#/core/serviceIds';
import type { ServiceId } from '#/core/store/deviceStore';
import { visitorServiceNames } from '#/core/tables/visitorServiceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { type ApiResponse, post, postAs, type Request } from '#/core/transport/request';

export interface PreLoginReply extends ApiResponse {
  /** Random text that the login has to send back. */
  ranstring?: string;
  /** "EXISTINGUSER", "NEWUSER", or anything else while the registration isn't complete. */
  customerLoginType?: string;
  custRiskFlag?: string | null;
}

/**
 * Expects the id already in Base64, as `signInByMpin` passes it; a plain id would go out
 * unencoded.
 */
export const preLoginService = (encodedUserId: string): Request<PreLoginReply> =>
  postAs(
    encodedUserId,
    '/login/PreLoginService',
    { emailId: encodedUserId },
    visitorServiceNames.PRE_LOGIN_SERVICES,
  );

export interface LoginReply extends ApiResponse {
  loginStatus?: boolean;
  CUSTID?: ServiceId;
  /** The bearer token. */
  TokenId?: string;
  /**
   * `passwordLogin` turns a missing id into an empty string.
   */
  userID?: string;
  LOGINID?: string;
  /** First and last name. */
  UNAME?: string;
  RESCOUNTRYID?: ServiceId;
  RESCOUNTRYCODE?: string;
  INSTID?: ServiceId;
  /** The email id. */
  LOGIN?: string;
  DISBCURRENCY?: ServiceId;
  LastLoginTime?: string;
  /**
   * Without it, `contactOf` leaves out the phone number, the marketing choice and the country's
   * name.
   */
  custType?: AccountType;
  mobileNo?: string;
  mktMailFlag?: string;
  mobileCCode?: string;
  /** For the biometric login: the stored password is no longer valid. */
  incorrectPassword?: boolean;
}

/**
 * `name` only changes the end of the path; the form and the service name are handled alike for
 * both.
 */
export const loginService = (
  form: object,
  encodedUserId: string,
  name: 'LoginService' | 'TempLoginService' = 'LoginService',
): Request<LoginReply> =>
  postAs(encodedUserId, `/login/${name}`, form, visitorServiceNames.LOGIN_SERVICES);

/**
 * Some facts have other names here than in `LoginReply`: `TVOCUSTID` is its `CUSTID`, and
 * `COUNTRYCODE` its `RESCOUNTRYCODE`. `mpinLogin` maps them, and takes the user id from its caller
 * because this type has none.
 */
export interface MpinLoginReply extends ApiResponse {
  TVOCUSTID?: ServiceId;
  /** The bearer token. */
  sessionToken?: string;
  FIRSTNAME?: string;
  LASTNAME?: string;
  LOGINID?: string;
  RESCOUNTRYID?: ServiceId;
  COUNTRYCODE?: string;
  INSTANCEID?: ServiceId;
  DISBCURRENCY?: ServiceId;
}

export const verifyMpin = (
  login: { mpin: string; userId: string; instanceId: ServiceId },
  device: DeviceInfo,
): Request<MpinLoginReply> =>
  postAs(
    encodeBase64(login.userId),
    '/mpin/verifympin',
    {
      ...device,
      // The version here; a login by password sends the build number.
      appVersion,
      mpin: encodeBase64(login.mpin),
      emailId: encodeBase64(login.userId),
      instanceId: login.instanceId,
      channel,
    },
    visitorServiceNames.MPIN_VERIFYOTP,
  );

/**
 * Carries two statuses. `readCodeReply` ends the login's code when the outer one fails, but when
 * only the one in `result` fails it returns an error and the customer can go on.
 */
export interface OtpReply extends ApiResponse {
  result?: {
    status?: string;
    message?: string;
    /** The id of the code that was sent. */
    id?: ServiceId;
    /**
     * `verifyCode` looks at this only after a wrong code, so a right one passes even if the flag
     * is set.
     */
    isOTPCountExceed?: boolean;
    isResendOTPCountExceed?: boolean;
  };
}

/**
 * Has the fields of a `TokenOwner` too, so `verifyCode` and `resendCode` can hand the same object
 * to `askAs`.
 */
export interface OtpOwner {
  sessionId: string;
  userId: string;
  countryId: ServiceId;
  instanceId: ServiceId;
  regFlag: string;
}

/**
 * Read once on loading, for example "IOS" or "ANDROID". The code requests send this as their
 * channel, while `verifyMpin` sends the shared `channel`.
 */
const platformName = Platform.OS.toUpperCase();

/**
 * The id is put in capitals before it is encoded, so "asha" goes out as "ASHA" in both forms.
 * `isRegenerateOTP` is false for a login's first code and true for a resend.
 */
export const dimfaSendOTP = (owner: OtpOwner, isRegenerateOTP: boolean): Request<OtpReply> => {
  const userName = owner.userId.toUpperCase();
  return postAs(encodeBase64(userName), '/signup/sendOTP', {
    sessionId: owner.sessionId,
    loginId: encodeBase64(userName),
    userName,
    country: String(owner.countryId),
    regFlag: owner.regFlag,
    channel: platformName,
    instanceId: String(owner.instanceId),
    isRegenerateOTP,
  });
};

/**
 * `codeId` is the `id` from the reply to `dimfaSendOTP`. It goes out as it is, while the code
 * itself is sent in Base64.
 */
export const dimfaVerifyOTP = (
  owner: OtpOwner,
  code: string,
  codeId: ServiceId,
): Request<OtpReply> => {
  const loginId = encodeBase64(owner.userId);
  return postAs(loginId, '/signup/verifyOTP', {
    sessionId: owner.sessionId,
    otp: encodeBase64(code),
    loginId,
    regFlag: owner.regFlag,
    country: String(owner.countryId),
    channel: platformName,
    instanceId: String(owner.instanceId),
    id: codeId,
  });
};

export interface PostLoginReply extends ApiResponse {
  /**
   * Can be an empty string, so test it before using it as an account type.
   */
  tvoCustTypeBasic?: AccountType | '';
  LastLoginTime?: string;
  custcatgid?: string;
  custRiskFlag?: string | null;
  /** The string "true" if the customer's occupation is known. */
  OccupationFlag?: string;
  /** False if the recipients' relationships need updating. */
  allBeneFlag?: boolean;
}

/**
 * Only the two ids and the login vary. The request carries no token of its own; before the login
 * is stored, `asLogin` can add it.
 */
export const postLoginService = (
  custId: ServiceId | undefined,
  userId: string,
  resCountryId: ServiceId | undefined,
): Request<PostLoginReply> =>
  post(
    '/login/PostLoginService',
    {
      resCountryId,
      custId,
      login: userId,
      catFlag: null,
      contractAbility: null,
      userActionToken: 'NA',
      goToStep: 'goToJumio',
      banner: null,
      userAction: 'Login',
      revAmpValue: 'SENDMONEY',
    },
    visitorServiceNames.POST_LOGIN,
  );

export interface MpinExistsReply extends ApiResponse {
  mobileNumber?: string;
}

export const mpinExists = (userId: string, custId?: ServiceId): Request<MpinExistsReply> =>
  post('/mpin/mpinExists', { emailId: userId, tvocustId: custId }, visitorServiceNames.MPIN_EXIST);

export interface ConfirmDetailsReply extends ApiResponse {
  findForward?: string;
}

export const ActConfirmDetailsVerify = (
  userId: string,
  instanceId: number,
): Request<ConfirmDetailsReply> =>
  post('/signup/ActConfirmDetailsVerify', { userId, instanceId }, visitorServiceNames.D2D_CONFIRM);

export interface ExpressFeatureReply extends ApiResponse {
  categoryCode?: { CUSTCATGCODE?: string };
  validateExpress?: { LNSTATUS?: string };
  /**
   * The counts may come as text or as numbers. Convert them before comparing, since "10" sorts
   * before "9" as text.
   */
  yodleeReverifyCount?: { YODLEEREVERIFYCOUNT?: string | number };
  updatedLnCount?: { UPDATELNKYCDOCCOUNT?: string | number; UPDATELNKYCFLAG?: string };
  coolingPeriodValue?: { COUNT?: string | number };
  tvoCuttyPeBusi?: { TVOCUSTTYPE?: string; LNSTATUS?: string };
}

export const expressDelivery = (
  custId: ServiceId | undefined,
  countryId: ServiceId,
): Request<ExpressFeatureReply> =>
  post(
    '/moneytransfer/expressFeature',
    { tvoCustId: custId, countryId },
    visitorServiceNames.EXPRESS_DELIVERY,
  );
