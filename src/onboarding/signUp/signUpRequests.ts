import { Platform } from 'react-native';
import type { QueryRecord } from '#/core/pageQuery';
import type { ServiceId } from '#/core/store/deviceStore';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, post, postAs, postOpenly, type ApiResponse } from '#/core/transport/request';
import type { UserDetail } from '#/login/signUpDetails';
import { campaignOf } from '#/onboarding/campaign';
import type { PartnerDetails } from '#/onboarding/partnerDetails';
import type { NewSignUp } from './signUpChain';

const siteCode = Platform.OS === 'web' ? 'login_2020' : null;

const flagOf = (answer: 'yes' | 'no') => (answer === 'yes' ? 'Y' : 'N');

/** Some operations expect the email address in capitals, others as it was typed. */
const inCapitals = ({ emailId }: UserDetail) => encodeBase64(emailId.toUpperCase());

interface CountryListAnswer extends ApiResponse {
  result?: { COUNTRYCODE?: string }[];
}

/** Requests the countries whose residents can sign up. */
export const getCountryList = () =>
  postOpenly<CountryListAnswer>(
    '/commons/getCountryList',
    { instanceId: INSTANCE_ID_EUROPE },
    serviceNames.COUNTRY_LIST,
  );

interface PartnerAnswer extends ApiResponse, PartnerDetails {
  findForward?: string;
  fname?: string;
  lname?: string;
  mobile?: string;
  email?: string;
}

/** Requests what a partner knows about the customer who came by its link. */
export const getSSORegistrationDetails = (leadId: string) =>
  postAs<PartnerAnswer>(
    encodeBase64(leadId),
    '/commons/ActSsoRegistationService',
    { leadId },
    serviceNames.SSO_REGISTRATION,
  );

/** Asks whether a sign-up needs a one-time password. */
export const otpStatus = ({ emailId, resCountryId }: UserDetail) =>
  postAs<ApiResponse & { OTPENABLEFLAG?: string }>(
    encodeBase64(emailId),
    '/commons/CheckOtpEnable',
    { countryId: resCountryId, functionality: 'Registration' },
    serviceNames.OTP_STATUS,
  );

/** The fields that differ between the first code of a sign-up and later ones. */
const codeKinds = {
  first: { instanceId: INSTANCE_ID_EUROPE, regFlag: 'genRegi' },
  later: { instanceId: String(INSTANCE_ID_EUROPE), regFlag: 'Registration' },
};

interface CodeWish {
  sessionId?: string;
  kind: keyof typeof codeKinds;
  /** False if the customer signs up although the service already knows the email address. */
  freshFlag: boolean;
}

/** Has the service send a one-time password to the new customer. */
export const signupOtp = (details: UserDetail, { sessionId, kind, freshFlag }: CodeWish) =>
  postAs<ApiResponse & { tokenId?: string }>(
    inCapitals(details),
    '/signup/OtpSendWithEncryptToOthers',
    {
      sessionId,
      mobileNo: encodeBase64(details.mobileNumber),
      custname: details.firstName,
      email: inCapitals(details),
      country: String(details.resCountryId),
      userId: inCapitals(details),
      ...codeKinds[kind],
      freshFlag,
    },
    serviceNames.SIGNUP_OTP,
  );

interface ContactAnswer extends ApiResponse {
  custIdNew?: ServiceId;
  RESCOUNTRYCODE?: string;
  leadNumber?: ServiceId;
}

/** Tells the service who is signing up. */
export const signup = (details: UserDetail, utmCodes?: QueryRecord) =>
  post<ContactAnswer>(
    '/moneytransfer/saveContactDetails',
    {
      goStep: 'amtSignUp',
      instanceId: INSTANCE_ID_EUROPE,
      siteCode,
      channelId: '',
      ...campaignOf(utmCodes, 'utmAdGroup'),
      leadCustomerBeanDto: {
        custId: null,
        countryres: details.resCountryId,
        fname: details.firstName,
        mname: '',
        lname: details.lastName,
        gender: '',
        mm: '',
        dd: '',
        yyyy: '',
        mobileCCode: details.phoneCode,
        mobile: details.mobileNumber,
        phoneccode: details.phoneCode,
        phonecitycode: details.phoneCode,
        phoneno: '',
        email: inCapitals(details),
        address1: null,
        address2: null,
        city: null,
        zipcode: null,
        site: 'euro-web-login',
        checkbox: 'on',
        mktFlg: flagOf(details.marketingUpdate),
        nriLead: flagOf(details.callbackChecked),
      },
    },
    serviceNames.SIGNUP,
  );

export const signupVerifyOTP = ({ emailId }: UserDetail, otp: string, sessionId?: string) =>
  post(
    '/signup/verifyOTPOthers',
    {
      sessionId,
      otp: encodeBase64(otp),
      userId: encodeBase64(emailId),
      regFlag: 'Registration',
    },
    serviceNames.SIGNUP_OTP_VERIFY,
  );

interface LeadFields {
  CUSTIDNEW?: ServiceId | null;
  isEmailExist?: unknown;
}

export interface LeadAnswer extends ApiResponse, LeadFields {
  result?: LeadFields | null;
}

/** Saves a new customer who has verified the email address and the mobile number. */
export const saveLeadDetails = (details: UserDetail, isBusiness: boolean, utmCodes?: QueryRecord) =>
  post<LeadAnswer>(
    '/signup/saveLeadCustomer',
    {
      mobileNo: encodeBase64(details.mobileNumber),
      email: inCapitals(details),
      ...campaignOf(utmCodes, 'utmAdgroup'),
      siteCode,
      fName: details.firstName,
      lName: details.lastName,
      termVal: 'yes',
      userType: isBusiness ? 'BUSINESS' : 'INDIVIDUAL',
      tvoCustId: null,
      resCountryId: details.resCountryId,
      mktMailFlag: flagOf(details.marketingUpdate),
      mobileCcNo: details.phoneCode,
      phoneNo: '',
      phoneCcCode: details.phoneCode,
      phoneCityCode: details.phoneCode,
    },
    serviceNames.SAVE_LEAD_CUSTOMER,
  );

/** Whether the new customer was saved. The service reports it in one of two ways. */
export function isLeadSaved({ status, result, ...answer }: LeadAnswer): boolean {
  const isNew = [answer, result].some((fields) => fields?.isEmailExist === null);
  return isSuccess(status) || (isNew && (answer.CUSTIDNEW ?? result?.CUSTIDNEW) != null);
}

/** Saves a new customer's first password, encoded by `wrapPassword`. */
export const saveCustomerTemporary = (
  { visitor, values }: NewSignUp,
  password: string,
  utmCodes?: QueryRecord,
) =>
  post(
    '/signup/saveLeadCustomerTmp',
    {
      mobile: encodeBase64(visitor.mobileNumber),
      email: encodeBase64(visitor.emailId),
      mobileCCode: visitor.phoneCode,
      siteCode,
      fName: visitor.firstName,
      lName: visitor.lastName,
      ...campaignOf(utmCodes, 'utmAdGroup'),
      userType: 'INDIVIDUAL',
      password,
      password2: password,
      sessionId: values.sessionId,
      instanceId: values.INSTID,
      custId: values.cust_id,
      mktMailFlag: flagOf(visitor.marketingUpdate),
      resCountryId: values.RESCOUNTRYID,
      socialFlag: 'Y',
      smsFlag: 'Y',
      callFlag: 'Y',
      emailFlag: 'Y',
    },
    serviceNames.GET_CURRENT_ADDRESS,
  );
