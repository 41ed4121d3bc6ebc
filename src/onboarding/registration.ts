import type { Customer } from '#/core/customer';
import { ask, RequestFailure } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { getDisbCurrency } from '#/core/serviceIds';
import { removeStoredValues, storeValues, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { serviceNames } from '#/core/tables/serviceNames';
import { isSuccess, post, type ApiResponse, type MakeAPICall } from '#/core/transport/request';
import { postLoginService } from '#/login/loginRequests';
import { riskFlag } from '#/login/postLogin';

interface RegistrationResult extends ApiResponse {
  /** Only the answer to an accepted registration has the id; that of the long sign-up calls it `custId`. */
  CUSTID?: ServiceId;
  custId?: ServiceId;
  LOGIN?: string;
  loginIdNew?: string;
  lead_countryres?: ServiceId;
  lead_fname?: string;
  lead_lname?: string;
  lead_email?: string;
}

/** Registers a customer. The service answers a repeated registration as it did the first. */
export const saveDetails = (payload: object) =>
  post<RegistrationResult>('/signup/registerAboutDetails', payload, serviceNames.SAVE_DETAILS);

/** The residence of a customer of whom nobody has told one. */
const USA_ID = '77';

/** Who has been registered, as the next step of the sign-in names them. */
export interface Registered {
  custId?: ServiceId;
  login: string;
  resCountryId: ServiceId;
}

/** Keeps on the device that the customer is registered, and from now on signed in. */
export function keepRegistration(
  { instId, resCountryId, accountType }: Customer,
  { lead_countryres, lead_fname, lead_lname, lead_email, ...reply }: RegistrationResult,
): Registered {
  const residence = lead_countryres || resCountryId || USA_ID;
  void removeStoredValues([
    StorageKey.USER_DETAIL,
    StorageKey.PWORD,
    StorageKey.UTM_ARRAY,
    StorageKey.SSO_REG_DATA,
    // An MPIN or a biometric login of this device is an earlier customer's.
    StorageKey.CHECK_MPIN,
    StorageKey.MPIN_EXIST,
    StorageKey.PREF_MPIN_CHECK,
    StorageKey.TOUCH_ID_FLAG,
  ]);
  storeValues({
    cust_id: reply.CUSTID,
    accounts_of: reply.CUSTID,
    RESCOUNTRYID: residence,
    user_detail: { firstName: lead_fname, lastName: lead_lname, emailId: lead_email },
    signup_otp_verified: false,
    signin_otp_verified: true,
    INSTID: instId,
    // Transfers name both, which otherwise a login leaves.
    cust_type: accountType,
    DISBCURRENCY: getDisbCurrency(residence),
    email_Id: lead_email,
    login_id: reply.loginIdNew,
  });
  return { custId: reply.CUSTID, login: reply.LOGIN ?? '', resCountryId: residence };
}

/** Completes the sign-in of whoever has just been registered. */
export async function signInRegistered(
  makeAPICall: MakeAPICall,
  { custId, login, resCountryId }: Registered,
): Promise<void> {
  const unsuccessful = new Refusal('Login Unsuccessful');
  const request = postLoginService(custId, login, resCountryId);
  const reply = await ask(makeAPICall, request).catch((failure: unknown) => {
    throw failure instanceof RequestFailure ? unsuccessful : failure;
  });
  if (!isSuccess(reply.status)) throw unsuccessful;
  storeValues({ ...riskFlag(reply.custRiskFlag), cust_cat_id: reply.custcatgid });
}
