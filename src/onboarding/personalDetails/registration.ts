import type { Customer } from '#/core/customer';
import { ask, RequestFailure } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { channel, getDisbCurrency } from '#/core/serviceIds';
import { removeStoredValues, storeValues, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, post, type ApiResponse, type MakeAPICall } from '#/core/transport/request';
import { postLoginService } from '#/login/loginRequests';
import { riskFlag } from '#/login/postLogin';
import { formatDate } from '#/ui/dateFormat';
import type { PersonalEntries } from './personalForm';

export interface RegistrationResult extends ApiResponse {
  /** Only the answer to an accepted registration has it. */
  CUSTID?: ServiceId;
  LOGIN?: string;
  loginIdNew?: string;
  lead_countryres?: ServiceId;
  lead_fname?: string;
  lead_lname?: string;
  lead_email?: string;
}

/** Registers a customer. The service answers a repeated registration as it did the first. */
export const saveDetails = <Answer extends ApiResponse = RegistrationResult>(payload: object) =>
  post<Answer>('/signup/registerAboutDetails', payload, serviceNames.SAVE_DETAILS);

/** The registration of whoever has begun to sign up; the form is complete by then, with both consents. */
export function registrationOf(
  { custId, instId, resCountryId, sessionId, details = {} }: Customer,
  form: PersonalEntries,
  pword: string,
) {
  const { firstName, lastName, phoneCode } = details;
  const [dd, mm, yyyy] = formatDate(form.dob, 'DD-MM-YYYY').split('-');
  const email = encodeBase64(details.emailId?.toUpperCase());
  const mobile = encodeBase64(details.mobileNumber);
  const gender = form.gender.charAt(0);
  return {
    custId,
    instanceId: instId,
    countryRes: resCountryId,
    cid: email,
    sinNumber: '',
    fname: firstName,
    lname: lastName,
    dd,
    mm,
    yyyy,
    address1: form.addressLineOne,
    address2: form.addressLineTwo ?? null,
    city: form.city,
    zipcode: form.zipcode,
    goToStep: 'goToStep3',
    agreeTerms: 'on',
    promocode: '',
    secNumber: '',
    phonecitycode: phoneCode,
    phoneno: '',
    mobileCCode: phoneCode,
    mobile,
    rssn: '',
    rsin: '',
    nriAccReqFlag: false,
    nrievent: '',
    siteCode3: '',
    utmSource: '',
    utmMedium: '',
    utmCampaign: '',
    utmAdgroup: '',
    utmTerm: '',
    utmContent: '',
    inputField: '',
    submitValue: 'Submit',
    nationality: form.nationality,
    hquestion: '',
    hansw: '',
    cpnCode12: null,
    password: pword,
    password2: pword,
    clientIp: null,
    sessionId,
    gender,
    dataShare: 'Y',
    channel,
    saltdId: '',
    ivId: '',
    leadCustomerBeanDto: {
      address1: null,
      address2: null,
      agree: null,
      callCflag: details.callbackChecked === 'yes' ? 'Y' : 'N',
      checkbox: 'on',
      city: null,
      countryres: resCountryId,
      custId,
      email,
      fname: firstName,
      gender,
      lname: lastName,
      // The service knows it with the blank.
      'mname ': null,
      site: 'login',
      mobileCCode: phoneCode,
      mobile,
      mktFlg: ['Y', 'yes'].includes(details.marketingUpdate ?? '') ? 'Y' : 'N',
    },
    occupationListDTO: {
      annualIncome: form.annualIncome,
      anualIncomeId: form.incomeID,
      occupation: form.occupation,
      occupationid: form.occupId ?? '',
      paramName1: form.paramName1,
      paramName2: form.paramName2,
      paramName3: form.paramName3,
      paramName4: form.paramName4,
      paramName5: form.paramName5,
      numberOfParam: form.questions?.count,
    },
  };
}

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
  ]);
  storeValues({
    cust_id: reply.CUSTID,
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
