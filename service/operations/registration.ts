/*
 * Completes the sign-up of a customer who has so far only begun it. The handler first checks that
 * the request belongs to that customer, then the age, occupation and citizenship, and only then
 * does register store the profile and move the customer from TEMPORARY to NEWUSER. Mistakes in the
 * customer's own details come back as a 'fail' answer with a message, whereas a request that
 * doesn't fit its sign-up throws a Refusal with status 400.
 */
import { countries, incomeBands, occupations } from '../bank/catalogues';
import type { Customer, CustomerOccupation } from '../bank/customer';
import {
  all,
  blank,
  encoded,
  filled,
  id,
  is,
  like,
  nothing,
  optional,
  orNull,
  record,
  text,
  yesOrNo,
} from '../fields';
import { openNewPassword } from '../newPassword';
import { signedIn, type Operations } from '../operation';
import type { Payload } from '../payload';
import { Refusal } from '../refusal';
import { longRegistration, longSignUpOperations, registrationAnswer } from './longSignUp';

const FULL_AGE = 18;

const twoDigits = like(/^\d\d$/, '05');
const gender = is('M', 'F');

/**
 * The space at the end of 'mname ' is part of the field's name in this form. Trimming it would
 * make the form describe another field.
 */
const lead = {
  ...all(nothing, 'address1', 'address2', 'agree', 'city', 'mname '),
  callCflag: yesOrNo,
  checkbox: is('on'),
  countryres: id,
  custId: id,
  email: encoded,
  fname: filled,
  gender,
  lname: filled,
  site: is('login'),
  mobileCCode: id,
  mobile: encoded,
  mktFlg: yesOrNo,
};

/**
 * The names paramName1 to paramName5 matter: readOccupation builds them from the position of each
 * detail.
 */
const occupation = {
  annualIncome: filled,
  anualIncomeId: id,
  occupation: filled,
  occupationid: id,
  ...all(text, 'paramName1', 'paramName2', 'paramName3', 'paramName4', 'paramName5'),
  numberOfParam: id,
};

const registration = signedIn(
  {
    ...all(id, 'custId', 'instanceId', 'countryRes', 'nationality'),
    cid: encoded,
    ...all(filled, 'fname', 'lname', 'address1', 'city', 'zipcode', 'sessionId'),
    ...all(twoDigits, 'dd', 'mm'),
    yyyy: like(/^\d{4}$/, '1990'),
    address2: orNull(text),
    state: optional(text),
    goToStep: is('goToStep3'),
    agreeTerms: is('on'),
    ...all(id, 'phonecitycode', 'mobileCCode'),
    mobile: encoded,
    nriAccReqFlag: is(false),
    submitValue: is('Submit'),
    ...all(nothing, 'cpnCode12', 'clientIp'),
    ...all(encoded, 'password', 'password2'),
    gender,
    dataShare: yesOrNo,
    channel: is('Ruveru2020_W', 'Ruveru2020_Android', 'Ruveru2020_iOS'),
    ...all(blank, 'sinNumber', 'promocode', 'secNumber', 'phoneno', 'rssn', 'rsin', 'nrievent'),
    ...all(blank, 'siteCode3', 'utmSource', 'utmMedium', 'utmCampaign', 'utmAdgroup', 'utmTerm'),
    ...all(blank, 'utmContent', 'inputField', 'hquestion', 'hansw', 'saltdId', 'ivId'),
    leadCustomerBeanDto: record(lead),
    occupationListDTO: record(occupation),
  },
  (payload, { customer }) => {
    // Comes before the test for a repetition, so a repeated request must also have the right
    // country, email and password.
    checkIdentity(payload, customer);
    // A repeated registration changes nothing and gets the same response.
    if (customer.registration === 'TEMPORARY') {
      // The form has two digits for day and month, so the parts join to an ISO date such as
      // "1990-01-05", which Date reads as midnight UTC.
      const birthDate = ['yyyy', 'mm', 'dd'].map((part) => payload.text(part)).join('-');
      if (!isOfAge(birthDate)) return refuse('You must be at least 18 years old to register.');
      const said = readOccupation(payload.record('occupationListDTO'));
      if (!said) return refuse('Please tell us about your occupation.');
      if (!countries.some(({ id }) => id === payload.text('nationality'))) {
        return refuse('Please choose your citizenship from the list.');
      }
      // Must come after the checks above. A refused customer stays TEMPORARY with no profile
      // stored, and can send corrected details.
      register(customer, payload, birthDate, said);
    }
    return registrationAnswer(customer);
  },
);

/**
 * The long sign-up's operations are spread first, so an entry below wins if both have the same
 * path.
 */
export const registrationOperations: Operations = {
  ...longSignUpOperations,
  '/signup/registerAboutDetails': {
    ...registration,
    variant: { field: 'nriFlag', operation: longRegistration },
  },
};

const refuse = (message: string) => ({ status: 'fail', message });

/** Checks that the registration names its customer, and has the password chosen at the start. */
function checkIdentity(payload: Payload, customer: Customer) {
  // The residence is already fixed when the sign-up begins. The id is made a string because the
  // payload gives text.
  if (payload.text('countryRes') !== String(customer.residence.id)) {
    throw new Refusal(
      400,
      'The request has another countryRes than the sign-up that it completes.',
    );
  }
  if (payload.decoded('cid') !== customer.email.toUpperCase()) {
    throw new Refusal(400, 'The request has a wrong cid: it must be the email in upper case.');
  }
  // If the customer has no password yet, this one is stored and the comparison below passes. If
  // there is one, it is kept, and a different password is refused instead of replacing it.
  const password = openNewPassword(payload);
  // The request that should have set it may have been lost.
  customer.password ||= password;
  if (password !== customer.password) {
    throw new Refusal(400, 'The password is not the one with which the customer began.');
  }
}

/**
 * Moves the birth date forward by 18 years and compares it with now: someone born on 2006-03-10
 * passes from 2024-03-10. An impossible date such as "1990-13-05" gives NaN, for which <= is
 * false, so it counts as under age.
 */
function isOfAge(birthDate: string) {
  const date = new Date(birthDate);
  return date.setFullYear(date.getFullYear() + FULL_AGE) <= Date.now();
}

/** Returns undefined if the bank doesn't know the occupation or the income. */
function readOccupation(sent: Payload): CustomerOccupation | undefined {
  const chosen = occupations.find(({ id }) => id === sent.text('occupationid'));
  const income = incomeBands.find(({ id }) => id === sent.text('anualIncomeId'));
  // The id and the name must belong together. An unknown id gives an undefined name, which equals
  // no text that was sent, so this one test covers both cases and proves that chosen and income
  // exist.
  if (chosen?.name !== sent.text('occupation') || income?.name !== sent.text('annualIncome')) {
    return undefined;
  }
  // The number of captions decides how many details are read: with two captions, paramName1 and
  // paramName2 count and paramName3 is ignored. A missing or non-text value becomes an empty
  // string, which keeps the details in line with their captions.
  const details = chosen.details.map((_caption, index) => {
    const value = sent.fields[`paramName${index + 1}`];
    return typeof value === 'string' ? value : '';
  });
  return { id: chosen.id, name: chosen.name, incomeId: income.id, income: income.name, details };
}

function register(
  customer: Customer,
  payload: Payload,
  birthDate: string,
  said: CustomerOccupation,
) {
  // Ends the TEMPORARY state, so that a repeated request skips this function and can't overwrite
  // the profile.
  customer.registration = 'NEWUSER';
  customer.occupation = said;
  customer.hasAcceptedTerms = true;
  // The email comes from the customer, not from the request. The choice about news is in the
  // nested lead record, and only 'Y' counts as consent.
  customer.profile = {
    birthDate,
    gender: payload.text('gender') === 'M' ? 'M' : 'F',
    citizenshipId: payload.text('nationality'),
    address1: payload.text('address1'),
    address2: typeof payload.fields.address2 === 'string' ? payload.fields.address2 : '',
    zip: payload.text('zipcode'),
    city: payload.text('city'),
    email: customer.email,
    wantsNews: payload.record('leadCustomerBeanDto').text('mktFlg') === 'Y',
  };
}
