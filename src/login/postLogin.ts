import type { AppContextValue } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { ask, tryAsk } from '#/core/screen/ask';
import { Refusal, showFailure } from '#/core/screen/failures';
import { storeValues, type StoredValues } from '#/core/store/deviceStore';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import {
  isSuccess,
  type ApiResponse,
  type MakeAPICall,
  type Request,
} from '#/core/transport/request';
import {
  postLoginCalculation,
  type PostLoginCalculationReply,
} from '#/sendmoney/postLoginCalculation';
import {
  ActConfirmDetailsVerify,
  mpinExists,
  postLoginService,
  type MpinExistsReply,
  type PostLoginReply,
} from './loginRequests';
import { asLogin, type Login } from './loginSession';
import { nothingDue, signIn, type TransferTypeRecord } from './signIn';

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** The service's message about the customer's MPIN, and the mobile number registered for it. */
    Mpin_status: string;
    Mpin_mobile_number: string;
    Mpin_status_Check: boolean;
    /** The service's status of each document of a business, in order. */
    ln_success_file_status: unknown[];
  }
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    UploadDocument: { lnStatus?: TransferTypeRecord['lnStatus'] };
    UploadDocumentLN: { lnStatus?: TransferTypeRecord['lnStatus'] };
  }
}

/** How the three ways to sign in differ once the code has been accepted. */
export interface LoginWay {
  /** The password, typed or released by biometrics; undefined for a login by MPIN. */
  password?: string;
  /** The last login time comes with the post-login response, not with the login response. */
  hasLateLoginTime?: boolean;
  /** Checks for an MPIN before the calculation, and opens `UploadDocument` for due documents. */
  checksMpin?: boolean;
}

/** The view where the customer signs in. */
export interface LoginHost {
  makeAPICall: MakeAPICall;
  context: AppContextValue;
  /** Shows the login form again in place of the code view. */
  hideCode(): void;
}

/** Call when the code was accepted. Signs in and opens the first page, or shows the login form. */
export async function postLoginCall(host: LoginHost, accepted: Login, way: LoginWay = {}) {
  try {
    await openFirstPages(host, accepted, way);
  } catch (failure) {
    showFailure(host.context, failure);
  } finally {
    host.hideCode();
  }
}

/** Signs the customer in only when the first page can open. */
async function openFirstPages({ makeAPICall, context }: LoginHost, accepted: Login, way: LoginWay) {
  const { CUSTID, USER_ID, RESCOUNTRYID, RESCOUNTRYCODE } = accepted.identity;
  const send = <Answer extends ApiResponse>(request: Request<Answer>) =>
    ask(makeAPICall, asLogin(accepted, request));

  const reply = await send(postLoginService(CUSTID, USER_ID, RESCOUNTRYID));
  if (!isSuccess(reply.status)) throw new Refusal('Login Unsuccessful');
  const mpin = way.checksMpin ? await send(mpinExists(USER_ID, CUSTID)) : undefined;
  const login = completeLogin(accepted, way, reply, mpin);

  const isMpinUnknown = mpin && !isSuccess(mpin.status);
  const calculation = postLoginCalculation(CUSTID, USER_ID, RESCOUNTRYCODE);

  const missing = missingDetails(reply);
  if (missing) {
    signIn(context, login.values, login.context);
    openMissing(context, missing);
    if (!isMpinUnknown) await keepCalculation(makeAPICall, asLogin(accepted, calculation));
    return;
  }
  if (isMpinUnknown) throw new Refusal(unable);

  const result = await send(calculation);
  if (!isSuccess(result.status)) throw new Refusal(unable);
  // Customers registered by the bank's staff may have to confirm their profile first.
  const profile = isMigrated(result)
    ? await send(ActConfirmDetailsVerify(USER_ID, INSTANCE_ID_EUROPE))
    : undefined;
  if (profile && !isSuccess(profile.status)) throw new Refusal(unable);

  signIn(context, { ...login.values, ...calculated(result) }, login.context);
  context.ShowToast({ message: 'Login Successful' });
  if (profile?.findForward?.includes('tvoVadConfirmDetailsAftMig')) {
    context.setContext({ d2dPassword: way.password }, () => navigate('MyProfileD2D'));
  } else {
    openFirstPage(duePage(result), profile ? {} : way);
  }
}

/** Stores the result for a customer who is already filling in missing details. Opens no page. */
async function keepCalculation(
  makeAPICall: MakeAPICall,
  request: Request<PostLoginCalculationReply>,
) {
  const result = await tryAsk(makeAPICall, request, { isSilent: true, outlivesPage: true });
  if (!result || !isSuccess(result.status)) return;
  const { transfer_type, ...values } = calculated(result);
  storeValues({ ...values, transfer_type: { ...transfer_type, loginType: 'direct' } });
}

const unable = 'Please try after some time';

/** Adds what the responses after the code say about the customer. */
function completeLogin(
  { identity, values, context }: Login,
  { hasLateLoginTime }: LoginWay,
  reply: PostLoginReply,
  mpin?: MpinExistsReply,
): Login {
  const accountType = reply.tvoCustTypeBasic || 'INDIVIDUAL';
  return {
    identity,
    values: {
      ...values,
      cust_type: accountType,
      primary_detail: { ...identity, ACCOUNT_TYPE: accountType },
      cust_cat_id: reply.custcatgid,
      // The biometric login already has the risk flag from an earlier response.
      ...(mpin ? mpinStatus(mpin) : riskFlag(reply.custRiskFlag)),
    },
    context: hasLateLoginTime ? { ...context, lastLoginTime: reply.LastLoginTime } : context,
  };
}

/** Null means that the customer has no rating yet ("NA"); a missing flag says nothing. */
export function riskFlag(flag: string | null | undefined): Partial<StoredValues> {
  if (flag === null || flag === 'null') return { Customer_risk_rate_flag: 'NA' };
  return flag ? { Customer_risk_rate_flag: flag } : {};
}

function mpinStatus({ status, message, mobileNumber }: MpinExistsReply): Partial<StoredValues> {
  if (!isSuccess(status)) return {};
  return {
    Mpin_status: message,
    Mpin_mobile_number: mobileNumber,
    ...(message === 'mpin exists' && { Mpin_status_Check: true }),
  };
}

/** Returns the page for missing details about the customer or the recipients, if any. */
function missingDetails({ OccupationFlag, allBeneFlag }: PostLoginReply) {
  if (OccupationFlag !== 'true') return 'MyProfile';
  return allBeneFlag === false ? 'MyRecipientList' : undefined;
}

function openMissing({ ShowToast }: AppContextValue, page: 'MyProfile' | 'MyRecipientList') {
  navigate(page);
  const isOwn = page === 'MyProfile';
  ShowToast({ message: isOwn ? 'Please fill occupation details' : 'Login Successful' });
}

const isMigrated = ({ executiveId }: PostLoginCalculationReply) => executiveId !== null;

/** Converts the calculation's result to values for the device store. */
const calculated = (result: PostLoginCalculationReply) => ({
  currency_value: result.obj?.l_currCD ?? undefined,
  ln_success_file_status: result.docs?.length ? result.docs : undefined,
  transfer_type: duePage(result) ? documentsDue : nothingDue,
});

/** Returns the page for the customer's identity check, if one is due. */
function duePage(result: PostLoginCalculationReply) {
  const page = identityPages[result.findForward ?? ''];
  // The pages for documents of businesses are not for migrated customers.
  return isMigrated(result) && page !== 'UploadDocumentLN' ? undefined : page;
}

const documentsDue: TransferTypeRecord = { lnStatus: 'tidalTransfer', loginType: 'login' };

/** Opens the page for the identity check if one is due, otherwise the send-money home. */
function openFirstPage(due: IdentityPage | undefined, { checksMpin }: LoginWay) {
  if (due !== 'UploadDocumentLN') navigate(due ?? 'SendMoneyForRegUser');
  else navigate(checksMpin ? 'UploadDocument' : due, { lnStatus: 'tidalTransfer' });
}

type IdentityPage = 'UploadDocumentLN' | 'LNSuccessBusiness' | 'LNFailureBusiness';

const identityPages: Record<string, IdentityPage | undefined> = {
  lnkycupload: 'UploadDocumentLN',
  lnkycuploadBusiness: 'LNSuccessBusiness',
  lnkycuploadBusinessFail: 'LNFailureBusiness',
};
