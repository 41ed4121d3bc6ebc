import type { Customer } from '#/core/customer';
import type { PartnerHandOff } from '#/core/navigation/start';
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { repeatable } from '#/core/transport/repeatable';
import { post, type ApiResponse } from '#/core/transport/request';
import type { OpenVisit } from './handOff';

/** Starts a visit to the partner. Without `urlDetails`, a statement is needed instead. */
export interface HandOffReply extends ApiResponse, PartnerHandOff {}

export interface CheckReply extends HandOffReply {
  /** "V": nothing is due; "8": the partner verifies the account; "N": a statement is needed. */
  yodleeFlag?: string;
}

/** Asks what is due for an account that has to be verified again. */
export const actYodleeVerifyCheckService = (remAccountId?: ServiceId) =>
  post<CheckReply>(
    '/managemyaccounts/ActYodleeVerifyCheckService',
    { remAccountId },
    serviceNames.ACCOUNT_YODLEE_VERIFICATION,
  );

export const addYodleeFlag = (remAccountId?: ServiceId, partnerFlag?: string) =>
  post(
    '/managemyaccounts/addYodleeFlag',
    { remAccountId, yodleeflag: String(partnerFlag === 'Y'), yodleemode: partnerFlag },
    serviceNames.ADD_YODLEE_FLAG,
  );

export const actSimpleYodleeRedirect = (remAccountId?: ServiceId) =>
  post<HandOffReply>(
    '/managemyaccounts/ActSimpleYodleeRedirectService',
    { remAccountId, yodleeMode: null, custId: null },
    serviceNames.INSTANT_ACCOUNT_VERIFICATION,
  );

/** Tells the service that a statement will follow. */
export const yodleeNewAccBankstmtStatus = (tvoAchacId?: ServiceId) =>
  post(
    '/managemyaccounts/YodleeNewAccBankstmtStatusService',
    { tvoAchacId },
    serviceNames.VERIFY_BANK_STATEMENT,
  );

/** What the partner reports about an account. */
export interface PartnerVerificationResult extends ApiResponse {
  findForward?: string;
  yodleeFlag?: string;
  responsecode?: string;
  verificationResponse?: string;
  YodleeCustomer?: string;
  AccountNo?: ServiceId;
  achacnid?: ServiceId;
  MASKEDACCNO?: string;
}

const blankLocale = { country: '', language: '', variant: '' };

/** The partner's own record of its visitor, which the app doesn't have. */
const blankUserContext = {
  applicationId: '',
  channelId: '',
  cobrandId: '',
  fetchAllLocaleData: '',
  ipAddress: '',
  locale: blankLocale,
  oauthAccessCredentials: {
    applicationIdentifier: null,
    signatureMethod: null,
    signedToken: null,
    token: null,
    tokenSecret: null,
    memId: null,
    isLongLifeToken: false,
    externalUserCredentials: { externalUserName: null, externalUserPassword: null },
  },
  preferenceInfo: { currencyCode: '', dateFormat: '', timeZone: '' },
  preferredLocale: blankLocale,
  tncVersion: '',
  validationHandler: '',
};

/** Requests the result of a visit to the partner. */
export const yodleePostService = ({ custId, resCountryId }: Customer, visit: OpenVisit) =>
  post<PartnerVerificationResult>(
    '/moneytransfer/YodleePostService',
    {
      custId,
      userContext: blankUserContext,
      transferAccId: visit.transferAccId,
      accntNo: visit.accntNo,
      achacnId: visit.achacnid,
      abaRtNo: visit.abaRTNo,
      remBankName: visit.remBankName,
      resCountryId: resCountryId === undefined ? undefined : String(resCountryId),
    },
    serviceNames.VERIFY_TXN,
  );

/** The service wants these ids as numbers. */
function wholeNumber(id?: ServiceId) {
  const number = parseInt(String(id), 10);
  return Number.isNaN(number) ? null : number;
}

/** Sends the amounts of the two test deposits, or registers a disabled account again. */
export const subDollarVerification = (
  submitValue: 'validate' | 'reregister',
  achId?: ServiceId,
  email?: string,
  custId?: ServiceId,
  instId?: ServiceId,
  credit1: string | null = null,
  credit2: string | null = null,
) =>
  post(
    '/managemyaccounts/subDollarVerification',
    {
      submitValue,
      achIdsub: wholeNumber(achId),
      login: encodeBase64(email),
      custId: wholeNumber(custId),
      instId: wholeNumber(instId),
      mailSetupFlag: 'true',
      credit1,
      credit2,
      bankNameVal: null,
      bankRefreshFlag: null,
      resCountryId: null,
      transferMode: null,
    },
    serviceNames.SUB_DOLLAR_VERIFICATION,
  );

export interface StatementReply extends ApiResponse {
  /** "YODsuccess" if the statement was accepted. */
  displayaction?: string;
}

/** Uploads a bank statement. Like all forms, it's sent unencrypted. */
export const initiateMyAccount = (form: FormData) =>
  repeatable<StatementReply>('bank statement', {
    ...post('/managemyaccounts/verifyAccountStatement', form, serviceNames.INITIATE_MY_ACCOUNTS),
    removeEncyption: true,
  });
