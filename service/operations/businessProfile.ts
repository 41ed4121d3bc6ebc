/*
 * Shows a business customer's profile and saves the parts that may change: both addresses and the
 * choice about news. Reading and saving share detailsOf, so a save can compare the fields that
 * must stay the same with exactly what a read would return. Nothing is stored until those fields,
 * the token and the existence of a business have been checked.
 */
import { countries } from '../bank/catalogues';
import type { Customer } from '../bank/customer';
import { showDay } from '../bank/showTime';
import { all, encoded, filled, id, is, orNull, text, type Fields } from '../fields';
import { instance } from '../knownIds';
import { signedIn } from '../operation';
import { Refusal } from '../refusal';
import { setting } from '../setting';

/**
 * The fields of keptFields aren't described here; saveBusinessProfile compares them with the
 * stored values instead. The person's state travels as authstatus in this request, but as
 * authstateus in the response.
 */
const savedBusiness: Fields = {
  ...all(is('null'), 'nriFlag', 'clientIP'),
  cusType: is('BUSINESS'),
  pageMode: is('EDIT'),
  authToken: filled,
  instanceId: instance,
  perUPFlag: is('N'),
  submitValue: is('Submit'),
  ...all(encoded, 'cid', 'email', 'login'),
  secnumber: encoded,
  phoneno: text,
  ...all(id, 'countryRes', 'custId'),
  ...all(filled, 'address1', 'city', 'state', 'zipCode'),
  ...all(filled, 'authaddress1', 'authcity', 'authstatus', 'authZipCode'),
  address2: text,
  authaddress2: orNull(text),
  mktflag: is('Y', 'N'),
  ...all(is(''), 'OCCUPATIONFLAG', 'site', 'mname', 'sinNumber', 'nriAccReqFlag', 'promoCode'),
  ...all(is(''), 'declareTerms', 'about', 'inputField', 'password', 'hquestion', 'hansw'),
  ...all(is(''), 'simpleCaptcha', 'imgans', 'aincome', 'qualification', 'perOfStay'),
  ...all(is(''), 'occupation', 'accountStatus', 'pmail', 'passwordJumio', 'getPath'),
  ...all(is(''), 'lnStatusForZeroLimit', 'sessionId', 'perToStay'),
};

/** Fields that the app must send back unchanged: their names in its request and in the response. */
const keptFields = {
  doingbusiness: 'doingbusiness',
  fname: 'fname',
  legalstatus: 'legalstatus',
  lname: 'lname',
  mobile: 'mobileNumber',
  mobileCcode: 'mobileccode',
  nationality: 'nationality',
  phoneCcode: 'phoneccode',
  phoneCityCode: 'phoneCityCode',
  valueDate: 'valueDate',
  workphoneno: 'workphoneno',
};

/**
 * The customer comes from the bearer token, not from LOGIN. Without a business, the details taken
 * from it are undefined.
 */
export const getBusinessProfile = signedIn(
  { submitValue: is(''), LOGIN: encoded, RESCOUNTRYID: id },
  (_payload, { customer }) => ({ status: 'success', ...detailsOf(customer) }),
);

export const saveBusinessProfile = signedIn(savedBusiness, (payload, { customer }) => {
  // Built afresh from the stored customer, and typed loosely so that fields can be looked up by
  // name.
  const details: Record<string, unknown> = detailsOf(customer);
  for (const [name, origin] of Object.entries(keptFields)) {
    // The comparison is strict, so type and spelling count: phoneCcode must be the text "352", and
    // mobile must equal what the response calls mobileNumber.
    if (payload.fields[name] === details[origin]) continue;
    throw new Refusal(
      400,
      `The request has a wrong ${name}: it must be ${origin} as it was given.`,
    );
  }
  // A wrong token or a customer without a business gets a normal answer with the status "fail",
  // while a changed field above is refused with 400.
  const isRight = payload.text('authToken') === setting('EXPO_PUBLIC_PROFILE_TOKEN');
  if (!isRight || !customer.business) return { status: 'fail' };
  // Replaces the whole address, so each of its parts has to be set here; one left out would be
  // lost.
  customer.business.address = {
    line1: payload.text('address1'),
    line2: String(payload.fields.address2),
    zip: payload.text('zipCode'),
    state: payload.text('state'),
    city: payload.text('city'),
  };
  // A second line sent as null is stored as an empty string, which detailsOf turns back into null.
  // An app that returns what it was given therefore changes nothing.
  customer.business.personAddress = {
    line1: payload.text('authaddress1'),
    line2: String(payload.fields.authaddress2 ?? ''),
    zip: payload.text('authZipCode'),
    state: payload.text('authstatus'),
    city: payload.text('authcity'),
  };
  customer.profile.wantsNews = payload.text('mktflag') === 'Y';
  return { status: 'success' };
});

/**
 * Flattens the customer, the profile and the business into the response's names. In secnumber,
 * each character with at least four more after it becomes an asterisk, so nine digits show as five
 * asterisks and the last four digits. Renaming a property here can break saving, because
 * keptFields refers to these names.
 */
function detailsOf({ business, profile, ...customer }: Customer) {
  return {
    BusinessName: business?.name,
    doingbusiness: business?.tradeName,
    legalstatus: business?.legalStatus,
    Dateofincorporation: business?.incorporated,
    tineinno: business?.taxNumber,
    // The business's phone may be in another country than its owner.
    phoneccode: '352',
    workphoneno: business?.workPhone,
    BENEFIOWNERSFLAG: business?.hasLargeOwner ? 'Y' : 'N',
    address1: business?.address.line1,
    address2: business?.address.line2,
    zipcode: business?.address.zip,
    state: business?.address.state,
    city: business?.address.city,
    Citizenship: countries.find(({ id }) => id === profile.citizenshipId)?.name,
    fname: customer.firstName,
    lname: customer.lastName,
    authdob: profile.birthDate,
    mobileccode: customer.phoneCode,
    mobileNumber: customer.mobile,
    secnumber: business?.socialSecurityNumber.replace(/.(?=.{4})/g, '*'),
    secno: business?.socialSecurityNumber,
    email: profile.email,
    authaddress1: business?.personAddress.line1,
    // A line that was never filled in is sent as null.
    authaddress2: business?.personAddress.line2 || null,
    authzipcode: business?.personAddress.zip,
    authstateus: business?.personAddress.state,
    authcity: business?.personAddress.city,
    mktflag: profile.wantsNews ? 'Y' : 'N',
    phoneCityCode: '26',
    phoneno: '',
    valueDate: showDay(new Date(profile.birthDate)),
    nationality: profile.citizenshipId,
  };
}
