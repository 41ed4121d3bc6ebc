/*
 * Takes a visitor from an email address to a customer with a password.
 * '/signup/OtpSendWithEncryptToOthers' starts a sign-up and returns a token, signUpCode checks the
 * code that was sent, and the operations after it fill in the customer. '/signup/saveLeadCustomer'
 * is the step that puts this customer into the bank's list, and '/signup/saveLeadCustomerTmp' then
 * sets the password. An address that is already registered is merely pointed out at the start; the
 * refusal comes when the lead is saved.
 */
import type { Bank } from '../bank/bank';
import { residenceOf, residences, type Customer } from '../bank/customer';
import {
  all,
  anything,
  encoded,
  encodedCapitals,
  filled,
  flag,
  id,
  is,
  like,
  nothing,
  number,
  optional,
  record,
  yesOrNo,
} from '../fields';
import { instance, residence } from '../knownIds';
import { openNewPassword } from '../newPassword';
import { identified, open, signedIn, signingIn, type Operations } from '../operation';
import type { Payload } from '../payload';
import { Refusal } from '../refusal';

/** These come from the address with which the browser opened the app, so they can be anything. */
const campaign = all(
  optional(anything),
  'utmSource',
  'utmMedium',
  'utmTerm',
  'utmContent',
  'utmCampaign',
);

const siteCode = is('login_2020', null);
/**
 * Six to thirteen digits without a leading zero, as the country code has a field of its own.
 */
const mobile = like(/^[1-9]\d{5,12}$/, '15112345678');

/**
 * The visitor's contact details. Only countryres, lname, mobileCCode and nriLead are read by the
 * handler; the rest just describe the request.
 */
const leadCustomer = {
  ...all(nothing, 'custId', 'address1', 'address2', 'city', 'zipcode'),
  countryres: id,
  fname: filled,
  lname: filled,
  ...all(is(''), 'mname', 'gender', 'mm', 'dd', 'yyyy', 'phoneno'),
  ...all(number, 'mobileCCode', 'phoneccode', 'phonecitycode'),
  mobile,
  email: encodedCapitals,
  site: is('euro-web-login'),
  checkbox: is('on'),
  mktFlg: yesOrNo,
  nriLead: yesOrNo,
};

/**
 * A hint and not a refusal: it's sent with status 'success' and a usable token, so the visitor can
 * go on.
 */
const alreadySignedUp =
  'You have already signed up on Tarvelo Europe. Click here to login. You can continue with Sign up, in case you have forgotten your password.';

/** Checks the code of a sign-up; other codes are sent to the same path. */
export const signUpCode = signingIn(
  { sessionId: filled, otp: encoded, userId: encoded, regFlag: is('Registration') },
  (payload, { bank, customer }) => {
    // A wrong code isn't answered here at once but handed to checkCode as well, so that the record
    // of sign-ups hears of each attempt. Its result decides the reply, so a right code isn't
    // enough if checkCode turns down the session.
    const isRight = payload.decoded('otp') === bank.oneTimePassword;
    return bank.signUps.checkCode(payload.text('sessionId'), customer, isRight)
      ? { status: 'success' }
      : { status: 'fail', message: 'OTP not verified' };
  },
);

export const signUpOperations: Operations = {
  '/commons/getCountryList': open({ instanceId: instance }, () => ({
    status: 'success',
    result: Object.values(residences).map(({ code }) => ({ COUNTRYCODE: code })),
  })),

  '/commons/ActSsoRegistationService': identified({ leadId: filled }, (payload, { bank }) => {
    // An unknown leadId isn't an error: the reply just says 'fail' in findForward.
    const lead = bank.leads.get(payload.text('leadId'));
    return lead ? { findForward: 'success', ...lead } : { findForward: 'fail' };
  }),

  '/commons/CheckOtpEnable': identified(
    { countryId: residence, functionality: is('Registration') },
    () => ({ status: 'success', OTPENABLEFLAG: 'Y' }),
  ),

  '/signup/OtpSendWithEncryptToOthers': identified(
    {
      sessionId: like(/^\w{78}$/, 's7…, with 78 characters'),
      mobileNo: encoded,
      custname: filled,
      email: encodedCapitals,
      country: like(/^\d+$/, '80'),
      userId: encodedCapitals,
      instanceId: instance,
      regFlag: is('genRegi', 'Registration'),
      freshFlag: flag,
    },
    (payload, { bank }) => {
      const email = payload.decoded('email').toLowerCase();
      // The code is sent whether or not the address is known. readResidence runs before sendCode,
      // as its result is an argument, so an unknown country is refused before any sign-up starts.
      const tokenId = bank.signUps.sendCode(payload.text('sessionId'), {
        email,
        firstName: payload.text('custname'),
        mobile: payload.decoded('mobileNo'),
        residence: readResidence(payload, 'country'),
      });
      // Only a fresh attempt is warned. When the visitor continues with freshFlag false, the same
      // address gets the ordinary message.
      const isKnown = payload.fields.freshFlag && bank.findCustomer(email);
      const message = isKnown ? alreadySignedUp : 'OTP sent successfully';
      return { status: 'success', message, tokenId };
    },
  ),

  '/moneytransfer/saveContactDetails': signingIn(
    {
      goStep: is('amtSignUp'),
      instanceId: instance,
      siteCode,
      channelId: is(''),
      ...campaign,
      utmAdGroup: optional(anything),
      leadCustomerBeanDto: record(leadCustomer),
    },
    (payload, { customer }) => {
      const lead = payload.record('leadCustomerBeanDto');
      // Comes first because it throws for an unknown country, which leaves the customer's other
      // details unchanged.
      customer.residence = readResidence(lead, 'countryres');
      customer.lastName = lead.text('lname');
      customer.phoneCode = lead.text('mobileCCode');
      return {
        status: 'success',
        custIdNew: Number(customer.custId),
        RESCOUNTRYCODE: customer.residence.code,
        // The reference number for visitors who ask to be called.
        leadNumber: lead.text('nriLead') === 'Y' ? `L${customer.custId}` : undefined,
      };
    },
  ),

  '/signup/saveLeadCustomer': signedIn(
    {
      mobileNo: encoded,
      email: encodedCapitals,
      ...campaign,
      utmAdgroup: optional(anything),
      siteCode,
      ...all(filled, 'fName', 'lName'),
      termVal: is('yes'),
      userType: is('INDIVIDUAL', 'BUSINESS'),
      tvoCustId: nothing,
      resCountryId: residence,
      mktMailFlag: yesOrNo,
      phoneNo: is(''),
      ...all(number, 'mobileCcNo', 'phoneCcCode', 'phoneCityCode'),
    },
    (payload, { bank, customer }) => {
      // Comes before the changes below, so a refused newcomer is neither listed nor altered.
      if (!admitNewcomer(bank, customer)) {
        const message = 'Your email id is already registered on Tarvelo';
        return { status: 'fail', message, CUSTIDNEW: null, isEmailExist: 'Y' };
      }
      customer.accountType = payload.text('userType') === 'BUSINESS' ? 'BUSINESS' : 'INDIVIDUAL';
      customer.profile.wantsNews = payload.text('mktMailFlag') === 'Y';
      return { status: 'success', CUSTIDNEW: customer.custId, isEmailExist: null };
    },
  ),

  '/signup/saveLeadCustomerTmp': signedIn(
    {
      ...all(encoded, 'mobile', 'email', 'password', 'password2'),
      mobileCCode: number,
      siteCode,
      ...all(filled, 'fName', 'lName', 'sessionId'),
      ...campaign,
      utmAdGroup: optional(anything),
      userType: is('INDIVIDUAL'),
      ...all(id, 'instanceId', 'custId', 'resCountryId'),
      mktMailFlag: yesOrNo,
      ...all(is('Y'), 'socialFlag', 'smsFlag', 'callFlag', 'emailFlag'),
    },
    (payload, { customer }) => {
      // Takes the whole payload because password and password2 must agree. If they differ, the
      // request fails with code 400 before the assignment, so the previous password stays.
      customer.password = openNewPassword(payload);
      return { status: 'success' };
    },
  ),
};

/**
 * Finds the residence whose id is in the named field; the two callers use different field names.
 * Throwing instead of returning undefined lets them use the result without a check of their own.
 */
function readResidence(payload: Payload, name: string) {
  const residence = residenceOf(payload.text(name));
  if (residence) return residence;
  throw new Refusal(400, `Nobody can sign up from a country with the id ${payload.text(name)}.`);
}

/**
 * Adds a customer with a proved email address, replacing an earlier sign-up that was never
 * completed. Returns false if the address is already registered.
 */
function admitNewcomer({ customers }: Bank, customer: Customer): boolean {
  // Only the listed address is put into small letters here; the newcomer's must be in them
  // already, or a registered address would be missed and added twice.
  const index = customers.findIndex(({ email }) => email.toLowerCase() === customer.email);
  // findIndex gives -1 when no address matches. Otherwise a temporary registration is replaced at
  // its own index, so the list doesn't grow and the earlier object drops out of it.
  if (index < 0) customers.push(customer);
  else if (customers[index]?.registration === 'TEMPORARY') customers[index] = customer;
  else return false;
  return true;
}
