import { openLogin } from '#/chrome/openRegistration';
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
import { noteSignUp, type SignUp } from './begunSignUp';
import { callFor } from './callFor';

interface RegistrationResult extends ApiResponse {
  /** The new customer's id, which the long sign-up calls `custId`. */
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

/** The customer in whose name a sign-up is, as the registration names them. */
export const customerOf = ({ values }: SignUp): Customer => ({
  custId: values.cust_id,
  sessionId: values.sessionId,
  details: values.user_detail,
  accountType: readAccountType(values.account_type),
  instId: values.INSTID,
  resCountryId: values.RESCOUNTRYID,
});

/** The residence of a customer of whom nobody has told one. */
const USA_ID = '77';

/** Who has been registered. */
export interface Registered {
  custId?: ServiceId;
  login: string;
  resCountryId: ServiceId;
  /** What the device store will hold of it. */
  values: Partial<StoredValues>;
}

const idOf = ({ CUSTID, custId }: RegistrationResult) => CUSTID ?? custId ?? undefined;

/** The answer to an accepted registration names the id, whatever it is; a refusal can name an empty one. */
function isAccepted(reply: RegistrationResult): boolean {
  const isRefused = reply.status != null && !isSuccess(reply.status);
  return isRefused ? Boolean(idOf(reply)) : 'CUSTID' in reply || 'custId' in reply;
}

/** What the service says of somebody whom it has registered. */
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

const REGISTERED = 'Your registration is complete.';

/** The answer to a registration was lost, but it had been accepted: the customer can log in. */
class AlreadyRegistered extends Error {}

/** The service knows the token of the sign-up no longer. */
class SignUpEnded extends Error {}

/** Whether a form that registers says something else by now than what was sent. */
export const isChanged = ({ sent }: SignUp, registration: object) =>
  sent !== JSON.stringify(registration);

/** Says that a registration was accepted, and what holds when the form was changed after it. */
export const registeredText = (signUp: SignUp, registration: object) =>
  isChanged(signUp, registration)
    ? `${REGISTERED} What you sent first counts. You can change it in your profile.`
    : REGISTERED;

/**
 * Registers whoever has begun to sign up, also when the page is left by then. It goes out once: whoever asks
 * again gets the same answer, unless the service has refused it or it has not arrived.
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
  noteSignUp(signUp, { sent: JSON.stringify(registration), hasLogin: true });
  // What is sent gets an id of its own.
  const request = saveDetails({ ...registration });
  const reply = await ask(callFor(signUp, makeAPICall), request, { runsToEnd: true }).catch(
    (failure: unknown) => {
      if (failure instanceof RequestFailure && failure.error.isRefused) throw new SignUpEnded();
      noteSignUp(signUp, { isAnswerLost: true });
      throw failure;
    },
  );
  pushCustomEvent('personal_detail', 'signup_clicked');
  pushSignUpStep(4);
  if (!isAccepted(reply)) throw new Refusal(reply.message);
  return registeredAs(customerOf(signUp), reply);
}

/** The service tells it to whoever is about to log in. */
async function isRegistered(makeAPICall: MakeAPICall, { values }: SignUp): Promise<boolean> {
  const userId = values.user_detail?.emailId ?? '';
  const owner = { userId, instanceId: INSTANCE_ID_EUROPE };
  const request = preLoginService(encodeBase64(userId));
  const { customerLoginType } = await askAs(makeAPICall, owner, request, { runsToEnd: true });
  return ['EXISTINGUSER', 'NEWUSER'].includes(customerLoginType ?? '');
}

/** Tells why a registration has led to no sign-in. Where the sign-up cannot go on, the login does. */
export function explain(
  { visits }: MakeAPICall,
  context: Pick<AppContextValue, 'ShowToast'>,
  failure: unknown,
): void {
  if (failure instanceof AlreadyRegistered) {
    context.ShowToast({ message: `${failure.message} Please log in.` });
  } else if (failure instanceof SignUpEnded) {
    context.ShowToast(errorToast(UNFINISHED));
  } else {
    showFailure(context, failure);
    return;
  }
  if (!visits?.isAway) openLogin();
}

/** Signs in whoever has been registered: from here on the device, and this tab, hold the customer's session. */
export async function signInRegistered(
  makeAPICall: MakeAPICall,
  context: AppContextValue,
  signUp: SignUp,
  { custId, login, resCountryId, values }: Registered,
): Promise<void> {
  const unsuccessful = new Refusal('Login Unsuccessful');
  const request = postLoginService(custId, login, resCountryId);
  const reply = await ask(callFor(signUp, makeAPICall), request).catch((failure: unknown) => {
    throw failure instanceof RequestFailure ? unsuccessful : failure;
  });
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
