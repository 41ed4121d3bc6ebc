/*
 * Flattens the customer, the device, the campaign, the partner and the reviewed entries into the
 * one flat record that registration sends. It only computes: the caller loads the stored values
 * and the device data first. Many fields have no source in this sign-up and are sent as empty
 * text, and several values are sent twice under different names, such as the email, the birth date
 * and the security number.
 */
import { Platform } from 'react-native';
import type { Customer } from '#/core/customer';
import type { QueryRecord } from '#/core/pageQuery';
import type { DeviceInfo } from '#/core/platform/deviceInfo';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { campaignOf } from '#/onboarding/campaign';
import type { PartnerDetails } from '#/onboarding/partnerDetails';
import { formatDate } from '#/ui/dateFormat';
import type { LongSignUp } from './longSignUp';

/**
 * Required makes both steps mandatory, but fields inside them, such as ssn, can still be
 * undefined.
 */
interface Reviewed extends Required<LongSignUp> {
  customer: Customer;
  device: DeviceInfo;
  campaign?: QueryRecord;
  partner?: PartnerDetails;
}

/**
 * blank('rsin', 'site') gives { rsin: '', site: '' }, to be spread into the payload.
 */
const blank = (...names: string[]) => Object.fromEntries(names.map((name) => [name, '']));
const yesNo = (isYes: boolean) => (isYes ? 'Y' : 'N');

/** Builds the registration payload of the long sign-up. */
export function longRegistrationOf({
  customer,
  device,
  campaign,
  partner,
  personalDetails,
  personalAddress,
}: Reviewed) {
  // The default keeps the reads below from throwing when the customer has no details yet; the
  // names are then undefined.
  const { details = {}, sessionId } = customer;
  // A custRiskRateVal of 1 makes custOwnFlag 'N'; another value, or none, makes it 'Y'. Of the
  // gender just the first letter is sent, so 'Male' becomes 'M'.
  const { ssn, custRiskRateVal, gender } = personalDetails;
  const email = encodeBase64(details.emailId?.toUpperCase());
  const birthDate = formatDate(personalDetails.dob, 'DD/MM/YYYY');
  // The split relies on the slashes and the order in the format above: 5 March 1990 is
  // '05/03/1990', which gives dd '05', mm '03' and yyyy '1990'.
  const [dd, mm, yyyy] = birthDate.split('/');
  const wantsNews = yesNo(details.marketingUpdate === 'yes');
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
    address2: personalAddress.addressLineTwo ?? null,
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
    ...campaignOf(campaign, 'utmAdGroup'),
    txtdob: birthDate,
    userType: customer.accountType,
    marktMailFlg: wantsNews,
    nriEvent: 'yes',
    nriAccNum: partner?.nriaccnum || 'null',
    ...blank('remoteAddr', 'cpncode12'),
    deviceIdm: device.deviceId,
    deviceModel: device.deviceModel,
    osType: Platform.OS === 'web' ? '' : device.osType,
    osVersion: device.osVersion,
    appVersion: device.appVersion,
  };
}
