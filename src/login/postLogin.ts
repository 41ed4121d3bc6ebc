import type { AccountType, AppContextValue } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { ask } from '#/core/screen/ask';
import { Refusal, showFailure } from '#/core/screen/failures';
import { storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import {
  postLoginCalculation,
  type PostLoginCalculationReply,
} from '#/sendmoney/postLoginCalculation';
import {
  ActConfirmDetailsVerify,
  mpinExists,
  postLoginService,
  type PostLoginReply,
} from './loginRequests';
import type { PrimaryDetail } from './loginSession';

/** Whether identity documents are due, and how the customer came to them. */
export interface TransferTypeRecord {
  lnStatus: 'tidalTransfer' | 'defaultTransfer';
  loginType: 'login' | 'direct' | 'signup';
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    cust_type: AccountType;
    transfer_type: TransferTypeRecord;
    /** What the service says of the customer's MPIN, and the mobile number that belongs to it. */
    Mpin_status: string;
    Mpin_mobile_number: string;
    Mpin_status_Check: boolean;
    ln_success_file_status: unknown;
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
  /** Asks for the customer's MPIN before the calculation, and checks the occupation only then. */
  checksMpin?: boolean;
}

/** The page on which the customer signs in. The steps go on when it is gone. */
export interface LoginHost {
  makeAPICall: MakeAPICall;
  context: Pick<AppContextValue, 'ShowToast' | 'setContext' | 'getCustType'>;
  /** Puts the login form back in the place of the code view. */
  hideCode(): void;
}

/** By then a step of the login itself may have opened another page. */
const goesOn = { runsToEnd: true };

/** From the accepted code to the page that the answers call for. */
export async function postLoginCall(host: LoginHost, identity: PrimaryDetail, way: LoginWay = {}) {
  const { makeAPICall, context } = host;
  const { CUSTID, USER_ID, RESCOUNTRYID, RESCOUNTRYCODE } = identity;
  storePrefData(StorageKey.SIGNIN_OTP_VERIFIED, true);
  try {
    const reply = await ask(makeAPICall, postLoginService(CUSTID, USER_ID, RESCOUNTRYID));
    if (!isSuccess(reply.status)) throw new Refusal('Login Unsuccessful');
    if (way.hasLateLoginTime) context.setContext({ lastLoginTime: reply.LastLoginTime });
    keepCustomer(host, identity, reply);
    // The biometric login has it from an earlier answer.
    if (!way.checksMpin) keepRiskFlag(reply.custRiskFlag);

    const hasMpinStatus = !way.checksMpin || (await keepMpinStatus(makeAPICall, identity));
    const calculation =
      hasMpinStatus &&
      ask(makeAPICall, postLoginCalculation(CUSTID, USER_ID, RESCOUNTRYCODE), goesOn);
    checkOccupation(context, reply);
    if (!calculation) return;

    const result = await calculation;
    if (!isSuccess(result.status)) {
      throw new Refusal('Please try after some time');
    }
    context.ShowToast({ message: 'Login Successful' });
    storePrefData(StorageKey.CURRENCY_VALUE, result.obj?.l_currCD);
    if (way.checksMpin) storePrefData(StorageKey.LN_SUCCESS_FILE_STATUS, result.docs);
    const isMigrated = result.executiveId !== null;
    if (!isMigrated) openFirstPage(result.findForward, way);
    // Missing details come before the rest, so their page ends up on top.
    if (!way.checksMpin) checkOccupation(context, reply);
    if (isMigrated) await welcomeMigrated(host, identity, result, way);
  } catch (failure) {
    showFailure(context, failure);
  } finally {
    host.hideCode();
  }
}

function keepCustomer({ context }: LoginHost, identity: PrimaryDetail, reply: PostLoginReply) {
  const accountType = reply.tvoCustTypeBasic || 'INDIVIDUAL';
  context.getCustType({ accountType });
  storePrefData(StorageKey.ACCOUNT_TYPE, accountType);
  storePrefData(StorageKey.CUSTTYPE, accountType);
  storePrefData(StorageKey.PRIMARY_DETAIL, { ...identity, ACCOUNT_TYPE: accountType });
  storePrefData(StorageKey.CUST_CAT_ID, reply.custcatgid);
}

/** Nothing is known of a customer without a rating; an answer without the flag changes nothing. */
export function keepRiskFlag(flag: string | null | undefined) {
  if (flag === null || flag === 'null') storePrefData(StorageKey.CUST_RISK_RATE_FLAG, 'NA');
  else if (flag) storePrefData(StorageKey.CUST_RISK_RATE_FLAG, flag);
}

async function keepMpinStatus(makeAPICall: MakeAPICall, { USER_ID, CUSTID }: PrimaryDetail) {
  const { status, message, mobileNumber } = await ask(makeAPICall, mpinExists(USER_ID, CUSTID));
  if (!isSuccess(status)) return false;
  storePrefData(StorageKey.CHECK_MPIN, message);
  storePrefData(StorageKey.MOBILE_MPIN, mobileNumber);
  if (message === 'mpin exists') storePrefData(StorageKey.MPIN_EXIST, true);
  return true;
}

function checkOccupation({ ShowToast }: LoginHost['context'], reply: PostLoginReply) {
  if (reply.OccupationFlag !== 'true') {
    navigate('MyProfile');
    ShowToast({ message: 'Please fill occupation details' });
  } else if (reply.allBeneFlag === false) {
    navigate('MyRecipientList');
  }
}

/** Opens the page of the customer's identity check, or the send-money home. */
function openFirstPage(findForward: string | undefined, { checksMpin }: LoginWay) {
  const page = findForward && identityPages[findForward];
  if (!page) {
    storePrefData(StorageKey.TRANSFER_TYPE, { lnStatus: 'defaultTransfer', loginType: 'direct' });
    navigate('SendMoneyForRegUser');
    return;
  }
  storePrefData(StorageKey.TRANSFER_TYPE, { lnStatus: 'tidalTransfer', loginType: 'login' });
  if (page !== 'UploadDocumentLN') navigate(page);
  else navigate(checksMpin ? 'UploadDocument' : page, { lnStatus: 'tidalTransfer' });
}

const identityPages: Record<
  string,
  'UploadDocumentLN' | 'LNSuccessBusiness' | 'LNFailureBusiness'
> = {
  lnkycupload: 'UploadDocumentLN',
  lnkycuploadBusiness: 'LNSuccessBusiness',
  lnkycuploadBusinessFail: 'LNFailureBusiness',
};

/** A customer of the earlier service may have to confirm the profile first. */
async function welcomeMigrated(
  { makeAPICall, context }: LoginHost,
  { USER_ID }: PrimaryDetail,
  { findForward }: PostLoginCalculationReply,
  { password }: LoginWay,
) {
  const answer = await ask(
    makeAPICall,
    ActConfirmDetailsVerify(USER_ID, INSTANCE_ID_EUROPE),
    goesOn,
  );
  if (!isSuccess(answer.status)) return;
  if (answer.findForward?.includes('tvoVadConfirmDetailsAftMig')) {
    context.setContext({ d2dPassword: password }, () => navigate('MyProfileD2D'));
  } else {
    // The pages for documents of businesses are not for migrated customers.
    openFirstPage(findForward === 'lnkycupload' ? findForward : undefined, {});
  }
}
