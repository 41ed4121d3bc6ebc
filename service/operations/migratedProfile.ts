import type { Bank } from '../bank/bank';
import {
  all,
  encoded,
  filled,
  id,
  is,
  like,
  nothing,
  optional,
  record,
  text,
  yesOrNo,
  type Fields,
} from '../fields';
import { instance, instanceNumber } from '../knownIds';
import { passwordRule } from '../newPassword';
import { bearerToken, choose, identified, signedIn, type Operations } from '../operation';
import type { Payload } from '../payload';
import { Refusal } from '../refusal';
import { hasProved } from './profile';

const confirmedProfile: Fields = {
  ...all(filled, 'firstName', 'lastName', 'addressLine1', 'city', 'zipCode', 'dateOfBirth'),
  ...all(text, 'addressLine2', 'state', 'phoneCountryCode', 'phoneAreaCode', 'phoneNumber'),
  ...all(is(''), 'middleName', 'password', 'cpassword', 'ssNumber', 'siNumber', 'hintAnswer'),
  ...all(id, 'countryOfResidence', 'citizenShip'),
  mobileCountryCode: text,
  mobileNumber: like(/^\d{6,13}$/, '15112345608'),
  gender: is('M', 'F'),
  userId: encoded,
  emailId: encoded,
  hintQuestion: is('admin'),
  skipPassChange: is('Y'),
  acceptTAC: is(true),
  authToken: nothing,
  nriLead: is('Y'),
  dataShare: yesOrNo,
  mktFlag: yesOrNo,
};

/** The steps of the one-time password, which share one path; `submitValue` selects one. */
const codeSteps: Operations = {
  OTP: signedIn(
    {
      id: filled,
      regflag: is('d2d'),
      ...all(encoded, 'cId', 'mobileNo', 'enterUserId'),
      custName: is(''),
      custEmail: nothing,
      custCountry: id,
      instId: instanceNumber,
    },
    (payload, { bank, customer }) => {
      customer.newMobile = { number: payload.decoded('mobileNo'), isProved: false };
      bank.contactProofs.sendCode(customer, payload.text('id'));
      return { status: 'success' };
    },
  ),

  verifyOTP: signedIn(
    {
      id: filled,
      ...all(encoded, 'cId', 'enterOtp', 'enterUserId'),
      regflag: is('d2d'),
      chkUserORpassFlag: is(''),
      instId: instanceNumber,
      chanelFlag: is('ForgotPassword'),
    },
    (payload, { bank, customer }) => {
      const answer = checkCode(payload, bank, customer.userId);
      if (customer.newMobile) customer.newMobile.isProved = answer.status === 'success';
      return answer;
    },
  ),

  // The same steps for visitors whose email address the bank knows.
  otp: identified(
    {
      enterUserId: encoded,
      chanelFlag: is('ForgotPassword'),
      instId: optional(instance),
      id: like(/^\w{18}$/, 'a text of 18 letters and digits'),
    },
    (payload, { bank, userId }) => {
      const customer = bank.findCustomer(userId);
      if (!customer) return fail('This email ID is not registered with us.');
      bank.contactProofs.sendCode(customer, payload.text('id'));
      return { status: 'success' };
    },
  ),

  verifyotp: identified(
    {
      ...all(encoded, 'enterUserId', 'enterOtp'),
      chkUserORpassFlag: is('forPassword'),
      chanelFlag: is('ForgotPassword'),
      instId: optional(instance),
      ...all(nothing, 'cId', 'phoneNo', 'secNumber', 'dd', 'mm', 'yyyy', 'valueDate', 'custId'),
      id: filled,
    },
    (payload, { bank, userId }) => checkCode(payload, bank, userId),
  ),
};

export const migratedProfileOperations: Operations = {
  '/dtod/DtodService': choose('submitValue', codeSteps),

  '/profile/saveDtoDProfileDetails': signedIn(
    { userId: encoded, instanceId: instanceNumber, customerDetailsDto: record(confirmedProfile) },
    (payload, { bank, customer }) => {
      if (!bank.contactProofs.isGivenBy(customer)) return fail(unproved);
      const sent = payload.record('customerDetailsDto');
      if (!hasProved(customer, sent.text('mobileNumber'))) return fail(unproved);
      const email = sent.decoded('emailId').toLowerCase();
      const owner = bank.findCustomer(email);
      if (owner && owner !== customer) return fail('This email ID belongs to another customer.');
      customer.mobile = sent.text('mobileNumber');
      Object.assign(customer.profile, {
        email,
        citizenshipId: sent.text('citizenShip'),
        address1: sent.text('addressLine1'),
        address2: sent.fields.addressLine2,
        zip: sent.text('zipCode'),
        city: sent.text('city'),
        wantsNews: sent.text('mktFlag') === 'Y',
      });
      return { status: 'success' };
    },
  ),

  '/dtod/DtoDCreatePassword': {
    fields: {
      instanceId: optional(instance),
      ...all(encoded, 'newPasswd', 'confirmPasswd', 'userLogin', 'loginIdForCheck'),
      ...all(is(''), 'dobvalue', 'chnagePwdBy'),
    },
    // A visitor's request has no token; the one-time password has proved who it is.
    admit: (headers, bank) => (payload) => {
      const customer = bank.findCustomer(payload.decoded('userLogin'));
      const token = bearerToken(headers);
      if (token && bank.sessions.find(token).customer !== customer) {
        throw new Refusal(403, 'This request belongs to another customer.');
      }
      if (!customer || !bank.contactProofs.isGivenBy(customer)) return fail(unproved);
      const password = payload.decoded('newPasswd');
      if (!passwordRule.test(password) || password !== payload.decoded('confirmPasswd')) {
        return fail('This password does not meet the requirements.');
      }
      customer.password = password;
      customer.isMigrated = false;
      return { status: 'success' };
    },
  },
};

const unproved = 'Please enter the one-time password first.';
const fail = (message: string) => ({ status: 'fail', message });

function checkCode(payload: Payload, bank: Bank, userId: string) {
  const customer = bank.findCustomer(userId);
  const isRight = payload.decoded('enterOtp') === bank.oneTimePassword;
  return customer && bank.contactProofs.checkCode(customer, payload.text('id'), isRight)
    ? { status: 'success' }
    : fail('OTP not verified');
}
