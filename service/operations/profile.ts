/*
 * Shows and saves a customer's profile, and handles the change of mobile number that has to come
 * before saving a new one. EditMobileSendOTP stores the number as newMobile,
 * EditMobileNumberVerifyOTP marks it as proved, and saveProfile then makes it the current number
 * and clears newMobile. Reading and saving go through byAccountType, which hands businesses to the
 * operations from businessProfile and other customers to the ones here.
 */
import type { Bank } from '../bank/bank';
import type { Customer } from '../bank/customer';
import { showDay } from '../bank/showTime';
import {
  all,
  checkFields,
  encoded,
  encodedCapitals,
  filled,
  id,
  is,
  like,
  orNull,
  record,
  text,
  yesOrNo,
  type Fields,
  type Form,
} from '../fields';
import { instance, residence } from '../knownIds';
import { bearerToken, signedIn, type Operation, type Operations } from '../operation';
import { decodeText, type Payload } from '../payload';
import { setting } from '../setting';
import { getBusinessProfile, saveBusinessProfile } from './businessProfile';

const success = { status: 'success' };
const fail = (message: string) => ({ status: 'fail', message });

/**
 * One to three digits without a plus sign. The rule also serves for phoneCityCode, where landline
 * has '69'.
 */
const diallingCode = like(/^\d{1,3}$/, '49');
/**
 * The part that both requests for a new mobile number have in common.
 */
const newMobile: Fields = { sessionId: filled, regFlag: is('UpdMobileNo'), custId: id };

/** The same for all customers, and can't be changed here. */
const landline = { areaCode: '69', number: '5550123' };
const landlineNumber: Form = {
  is: 'the encoded number of the landline',
  // The order matters: decodeText gets the value only after encoded has accepted it. Any number
  // other than the fixed landline fails, so a request can't change it.
  holds: (value) => encoded.holds(value) && decodeText(String(value)) === landline.number,
};

/**
 * occupation occurs twice: empty at the top level, and with its value inside occupationListDTO,
 * which is the one saveOccupation reads. The email is expected in encoded capitals, matching the
 * upper case that profileOf sends. city and address2 use the looser text rule, so saveProfile
 * reads them differently from the required fields.
 */
const savedProfile: Fields = {
  ...all(filled, 'fName', 'lName', 'address1', 'zipCode'),
  // Some older profiles have no city.
  ...all(text, 'address2', 'city'),
  nationality: orNull(id),
  OCCUPATIONFLAG: is('EDIT', ''),
  pageMode: is('EDIT'),
  authToken: filled,
  instanceId: instance,
  perUpFlag: is('N'),
  submitValue: is('Submit'),
  ...all(encoded, 'cid', 'login', 'mobile'),
  email: encodedCapitals,
  phoneNo: landlineNumber,
  gender: is('M', 'F'),
  countryRes: id,
  custId: id,
  ...all(diallingCode, 'mobileCcode', 'phoneCcode', 'phoneCityCode'),
  pMail: is('Y'),
  ...all(yesOrNo, 'mktFlag', 'callFlag'),
  occupationListDTO: record({
    ...all(orNull(text), 'annualIncome', 'occupation'),
    ...all(orNull(id), 'occupationid'),
    ...all(orNull(text), 'anualIncomeId'),
    ...all(orNull(text), ...[1, 2, 3, 4, 5].map((place) => `paramName${place}`)),
    numberOfParam: id,
  }),
  ...all(is(''), 'mName', 'valueDate', 'nriFlag', 'cusType', 'clientIP', 'site', 'secNumber'),
  ...all(is(''), 'sinNumber', 'nriAccReqFlag', 'state', 'promoCode', 'declareTerms', 'about'),
  ...all(is(''), 'inputField', 'password', 'hQuestion', 'hAnsw', 'simpleCaptcha', 'imgans'),
  ...all(is(''), 'aIncome', 'qualification', 'perOfStay', 'occupation', 'accountStatus'),
  ...all(is(''), 'passwordJumio', 'legalStatus', 'doingBusiness', 'authAddress1', 'authAddress2'),
  ...all(is(''), 'authCity', 'authStatus', 'authZipCode', 'workPhoneNo', 'workLoc', 'getPath'),
  ...all(is(''), 'lnStatusForZeroLimit', 'sessionId', 'perToStay', 'residencySgm'),
  ...all(is(''), 'identificationSgm', 'doiSgm', 'empStatusSgm', 'empStatusOthrSgm'),
  ...all(is(''), 'empSourceFundsSgm', 'empSourceFundsOthrSgm', 'empDetSourceFundsSgm'),
  ...all(is(''), 'empDetSourceFundsOthrSgm', 'companySgm', 'designationSgm', 'totalExpSgm'),
  ...all(is(''), 'industrySgm', 'aIncomeSgm', 'networthSgm', 'smsCflag', 'emailCflag'),
  socialCflag: is(''),
};

/** Individuals and businesses send different fields to the same paths. */
const byAccountType = (forIndividuals: Operation, forBusinesses: Operation): Operation => ({
  fields: {},
  // Which table of fields applies is known only once the session has led to a customer. That is
  // why fields is empty above and the check happens in the function returned here.
  admit(headers, bank) {
    const { customer } = bank.sessions.find(bearerToken(headers));
    const operation = customer.accountType === 'BUSINESS' ? forBusinesses : forIndividuals;
    // The chosen operation still admits the request by its own rules. Only after that are the
    // fields compared with its table, so a request that isn't admitted fails before its payload is
    // looked at.
    const answer = operation.admit(headers, bank);
    return (payload) => {
      checkFields(operation.fields, payload.fields);
      return answer(payload);
    };
  },
});

export const profileOperations: Operations = {
  '/profile/getProfileDetails': byAccountType(
    signedIn({ submitValue: is(''), login: encoded }, (_payload, { customer }) => ({
      ...success,
      ...profileOf(customer),
    })),
    getBusinessProfile,
  ),

  '/profile/saveProfileDetails': byAccountType(
    signedIn(savedProfile, (payload, { bank, customer }) => saveProfile(payload, bank, customer)),
    saveBusinessProfile,
  ),

  '/profile/EditMobileSendOTP': signedIn(
    { ...newMobile, mobileNo: encoded, countryId: residence },
    (payload, { bank, customer }) => {
      const number = payload.decoded('mobileNo');
      // The customer's own record is left out, so asking for the number already in use is not
      // refused.
      const isTaken = bank.customers.some((other) => other !== customer && other.mobile === number);
      if (isTaken) return fail('This mobile number belongs to another customer.');
      // Replaces any earlier request together with its proof: whoever proves one number and then
      // asks for another has to enter a code again.
      customer.newMobile = { number, isProved: false };
      return success;
    },
  ),

  '/profile/EditMobileNumberVerifyOTP': signedIn(
    { ...newMobile, otp: encoded },
    (payload, { bank, customer }) => {
      // A code sent without a number waiting for it fails with the same message as a wrong code.
      if (!customer.newMobile || payload.decoded('otp') !== bank.oneTimePassword) {
        return fail('OTP not verified');
      }
      // The current number stays in use until the profile is saved; this only lets hasProved
      // accept the new one.
      customer.newMobile.isProved = true;
      return success;
    },
  ),
};

/**
 * Takes profile and occupation out of the customer, so the name customer below means the remaining
 * fields.
 */
function profileOf({ profile, occupation, ...customer }: Customer) {
  // Gives five fields however many details there are. OCCUPATION_PARAM1 comes from index 0, and
  // with two details the fields 3 to 5 are empty strings.
  const details = [1, 2, 3, 4, 5].map((place) => [
    `OCCUPATION_PARAM${place}`,
    occupation?.details[place - 1] ?? '',
  ]);
  // Without an occupation, OCCUPATION_ID is null while the other occupation fields are empty
  // strings. The email goes out in capitals, and saveProfile turns it back into lower case.
  return {
    fname: customer.firstName,
    lname: customer.lastName,
    valueDate: profile.birthDate && showDay(new Date(profile.birthDate)),
    gender: profile.gender,
    nationality: Number(profile.citizenshipId),
    address1: profile.address1,
    address2: profile.address2,
    city: profile.city,
    // Only the bank's staff ask for the state when they register a customer.
    state: customer.isMigrated ? customer.residence.name : '',
    zipcode: profile.zip,
    email: profile.email.toUpperCase(),
    cid: customer.userId,
    mobile: customer.mobile,
    mobileccode: customer.phoneCode,
    phonecitycode: landline.areaCode,
    phoneno: landline.number,
    secno: '',
    callFlag: profile.wantsNews ? 'Y' : 'N',
    OCCUPATION_NAME: occupation?.name ?? '',
    OCCUPATION_ID: occupation?.id ?? null,
    INCOME_DESC: occupation?.income ?? '',
    INCOME_ID: occupation?.incomeId ?? '',
    ...Object.fromEntries(details),
  };
}

/** Whether the number is the customer's current one, or was proved with a code. */
export const hasProved = ({ mobile, newMobile }: Customer, number: string) =>
  number === mobile || (newMobile?.isProved === true && newMobile.number === number);

/**
 * The token, the email and the mobile number are all checked before the first assignment, so a
 * refusal for any of them leaves the customer unchanged.
 */
function saveProfile(payload: Payload, bank: Bank, customer: Customer) {
  if (payload.text('authToken') !== setting('EXPO_PUBLIC_PROFILE_TOKEN')) {
    return fail('The profile-save token is wrong.');
  }
  const email = payload.decoded('email').toLowerCase();
  const owner = bank.findCustomer(email);
  // Finding the customer's own record is fine: it means that the address stays the same.
  if (owner && owner !== customer) {
    return fail('This Email ID (UserID) is already registered with us.');
  }
  const mobile = payload.decoded('mobile');
  // The current number passes without a code; a different one passes only if it equals newMobile
  // and has been proved.
  if (!hasProved(customer, mobile)) return fail('Please verify your new mobile number first.');
  customer.mobile = mobile;
  customer.phoneCode = payload.text('mobileCcode');
  // The proof is used up by saving. A request still waiting for its code is dropped too, even when
  // the profile was saved with the old number.
  customer.newMobile = undefined;
  // Merges into the existing profile, so values not named here, such as birthDate and gender, stay
  // as they were even though the request carries a gender.
  Object.assign(customer.profile, {
    email,
    citizenshipId: payload.text('nationality'),
    address1: payload.text('address1'),
    address2: payload.fields.address2,
    zip: payload.text('zipCode'),
    city: payload.fields.city,
    wantsNews: payload.text('mktFlag') === 'Y',
  });
  saveOccupation(payload.record('occupationListDTO'), customer);
  // Returns the address in the lower-case form that was stored, since the request had it in
  // capitals.
  return { ...success, email };
}

/**
 * Leaving early keeps an occupation saved before; sending no id doesn't remove it.
 */
function saveOccupation(sent: Payload, customer: Customer) {
  // Customers who haven't named an occupation yet can still save the rest.
  if (!sent.fields.occupationid) return;
  // Keeps five texts in the order in which profileOf reads them. A null becomes '', so 'a', null,
  // 'c' is stored with an empty second place and 'c' still third.
  const details = [1, 2, 3, 4, 5].map((place) => String(sent.fields[`paramName${place}`] ?? ''));
  // Replaces the whole occupation rather than merging, so no detail of the previous one is left
  // behind.
  customer.occupation = {
    id: sent.text('occupationid'),
    name: sent.text('occupation'),
    incomeId: String(sent.fields.anualIncomeId),
    income: String(sent.fields.annualIncome),
    details,
  };
}
