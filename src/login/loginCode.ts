import { Refusal } from '#/core/screen/failures';
import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { countryIds } from '#/core/tables/countries';
import { messages } from '#/core/tables/messages';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { askAs, type TokenOwner } from '#/core/transport/csrfToken';
import { dimfaSendOTP, dimfaVerifyOTP, type OtpOwner, type OtpReply } from './loginRequests';
import type { PrimaryDetail } from './loginSession';

/** Has the service send the first one-time password of a login; gives the id of the code. */
export async function sendLoginCode(
  makeAPICall: MakeAPICall,
  { userId, instanceId }: TokenOwner,
  sessionId: string,
  { RESCOUNTRYID: countryId }: PrimaryDetail,
): Promise<ServiceId> {
  const owner = { userId, instanceId, sessionId, countryId: countryId ?? '', regFlag: 'Login' };
  const { status, message, result } = await askAs(makeAPICall, owner, dimfaSendOTP(owner, false));
  if (!isSuccess(status)) throw new Refusal(message || result?.message);
  if (!isSuccess(result?.status)) throw new Refusal(result?.message);
  return result?.id ?? 0;
}

/** The service takes no further code for this login: the customer starts over. */
export class CodeEnded extends Refusal {}

/** What the service says of an entered code, or of the wish for another one. */
export interface CodeOutcome {
  /** Why the code was refused; absent when all is well. */
  error?: string;
  /** The id of a newly sent code. */
  codeId?: ServiceId;
  /** The service sends no further code. */
  isLastResend?: boolean;
}

function readCodeReply({ status, message, result }: OtpReply): CodeOutcome {
  if (!isSuccess(status) || result?.isOTPCountExceed) {
    throw new CodeEnded(message || result?.message);
  }
  if (isSuccess(result?.status)) return { codeId: result?.id };
  return {
    error: result?.message || messages.ERROR_MSG_INVALID_OTP,
    isLastResend: result?.isResendOTPCountExceed,
  };
}

/** Whom the code belongs to: the login that the device store holds. */
async function readOwner(regFlag: string): Promise<OtpOwner> {
  return {
    userId: (await getPrefData(StorageKey.USER_ID)) ?? '',
    sessionId: (await getPrefData(StorageKey.SESSION_ID)) ?? '',
    instanceId: (await getPrefData(StorageKey.INSTID)) ?? INSTANCE_ID_EUROPE,
    countryId: (await getPrefData(StorageKey.RESCOUNTRYID)) ?? countryIds.COUNTRY_GERMANY,
    regFlag,
  };
}

const ofRegistration = { valueType: 'E', type: 'REGISTRATION' } as const;

export async function verifyCode(
  makeAPICall: MakeAPICall,
  regFlag: string,
  code: string,
  codeId: ServiceId,
): Promise<CodeOutcome> {
  const owner = await readOwner(regFlag);
  const request = dimfaVerifyOTP(owner, code, codeId);
  return readCodeReply(await askAs(makeAPICall, owner, request, ofRegistration));
}

export async function resendCode(makeAPICall: MakeAPICall, regFlag: string): Promise<CodeOutcome> {
  const owner = await readOwner(regFlag);
  return readCodeReply(await askAs(makeAPICall, owner, dimfaSendOTP(owner, true), ofRegistration));
}
