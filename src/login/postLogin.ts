import type { AppContextValue } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { ask, askOrNothing } from '#/core/screen/ask';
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
    /** What the service says of the customer's MPIN, and the mobile number that belongs to it. */
    Mpin_status: string;
    Mpin_mobile_number: string;
    Mpin_status_Check: boolean;
    /** What the service says of each document of a business, in their order. */
    ln_success_file_status: unknown[];
  }
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    UploadDocument: { lnStatus?: TransferTypeRecord['lnStatus'] };
    UploadDocumentLN: { lnStatus?: TransferTypeRecord['lnStatus'] };
  }
}

/** In what the three ways to sign in differ once the code is accepted. */
export interface LoginWay {
  /** The password as typed or released; the MPIN login knows none. */
  password?: string;
  /** The last login time comes with the post-login answer, not with the login answer. */
  hasLateLoginTime?: boolean;
  /** Asks for the customer's MPIN before the calculation, and opens another page for due documents. */
  checksMpin?: boolean;
}

/** The view on which the customer signs in. */
export interface LoginHost {
  makeAPICall: MakeAPICall;
  context: AppContextValue;
  /** Puts the login form back in the place of the code view. */
  hideCode(): void;
}

/** From the accepted code to the page that the answers call for, or back to the login form. */
export async function postLoginCall(host: LoginHost, accepted: Login, way: LoginWay = {}) {
  try {
    await openFirstPages(host, accepted, way);
  } catch (failure) {
    showFailure(host.context, failure);
  } finally {
    host.hideCode();
  }
}

/** The customer is signed in when the first page opens, and not before. */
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
  // Whom the bank's staff has registered may have to confirm the profile first.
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

/** For a customer who is at work by now: what comes is kept, and leads nowhere. */
async function keepCalculation(
  makeAPICall: MakeAPICall,
  request: Request<PostLoginCalculationReply>,
) {
  const result = await askOrNothing(makeAPICall, request, { isSilent: true, runsToEnd: true });
  if (!result || !isSuccess(result.status)) return;
  const { transfer_type, ...values } = calculated(result);
  storeValues({ ...values, transfer_type: { ...transfer_type, loginType: 'direct' } });
}

const unable = 'Please try after some time';

/** Adds to a login what the answers after the code say of the customer. */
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
      // The biometric login has it from an earlier answer.
      ...(mpin ? mpinStatus(mpin) : riskFlag(reply.custRiskFlag)),
    },
    context: hasLateLoginTime ? { ...context, lastLoginTime: reply.LastLoginTime } : context,
  };
}

/** Nothing is known of a customer without a rating; an answer without the flag says nothing. */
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

/** The page on which the customer completes the own details, or those of the recipients. */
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

/** What the calculation says of the customer, as the device store keeps it. */
const calculated = (result: PostLoginCalculationReply) => ({
  currency_value: result.obj?.l_currCD ?? undefined,
  ln_success_file_status: result.docs?.length ? result.docs : undefined,
  transfer_type: duePage(result) ? documentsDue : nothingDue,
});

/** The page of the customer's identity check, if one is due. */
function duePage(result: PostLoginCalculationReply) {
  const page = identityPages[result.findForward ?? ''];
  // The pages for documents of businesses are not for migrated customers.
  return isMigrated(result) && page !== 'UploadDocumentLN' ? undefined : page;
}

const documentsDue: TransferTypeRecord = { lnStatus: 'tidalTransfer', loginType: 'login' };

/** Opens the page of the customer's identity check, or the send-money home. */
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
