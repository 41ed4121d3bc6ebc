import { pushCustomEvent, pushSignUpStep } from '#/core/platform/dataLayer';
import { storeSession } from '#/core/platform/sessionStorage';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { makeSessionId } from '#/core/serviceIds';
import { beginSession } from '#/core/store/clearStorage';
import {
  getAuthToken,
  getPrefData,
  removeStoredValues,
  storePrefData,
  storeValues,
  type StoredValues,
} from '#/core/store/deviceStore';
import { isOfAnother } from '#/core/store/ownSession';
import { StorageKey, type StoredKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import type { CountryOption } from '#/core/tables/countryFlags';
import { askAs } from '#/core/transport/csrfToken';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { getCSRF } from '#/core/transport/sessionRequests';
import type { UserDetail } from '#/login/signUpDetails';
import { otpStatus, signup, signupOtp } from './signUpRequests';

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** Whether the service wants a one-time password at a sign-up. */
    otp_status: string;
  }
}

/** What a visitor has sent, by the id under which the service knows this attempt. */
export interface SignUp {
  sessionId: string;
  details: UserDetail;
  country: CountryOption;
}

export function newSignUp(details: UserDetail, country: CountryOption): SignUp {
  const sessionId = makeSessionId(78);
  storeSession(StorageKey.SESSION_ID, sessionId);
  return { sessionId, details, country };
}

/** The country of residence, as the store holds it for every page. */
export const residenceIn = (country: CountryOption): Partial<StoredValues> => ({
  INSTID: INSTANCE_ID_EUROPE,
  RESCOUNTRYID: country.countryId,
  phone_number_code: country.phoneCode,
  'country flag': country.resCountryCode,
  currency_value: country.currency,
});

export const personIn = ({ sessionId, details }: SignUp): Partial<StoredValues> => ({
  sessionId,
  first_name: details.firstName,
  user_detail: details,
});

/** Stores what a visitor tells, unless somebody has signed in in another tab of the browser. */
export async function keepForVisitor(values: Partial<StoredValues>) {
  if (!isOfAnother(await getAuthToken())) storeValues(values);
}

/** Forgets a value of this sign-up; that of a session in another tab stays. */
export const forgetForVisitor = (key: StoredKey) =>
  removeStoredValues([key], (authToken) => !isOfAnother(authToken));

/** How the service knows a visitor who has no user id yet. */
const ofVisitor = { type: 'REGISTRATION', valueType: 'E' } as const;
const ownerOf = ({ emailId }: UserDetail) => ({ userId: emailId, instanceId: INSTANCE_ID_EUROPE });

/** The first step of a sign-up: the service may refuse the e-mail address. */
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
  storePrefData(StorageKey.CSRF_TOKEN, csrfToken);
  const { OTPENABLEFLAG } = await ask(makeAPICall, otpStatus(details));
  storePrefData(StorageKey.OTP_STATUS, OTPENABLEFLAG);
}

/** The words by which the service says that it knows the e-mail address. */
const KNOWN =
  'You have already signed up on Tarvelo Europe. Click here to login. You can continue with Sign up, in case you have forgotten your password.';

/**
 * Has the service send the one-time password, and gives the store to the new customer. True when the
 * service knows the e-mail address already; it does not mind when somebody signs up `again`.
 */
export async function sendFirstCode(
  makeAPICall: MakeAPICall,
  signUp: SignUp,
  { again = false } = {},
): Promise<boolean> {
  const { sessionId, details, country } = signUp;
  const request = signupOtp(details, { sessionId, kind: 'first', freshFlag: !again });
  const reply = await askAs(makeAPICall, ownerOf(details), request, ofVisitor);
  if (!isSuccess(reply.status)) throw new Refusal(reply.message);
  if (!reply.tokenId) throw new Refusal();
  beginSession({
    auth_token: reply.tokenId,
    user_id: details.emailId.toUpperCase(),
    Mpin_mobile_number: details.mobileNumber,
    ...personIn(signUp),
    ...residenceIn(country),
  });
  return reply.message === KNOWN;
}

/** Has the service send another one-time password of the same sign-up. */
export async function sendCodeAgain(
  makeAPICall: MakeAPICall,
  details: UserDetail,
  freshFlag: boolean,
) {
  const sessionId = await getPrefData(StorageKey.SESSION_ID);
  const request = signupOtp(details, { sessionId, kind: 'later', freshFlag });
  const { status, message, tokenId } = await askAs(
    makeAPICall,
    ownerOf(details),
    request,
    ofVisitor,
  );
  if (!isSuccess(status)) throw new Refusal(message);
  // Without another token the first one still holds.
  if (tokenId) storePrefData(StorageKey.PREF_AUTH_TOKEN, tokenId);
}

const PAUSE = 10_000;
let pauseEnd = 0;

/** For how long the service takes no further sign-up, in milliseconds; a form that is opened anew waits too. */
export const pauseLeft = () => Math.max(0, pauseEnd - Date.now());

/** Tells the service who is signing up. Gives what the customer should know of it, if anything. */
export async function saveContact(makeAPICall: MakeAPICall, details: UserDetail): Promise<string> {
  const utmCodes = await getPrefData(StorageKey.UTM_ARRAY);
  const reply = await ask(makeAPICall, signup(details, utmCodes));
  pauseEnd = Date.now() + PAUSE;
  if (!isSuccess(reply.status)) throw new Refusal(reply.message);
  storeValues({ cust_id: reply.custIdNew, RESCOUNTRYCODE: reply.RESCOUNTRYCODE });
  if (!reply.leadNumber) return '';
  return `Your reference number is ${reply.leadNumber}.\n An Quorlan Banks's Phone Banking Service representative will contact you shortly \n and will help you with information on NRI accounts`;
}
