import { openLogin, openSignUpOf } from '#/chrome/openRegistration';
import type { AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import { pushCustomEvent, pushSignUpStep } from '#/core/platform/dataLayer';
import { ask, RequestFailure } from '#/core/screen/ask';
import { errorToast, Refusal, showFailure } from '#/core/screen/failures';
import { getDisbCurrency } from '#/core/serviceIds';
import { readAccountType, type ServiceId, type StoredValues } from '#/core/store/deviceStore';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { serviceNames } from '#/core/tables/serviceNames';
import { askAs } from '#/core/transport/csrfToken';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, post, type ApiResponse, type MakeAPICall } from '#/core/transport/request';
import { postLoginService, preLoginService } from '#/login/loginRequests';
import { riskFlag } from '#/login/postLogin';
import { signIn } from '#/login/signIn';
import { kindOf, lacksLogin, noteSignUp, type SignUp } from './begunSignUp';
import { withSignUpToken } from './withSignUpToken';

interface RegistrationResult extends ApiResponse {
  /** The new customer's id; the long sign-up's response calls it `custId`. */
  CUSTID?: ServiceId | null;
  custId?: ServiceId | null;
  LOGIN?: string;
  loginIdNew?: string;
  lead_countryres?: ServiceId;
  lead_fname?: string;
  lead_lname?: string;
  lead_email?: string;
}

const saveDetails = (payload: object) =>
  post<RegistrationResult>('/signup/registerAboutDetails', payload, serviceNames.SAVE_DETAILS);

/** The customer who is signing up, as the registration needs them. */
export const customerOf = ({ values }: SignUp): Customer => ({
  custId: values.cust_id,
  sessionId: values.sessionId,
  details: values.user_detail,
  accountType: readAccountType(values.account_type),
  instId: values.INSTID,
  resCountryId: values.RESCOUNTRYID,
});

/** The country of residence if none is known. */
const USA_ID = '77';

/** A newly registered customer. */
export interface Registered {
  custId?: ServiceId;
  login: string;
  resCountryId: ServiceId;
  /** The customer's values for the device store. */
  values: Partial<StoredValues>;
}

const idOf = ({ CUSTID, custId }: RegistrationResult) => CUSTID ?? custId ?? undefined;

/**
 * The response to an accepted registration has an id field, even an empty one. A response with a
 * failed status needs an id to count as accepted.
 */
function isAccepted(reply: RegistrationResult): boolean {
  const isRefused = reply.status != null && !isSuccess(reply.status);
  return isRefused ? Boolean(idOf(reply)) : 'CUSTID' in reply || 'custId' in reply;
}

/** Reads the new customer from the response, and takes what it lacks from the sign-up. */
export function registeredAs(
  { resCountryId, accountType, details = {} }: Customer,
  { lead_countryres, lead_fname, lead_lname, lead_email, ...reply }: RegistrationResult,
): Registered {
  const custId = idOf(reply);
  const residence = lead_countryres || resCountryId || USA_ID;
  const firstName = lead_fname || details.firstName;
  const lastName = lead_lname || details.lastName;
  const emailId = lead_email || details.emailId;
  return {
    custId,
    login: reply.LOGIN ?? '',
    resCountryId: residence,
    values: {
      cust_id: custId,
      RESCOUNTRYID: residence,
      first_name: [firstName, lastName].filter(Boolean).join(' '),
      user_detail: { firstName, lastName, emailId },
      cust_type: accountType,
      DISBCURRENCY: getDisbCurrency(residence),
      email_Id: emailId,
      login_id: reply.loginIdNew,
    },
  };
}

export const UNFINISHED = 'Please log in to complete your registration.';

const EXPIRED = 'Your sign-up has expired. Please sign up again.';

const REGISTERED = 'Your registration is complete.';

/** The response to a registration was lost, but it had been accepted: the customer can log in. */
class AlreadyRegistered extends Error {}

/** Whether the service no longer accepts the sign-up's token. */
export const isSignUpEnded = (failure: unknown) =>
  failure instanceof RequestFailure && failure.error.isRefused === true;

/** Whether the form has changed since the registration was sent. */
export const isChanged = ({ sent }: SignUp, registration: object) =>
  sent !== JSON.stringify(registration);

/** The message for an accepted registration; says which entries count if the form has changed. */
export const registeredText = (signUp: SignUp, registration: object) =>
  isChanged(signUp, registration)
    ? `${REGISTERED} We kept the details you sent first. You can change them in your profile.`
    : REGISTERED;

/**
 * Registers the customer, even if they leave the page. The registration is sent only once: later
 * calls share its result, unless the service has refused it or the response was lost.
 */
export function register(
  makeAPICall: MakeAPICall,
  signUp: SignUp,
  registration: object,
): Promise<Registered> {
  const sent = signUp.registration ?? send(makeAPICall, signUp, registration);
  noteSignUp(signUp, { registration: sent });
  sent.catch(() => noteSignUp(signUp, { registration: undefined }));
  return sent;
}

async function send(makeAPICall: MakeAPICall, signUp: SignUp, registration: object) {
  if (signUp.isAnswerLost && (await isRegistered(makeAPICall, signUp))) {
    throw new AlreadyRegistered(registeredText(signUp, registration));
  }
  const { hasLogin } = signUp;
  noteSignUp(signUp, { sent: JSON.stringify(registration), hasLogin: true });
  // `makeAPICall` adds an id to the payload: send a copy, as `isChanged` compares `registration`.
  const request = saveDetails({ ...registration });
  const reply = await ask(withSignUpToken(signUp, makeAPICall), request, {
    outlivesPage: true,
  }).catch((failure: unknown) => {
    noteSignUp(signUp, isSignUpEnded(failure) ? { hasLogin } : { isAnswerLost: true });
    throw failure;
  });
  pushCustomEvent('personal_detail', 'signup_clicked');
  pushSignUpStep(4);
  if (!isAccepted(reply)) throw new Refusal(reply.message);
  return registeredAs(customerOf(signUp), reply);
}

/** The request that precedes a login tells whether a customer is registered. */
async function isRegistered(makeAPICall: MakeAPICall, { values }: SignUp): Promise<boolean> {
  const userId = values.user_detail?.emailId ?? '';
  const owner = { userId, instanceId: INSTANCE_ID_EUROPE };
  const request = preLoginService(encodeBase64(userId));
  const { customerLoginType } = await askAs(makeAPICall, owner, request, { outlivesPage: true });
  return ['EXISTINGUSER', 'NEWUSER'].includes(customerLoginType ?? '');
}

/**
 * Says why a registration didn't lead to a sign-in. If the sign-up can't go on, opens the login, or
 * the first form if the service doesn't have the password yet.
 */
export function explain(
  { visits }: MakeAPICall,
  context: Pick<AppContextValue, 'ShowToast'>,
  signUp: SignUp,
  failure: unknown,
): void {
  const startsOver = isSignUpEnded(failure) && lacksLogin(signUp);
  if (failure instanceof AlreadyRegistered) {
    context.ShowToast({ message: `${failure.message} Please log in.` });
  } else if (isSignUpEnded(failure)) {
    context.ShowToast(errorToast(startsOver ? EXPIRED : UNFINISHED));
  } else {
    showFailure(context, failure);
    return;
  }
  if (visits?.isAway) return;
  if (startsOver) openSignUpOf(kindOf(signUp));
  else openLogin();
}

/** Signs in a newly registered customer, whose session this device and this tab then hold. */
export async function signInRegistered(
  makeAPICall: MakeAPICall,
  context: AppContextValue,
  signUp: SignUp,
  { custId, login, resCountryId, values }: Registered,
): Promise<void> {
  const unsuccessful = new Refusal('Login Unsuccessful');
  const request = postLoginService(custId, login, resCountryId);
  const reply = await ask(withSignUpToken(signUp, makeAPICall), request).catch(
    (failure: unknown) => {
      throw failure instanceof RequestFailure ? unsuccessful : failure;
    },
  );
  if (!isSuccess(reply.status)) throw unsuccessful;

  const stored = {
    auth_token: '',
    ...signUp.values,
    ...values,
    ...riskFlag(reply.custRiskFlag),
    cust_cat_id: reply.custcatgid,
    signup_otp_verified: false,
  };
  signIn(context, stored, { password: signUp.password });
}
