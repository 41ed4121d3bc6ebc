import { Refusal } from '#/core/screen/failures';
import type { ServiceId } from '#/core/store/deviceStore';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { countryIds } from '#/core/tables/countries';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { askAs, type TokenOwner } from '#/core/transport/csrfToken';
import { dimfaSendOTP, dimfaVerifyOTP, type OtpOwner, type OtpReply } from './loginRequests';
import type { Login } from './loginSession';

/**
 * Has the service send the first one-time password of a login, and returns the code's id. `userId`
 * may be the email address; the CSRF token is always the one for `owner`.
 */
export async function sendLoginCode(
  makeAPICall: MakeAPICall,
  owner: TokenOwner,
  { values, identity }: Login,
  userId = owner.userId,
): Promise<ServiceId> {
  const codeOwner = {
    userId,
    instanceId: owner.instanceId,
    sessionId: values.sessionId,
    countryId: identity.RESCOUNTRYID ?? '',
    regFlag: 'Login',
  };
  const request = dimfaSendOTP(codeOwner, false);
  const { status, message, result } = await askAs(makeAPICall, owner, request);
  if (!isSuccess(status)) throw new Refusal(message || result?.message);
  if (!isSuccess(result?.status)) throw new Refusal(result?.message);
  return result?.id ?? 0;
}

/** The service accepts no further code for this login, so the customer has to start over. */
export class CodeEnded extends Refusal {}

/** The outcome of verifying or resending a code. */
export interface CodeOutcome {
  /** Why the service refused; undefined on success. */
  error?: string;
  /** The id of a newly sent code. */
  codeId?: ServiceId;
  /** The service won't send another code. */
  isLastResend?: boolean;
}

function readCodeReply({ status, message, result }: OtpReply): CodeOutcome {
  if (!isSuccess(status)) throw new CodeEnded(message || result?.message);
  if (isSuccess(result?.status)) return { codeId: result?.id };
  return {
    error: result?.message || messages.ERROR_MSG_INVALID_OTP,
    isLastResend: result?.isResendOTPCountExceed,
  };
}

/** Identifies the customer when the code of a login is verified or resent. */
export const codeOwnerOf = ({ identity, values }: Login): Omit<OtpOwner, 'regFlag'> => ({
  userId: identity.USER_ID,
  sessionId: values.sessionId,
  instanceId: values.INSTID ?? INSTANCE_ID_EUROPE,
  countryId: identity.RESCOUNTRYID ?? countryIds.COUNTRY_GERMANY,
});

const ofRegistration = { valueType: 'E', type: 'REGISTRATION' } as const;

export async function verifyCode(
  makeAPICall: MakeAPICall,
  owner: OtpOwner,
  code: string,
  codeId: ServiceId,
): Promise<CodeOutcome> {
  const request = dimfaVerifyOTP(owner, code, codeId);
  const reply = await askAs(makeAPICall, owner, request, ofRegistration);
  const outcome = readCodeReply(reply);
  // The last attempt can still be right.
  if (outcome.error && reply.result?.isOTPCountExceed) {
    throw new CodeEnded(reply.message || reply.result.message);
  }
  return outcome;
}

export async function resendCode(makeAPICall: MakeAPICall, owner: OtpOwner): Promise<CodeOutcome> {
  return readCodeReply(await askAs(makeAPICall, owner, dimfaSendOTP(owner, true), ofRegistration));
}
