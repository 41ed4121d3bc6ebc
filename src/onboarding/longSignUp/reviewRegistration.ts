/*
 * Builds the flat registration record of the long sign-up, and words the reason why a new customer
 * can't send money yet. The two functions share no state and don't call each other: one takes the
 * customer, device and entries before registration, the other an express feature reply. Both are
 * pure, so the caller has to load the stored values beforehand and store or show the results.
 */
import { Platform } from 'react-native';
import type { Customer } from '#/core/customer';
import { filterUtmCodes, type QueryRecord } from '#/core/pageQuery';
import type { DeviceInfo } from '#/core/platform/deviceInfo';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import type { ExpressFeatureReply } from '#/login/loginRequests';
import type { RegistrationResult } from '#/onboarding/personalDetails/registration';
import type { PartnerDetails } from '#/onboarding/partnerDetails';
import { formatDate } from '#/ui/dateFormat';
import type { LongSignUp } from './longSignUp';

/** The accepted registration has the customer's id under another name than that of the short sign-up. */
export interface ReviewResult extends Omit<RegistrationResult, 'CUSTID'> {
  /**
   * Takes its type from CUSTID, so the two names can't drift apart in type.
   */
  custId?: RegistrationResult['CUSTID'];
}

/**
 * Campaign and partner may be missing, as a customer need not come through either. Both entry
 * steps are mandatory.
 */
interface Reviewed extends Required<LongSignUp> {
  customer: Customer;
  device: DeviceInfo;
  campaign?: QueryRecord;
  partner?: PartnerDetails;
}

/**
 * Returns a record with an empty text for each name, so blank('dd', 'mm') is { dd: '', mm: '' }. A
 * name that is also set further down in the payload would take the later value.
 */
const blank = (...names: string[]) => Object.fromEntries(names.map((name) => [name, '']));
const yesNo = (isYes: boolean) => (isYes ? 'Y' : 'N');

/** The registration in the form of the long sign-up. */
export function reviewRegistrationOf({
  customer,
  device,
  campaign,
  partner,
  personalDetails,
  personalAddress,
}: Reviewed) {
  // Falls back to an empty object, so a customer without details yields undefined names instead of
  // an exception.
  const { details = {}, sessionId } = customer;
  // custOwnFlag is 'N' for a custRiskRateVal of 1 and 'Y' otherwise, also when the question was
  // not answered.
  const { ssn, custRiskRateVal, gender } = personalDetails;
  const email = encodeBase64(details.emailId?.toUpperCase());
  const birthDate = formatDate(personalDetails.dob, 'DD/MM/YYYY');
  // Depends on the format in the line above. For 5 March 1990 the text '05/03/1990' splits into
  // '05', '03' and '1990', with the leading zeros kept. The whole text is also sent as txtdob.
  const [dd, mm, yyyy] = birthDate.split('/');
  // Any value other than 'yes', including a missing one, counts as no. The result fills both
  // mktflag and marktMailFlg.
  const wantsNews = yesNo(details.marketingUpdate === 'yes');
  // The codes are read below without a check, so the filter has to return an object even when
  // there is no campaign.
  const codes = filterUtmCodes(campaign);
  return {
    ...blank('nriFlag', 'cusType', 'pageMode', 'authToken'),
    instanceId: String(customer.instId),
    clientIP: 'null',
    perUPFlag: '',
    cid: email,
    site: '',
    submitValue: 'Submit',
    countryRes: String(customer.resCountryId),
    mobileCcode: '1',
    fname: details.firstName,
    mname: '',
    lname: details.lastName,
    mobile: encodeBase64(details.mobileNumber),
    email,
    custId: customer.custId,
    secnumber: ssn,
    custOwnFlag: yesNo(custRiskRateVal !== 1),
    sinNumber: '',
    nriAccReqFlag: String(!partner?.nriaccnum),
    address1: personalAddress.addressLineOne,
    address2: personalAddress.addressLineTwo,
    city: personalAddress.city,
    state: personalAddress.state,
    zipCode: personalAddress.zipcode,
    ...blank('promoCode', 'declareTerms'),
    phoneCcode: '1',
    ...blank('phoneCityCode', 'phoneno', 'valueDate', 'about', 'inputField'),
    ...blank('hquestion', 'hansw', 'simpleCaptcha', 'imgans', 'aincome', 'qualification'),
    ...blank('perOfStay', 'occupation', 'accountStatus', 'pmail', 'login', 'passwordJumio'),
    nationality: '',
    mktflag: wantsNews,
    ...blank('legalstatus', 'doingbusiness', 'authaddress1', 'authaddress2', 'authcity'),
    ...blank('authstatus', 'authZipCode', 'workphoneno', 'getPath', 'lnStatusForZeroLimit'),
    sessionId,
    perToStay: '',
    rssn: ssn,
    rsin: '',
    dd,
    mm,
    yyyy,
    gender: gender.charAt(0),
    agreeTerms: 'on',
    ...blank('goToStep', 'fullname', 'tineinno', 'authdob', 'beneficialOwners'),
    ...blank('ribProcessFlag', 'ribsrno'),
    sitecode: Platform.select({
      web: 'USweb-login_ruveru2020',
      android: 'RUVERU2020_WAP_ANDROID',
      default: 'RUVERU2020_WAP_IOS',
    }),
    utmSource: codes.utm_source,
    utmMedium: codes.utm_medium,
    utmTerm: codes.utm_term,
    utmContent: codes.utm_content,
    utmCampaign: codes.utm_campaign,
    utmAdGroup: codes.utm_adgroup,
    txtdob: birthDate,
    userType: customer.accountType,
    marktMailFlg: wantsNews,
    nriEvent: 'yes',
    nriAccNum: partner?.nriaccnum ?? 'null',
    ...blank('remoteAddr', 'cpncode12'),
    deviceIdm: device.deviceId,
    deviceModel: device.deviceModel,
    osType: Platform.OS === 'web' ? '' : device.osType,
    osVersion: device.osVersion,
    appVersion: device.appVersion,
  };
}

const reupload =
  'Since the documents uploaded by you were unclear, we request you to re-upload the same to do your transaction';
const notOffered =
  'We were unable to validate your registration details for Tarvelo and are unable to offer you our services. Regret the inconvenience';
const changedEmail = 'Since your Email ID is Updated, You can not do transaction before 24 hours.';
const beingVerified =
  'Your documents are under verification and you will be able to transact shortly. In the interim you can explore the website.';
const profileBeingVerified =
  'Your profile is under verification process. In the interim you can explore the website.';
const documentsMissing =
  'Please upload the required documents to proceed further and transact on Tarvelo.';

/** Why a new customer cannot send money yet; the empty text when nothing is in the way. */
export function transactionNotice({
  validateExpress,
  coolingPeriodValue,
  categoryCode,
  updatedLnCount,
  tvoCuttyPeBusi,
}: ExpressFeatureReply): string {
  // Ignores case, so 'Failure' and 'FAILURE' both count. A missing status is not a failure.
  const hasFailed = (status?: string) => status?.toLowerCase() === 'failure';
  // Compares with the text '1', so a count of 1 as a number does not count as cooling here.
  const isCooling = coolingPeriodValue?.COUNT === '1';
  // Everything below runs only for a failed check or a cooling period. Without either, a category
  // on hold gives no notice.
  if (!hasFailed(validateExpress?.LNSTATUS) && !isCooling) return '';
  // Comes before the cooling period, so a customer on hold with the count '1' is told about the
  // documents and not about the email.
  if (categoryCode?.CUSTCATGCODE === 'VERIFICATIONONHOLD') {
    // Two uploads still ask for another one, and three end in the refusal. A missing count is
    // taken as 0.
    return Number(updatedLnCount?.UPDATELNKYCDOCCOUNT ?? 0) < 3 ? reupload : notOffered;
  }
  // Converts the count, so after a failed check the number 1 also leads to this notice, although
  // it would not have passed the first condition alone.
  if (Number(coolingPeriodValue?.COUNT) === 1) return changedEmail;
  if (updatedLnCount?.UPDATELNKYCFLAG === 'Y') return beingVerified;
  const isBusiness = tvoCuttyPeBusi?.TVOCUSTTYPE === 'BUSINESS';
  // The business notice needs both the type and a failed status of its own. Everyone else who gets
  // this far is asked for documents.
  return isBusiness && hasFailed(tvoCuttyPeBusi.LNSTATUS) ? profileBeingVerified : documentsMissing;
}
