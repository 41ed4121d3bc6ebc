import type { Customer } from '../bank/customer';
import { all, blank, encoded, encodedCapitals, id, is, like, nothing, text } from '../fields';
import { instance } from '../knownIds';
import { choose, identified, signedIn, signedInOrNot, type Operations } from '../operation';
import type { Payload } from '../payload';
import { signUpCode } from './signUp';

const fail = (message: string) => ({ status: 'fail', message });

const mpin = /^\d{4}$/;
const sessionId = like(/^\w{78}$/, 'x7…, with 78 characters');

const confirm = (isConfirmed: boolean) => ({
  status: 'success',
  flag: isConfirmed,
  message: isConfirmed ? '' : 'These details do not match your account.',
});

function setMpin(customer: Customer, digits: string, message: string) {
  if (!mpin.test(digits)) return fail('Your MPIN must have four digits.');
  customer.mpin = digits;
  return { status: 'success', message };
}

const birthDateOf = ({ profile }: Customer) => profile.birthDate.split('-').reverse().join('-');

export const mpinOperations: Operations = {
  '/mpin/changempin': signedIn(
    { tvoCustid: id, oldMpin: encoded, emailId: encoded, newMpin: encoded, instanceId: instance },
    (payload, { customer }) =>
      payload.decoded('oldMpin') === customer.mpin
        ? setMpin(customer, payload.decoded('newMpin'), 'Your MPIN has been changed.')
        : fail('The current MPIN is incorrect.'),
  ),

  // Customers who have forgotten their MPIN enter their user id, alone or with personal details.
  '/mpin/GetMpinusingid': identified(
    { userId: encodedCapitals, ...all(blank, 'dob', 'zip', 'mobile') },
    (payload, { bank, userId }) => confirm(isSameCustomer(payload, bank.nameOf, userId)),
  ),

  '/mpin/GetMpin': identified(
    {
      userId: encodedCapitals,
      dob: like(/^\d\d-\d\d-\d{4}$/, '05-03-1984'),
      zip: text,
      mobile: text,
    },
    (payload, { bank, userId }) => {
      const customer = bank.findCustomer(userId);
      return confirm(
        customer !== undefined &&
          isSameCustomer(payload, bank.nameOf, userId) &&
          payload.fields.dob === birthDateOf(customer) &&
          payload.fields.zip === customer.profile.zip &&
          payload.fields.mobile === customer.mobile,
      );
    },
  ),

  '/mpin/sendOtp': signedInOrNot(
    {
      sessionId,
      instanceId: instance,
      // If it's empty, the registered number counts.
      mobileNo: text,
      custname: text,
      email: encoded,
      country: like(/^\d+$/, '80'),
      userId: nothing,
      regFlag: is('MOBILEMPIN'),
    },
    (payload, { bank, customer }) => {
      if (payload.fields.mobileNo && payload.decoded('mobileNo') !== customer.mobile) {
        return fail('This is not your registered mobile number.');
      }
      bank.mpinProofs.sendCode(customer, payload.text('sessionId'));
      return { status: 'success' };
    },
  ),

  '/signup/verifyOTPOthers': choose('regFlag', {
    Registration: signUpCode,
    MOBILEMPIN: signedInOrNot(
      { sessionId, otp: encoded, userId: encoded },
      (payload, { bank, customer }) => {
        const isRight = payload.decoded('otp') === bank.oneTimePassword;
        return bank.mpinProofs.checkCode(customer, payload.text('sessionId'), isRight)
          ? { status: 'success' }
          : fail('OTP not verified');
      },
    ),
  }),

  '/mpin/save': signedInOrNot(
    { mpin: encoded, emailId: encoded, instanceId: instance },
    (payload, { bank, customer }) => {
      if (!bank.mpinProofs.isGivenBy(customer))
        return fail('Please enter a one-time password first.');
      bank.mpinProofs.end(customer);
      bank.logins.unlock(customer, ['mpin']);
      return setMpin(customer, payload.decoded('mpin'), 'Your MPIN has been set.');
    },
  ),
};

const isSameCustomer = (payload: Payload, nameOf: (login: string) => string, userId: string) =>
  nameOf(payload.decoded('userId')) === nameOf(userId);
