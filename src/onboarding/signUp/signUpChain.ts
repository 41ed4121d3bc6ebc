import type { AccountType } from '#/core/AppContext';
import { pushCustomEvent, pushSignUpStep } from '#/core/platform/dataLayer';
import { storeSession } from '#/core/platform/sessionStorage';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { makeSessionId } from '#/core/serviceIds';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import type { CountryOption } from '#/core/tables/countryFlags';
import { askAs, keepCsrfToken } from '#/core/transport/csrfToken';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { getCSRF } from '#/core/transport/sessionRequests';
import type { UserDetail } from '#/login/signUpDetails';
import { beginSignUp, noteSignUp, type SignUp } from '#/onboarding/begunSignUp';
import { withSignUpToken } from '#/onboarding/withSignUpToken';
import { otpStatus, signup, signupOtp } from './signUpRequests';

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** Whether the service requires a one-time password for a sign-up. */
    otp_status: string;
  }
}

/** A sign-up that began with the first form, not with a login. */
export type NewSignUp = SignUp & { visitor: UserDetail };

export const isNew = (signUp?: SignUp): signUp is NewSignUp => signUp?.visitor !== undefined;

/** Begins the sign-up of a visitor who has filled in the first form. */
export function newSignUp(
  visitor: UserDetail,
  country: CountryOption,
  accountType: AccountType,
): NewSignUp {
  const sessionId = makeSessionId(78);
  storeSession(StorageKey.SESSION_ID, sessionId);
  const signUp: NewSignUp = {
    visitor,
    values: {
      sessionId,
      user_id: visitor.emailId.toUpperCase(),
      first_name: visitor.firstName,
      user_detail: visitor,
      Mpin_mobile_number: visitor.mobileNumber,
      account_type: accountType,
      INSTID: INSTANCE_ID_EUROPE,
      RESCOUNTRYID: country.countryId,
      phone_number_code: country.phoneCode,
    },
  };
  beginSignUp(signUp);
  return signUp;
}

/** Options for the CSRF token: a visitor has no user id yet, and is known by email address. */
const ofVisitor = { type: 'REGISTRATION', valueType: 'E' } as const;
const ownerOf = ({ emailId }: UserDetail) => ({ userId: emailId, instanceId: INSTANCE_ID_EUROPE });

/** The first step of a sign-up. The service may refuse the email address. */
export async function announce(makeAPICall: MakeAPICall, details: UserDetail) {
  const email = encodeBase64(details.emailId);
  const { type, valueType } = ofVisitor;
  const { status, csrfToken } = await ask(
    makeAPICall,
    getCSRF(email, INSTANCE_ID_EUROPE, type, valueType),
  );
  pushCustomEvent('signup', 'sign_up_clicked');
  pushSignUpStep(1);
  if (!isSuccess(status)) throw new Refusal('User already exist');
  await keepCsrfToken(csrfToken);
  const { OTPENABLEFLAG } = await ask(makeAPICall, otpStatus(details));
  storePrefData(StorageKey.OTP_STATUS, OTPENABLEFLAG);
}

/** The message by which the service says that it knows the email address. */
const KNOWN =
  'You have already signed up on Tarvelo Europe. Click here to login. You can continue with Sign up, in case you have forgotten your password.';

/**
 * Has the service send the one-time password. Returns true if the service already knows the email
 * address, which it doesn't mention once `isKnown` is set.
 */
export async function sendFirstCode(makeAPICall: MakeAPICall, signUp: NewSignUp): Promise<boolean> {
  const { message, tokenId } = await sendCode(makeAPICall, signUp, 'first');
  if (!tokenId) throw new Refusal();
  return message === KNOWN;
}

/** Has the service send a one-time password. The response also brings the sign-up's token. */
export async function sendCode(
  makeAPICall: MakeAPICall,
  signUp: NewSignUp,
  kind: 'first' | 'later' = 'later',
) {
  const { visitor, isKnown, values } = signUp;
  const wish = { sessionId: values.sessionId, kind, freshFlag: !isKnown };
  const request = signupOtp(visitor, wish);
  const reply = await askAs(makeAPICall, ownerOf(visitor), request, ofVisitor);
  if (!isSuccess(reply.status)) throw new Refusal(reply.message);
  // Without a new token, the first one stays valid.
  if (reply.tokenId) noteSignUp(signUp, { values: { auth_token: reply.tokenId } });
  return reply;
}

const PAUSE = 10_000;
let pauseEnd = 0;

/** Milliseconds until the service accepts another sign-up; also applies to a reopened form. */
export const pauseLeft = () => Math.min(PAUSE, Math.max(0, pauseEnd - Date.now()));

/** Tells the service who is signing up. Returns a note for the customer, or an empty string. */
export async function saveContact(makeAPICall: MakeAPICall, signUp: NewSignUp): Promise<string> {
  const request = signup(signUp.visitor, await getPrefData(StorageKey.UTM_ARRAY));
  const reply = await ask(withSignUpToken(signUp, makeAPICall), request);
  pauseEnd = Date.now() + PAUSE;
  if (!isSuccess(reply.status)) throw new Refusal(reply.message);
  const { custIdNew, RESCOUNTRYCODE, leadNumber } = reply;
  noteSignUp(signUp, { values: { cust_id: custIdNew, RESCOUNTRYCODE } });
  if (!leadNumber) return '';
  return `Your reference number is ${leadNumber}.\n An Quorlan Banks's Phone Banking Service representative will contact you shortly \n and will help you with information on NRI accounts`;
}
