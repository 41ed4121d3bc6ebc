import { statesOf } from '../bank/catalogues';
import type { Customer } from '../bank/customer';
import {
  all,
  blank,
  encoded,
  encodedCapitals,
  filled,
  id,
  is,
  like,
  optional,
  orNull,
  text,
  yesOrNo,
} from '../fields';
import { signedIn, type Operation, type Operations } from '../operation';

const twoDigits = like(/^\d\d$/, '05');
const gender = is('M', 'F');

/** The registration with the long form, for residents of countries outside Europe. */
export const longRegistration: Operation = signedIn(
  {
    ...all(blank, 'nriFlag', 'cusType', 'pageMode', 'authToken', 'perUPFlag', 'site', 'mname'),
    ...all(like(/^\d+$/, '77'), 'instanceId', 'countryRes'),
    clientIP: is('null'),
    ...all(encodedCapitals, 'cid', 'email'),
    mobile: encoded,
    submitValue: is('Submit'),
    ...all(is('1'), 'mobileCcode', 'phoneCcode'),
    ...all(filled, 'fname', 'lname', 'address1', 'city', 'state', 'zipCode', 'sessionId'),
    custId: id,
    ...all(optional(text), 'secnumber', 'rssn'),
    ...all(yesOrNo, 'custOwnFlag', 'mktflag', 'marktMailFlg'),
    ...all(
      blank,
      'sinNumber',
      'promoCode',
      'declareTerms',
      'phoneCityCode',
      'phoneno',
      'valueDate',
    ),
    nriAccReqFlag: is('true', 'false'),
    address2: orNull(text),
    ...all(
      blank,
      'about',
      'inputField',
      'hquestion',
      'hansw',
      'simpleCaptcha',
      'imgans',
      'aincome',
    ),
    ...all(blank, 'qualification', 'perOfStay', 'occupation', 'accountStatus', 'pmail', 'login'),
    ...all(blank, 'passwordJumio', 'nationality', 'legalstatus', 'doingbusiness', 'authaddress1'),
    ...all(
      blank,
      'authaddress2',
      'authcity',
      'authstatus',
      'authZipCode',
      'workphoneno',
      'getPath',
    ),
    ...all(blank, 'lnStatusForZeroLimit', 'perToStay', 'rsin', 'goToStep', 'fullname', 'tineinno'),
    ...all(blank, 'authdob', 'beneficialOwners', 'ribProcessFlag', 'ribsrno', 'remoteAddr'),
    cpncode12: blank,
    ...all(twoDigits, 'dd', 'mm'),
    yyyy: like(/^\d{4}$/, '1990'),
    txtdob: like(/^\d\d\/\d\d\/\d{4}$/, '05/03/1990'),
    gender,
    agreeTerms: is('on'),
    sitecode: is('RUVERU2020_WAP_ANDROID', 'RUVERU2020_WAP_IOS', 'USweb-login_ruveru2020'),
    userType: is('INDIVIDUAL', 'BUSINESS'),
    nriEvent: is('yes'),
    nriAccNum: filled,
    ...all(text, 'deviceIdm', 'deviceModel', 'osType', 'osVersion', 'appVersion'),
  },
  (payload, { customer }) => {
    customer.registration = 'NEWUSER';
    Object.assign(customer.profile, {
      birthDate: ['yyyy', 'mm', 'dd'].map((part) => payload.text(part)).join('-'),
      gender: payload.text('gender'),
    });
    return registrationAnswer(customer);
  },
);

/** The response to a completed registration. */
export const registrationAnswer = ({ custId, residence, ...customer }: Customer) => ({
  status: 'success',
  // Each of the two registration forms reads the id under its own name.
  CUSTID: custId,
  custId: Number(custId),
  LOGIN: customer.userId,
  loginIdNew: customer.loginId,
  lead_countryres: residence.id,
  lead_fname: customer.firstName,
  lead_lname: customer.lastName,
  lead_email: customer.email,
});

export const longSignUpOperations: Operations = {
  '/signup/populateAboutAddIndividual': signedIn({ custId: id }, (_payload, { customer }) => {
    const { profile, residence } = customer;
    return {
      status: 'success',
      address1: profile.address1,
      address2: profile.address2,
      zip: profile.zip,
      city: profile.city,
      state: statesOf(residence.id)[0]?.name ?? null,
      country: residence.name,
      countryid: residence.id,
    };
  }),

  '/signup/updateAboutAdditionalIndividual': signedIn(
    {
      custId: id,
      ...all(filled, 'address1', 'city', 'state'),
      address2: orNull(text),
      userType: is('INDIVIDUAL', 'BUSINESS'),
      zip: like(/^\d{5}$/, '60311'),
    },
    (payload, { customer }) => {
      const { address2 } = payload.fields;
      Object.assign(customer.profile, {
        address1: payload.text('address1'),
        address2: typeof address2 === 'string' ? address2 : '',
        zip: payload.text('zip'),
        city: payload.text('city'),
      });
      return { status: 'success' };
    },
  ),
};
