/*
 * Lets customers recover a forgotten password or user ID with a one-time password, and change a
 * password they still know. Recovery of a password takes three requests: one sends a code, one
 * checks it, and one sets the new password, which is accepted only while passwordProofs holds the
 * customer's proof. Recovery of a user ID works alike with userIdProofs and finds the customer by
 * mobile number. Both ways of setting a password end in setPassword, which applies the same rules
 * to each.
 */
import type { Bank } from '../bank/bank';
import type { ContactProofs } from '../bank/contactProofs';
import type { Customer } from '../bank/customer';
import { all, encoded, encodedCapitals, type Fields, is, like, nothing, number } from '../fields';
import { instanceText, instanceNumber } from '../knownIds';
import { passwordRule } from '../newPassword';
import { choose, identified, signedIn, type Operations } from '../operation';
import type { Payload } from '../payload';

/**
 * One shared object, because enterNewPassword recognises a successful change by comparing with
 * this very object.
 */
const success = { status: 'success' };
const fail = (message: string) => ({ status: 'fail', message });

/**
 * Exactly 78 letters, digits or underscores. The value ties a code to the session that requested
 * it: it is given to sendCode and later to checkCode.
 */
const sessionId = like(/^\w{78}$/, 'x7…, with 78 characters');
/**
 * Fields that these forms still carry but that must hold nothing. They are spread into three of
 * the forms below.
 */
const olderForm: Fields = all(
  nothing,
  ...['cId', 'phoneNo', 'secNumber', 'dd', 'mm', 'yyyy', 'valueDate', 'custId'],
);

const notRegistered = 'As your registration was not complete, Click here to sign up again.';
/**
 * Wrong code, unknown customer and failed proof share this one message, so the answer does not
 * tell them apart.
 */
const wrongCode = 'This code is incorrect or has expired.';

/** Whether a request contains the code that its customer was sent. */
const hasCode = (payload: Payload, bank: Bank, proofs: ContactProofs, customer?: Customer) =>
  customer !== undefined &&
  proofs.checkCode(
    customer,
    payload.text('id'),
    payload.decoded('enterOtp') === bank.oneTimePassword,
  );

const forgottenPassword: Operations = {
  otp: identified(
    {
      enterUserId: encodedCapitals,
      chanelFlag: is('ForgotPassword'),
      instId: instanceText,
      id: sessionId,
    },
    (payload, { bank }) => {
      const customer = bank.findCustomer(payload.decoded('enterUserId'));
      if (!customer) return fail('This user ID is not registered.');
      // Someone who has not finished signing up is sent back to registration, and no code is
      // issued.
      if (customer.registration === 'TEMPORARY') return fail(notRegistered);
      // The session goes along with the customer, and verifyotp has to present the same id.
      bank.passwordProofs.sendCode(customer, payload.text('id'));
      return success;
    },
  ),

  verifyotp: identified(
    {
      enterUserId: encodedCapitals,
      chkUserORpassFlag: is('forPassword'),
      enterOtp: encoded,
      chanelFlag: is('ForgotPassword'),
      instId: instanceNumber,
      ...olderForm,
      id: sessionId,
    },
    (payload, { bank, userId }) =>
      hasCode(payload, bank, bank.passwordProofs, bank.findCustomer(userId))
        ? { findForward: 'success' }
        : fail(wrongCode),
  ),

  // An unknown user id gets the same response, to keep secret who is a customer.
  otpSecure: identified(
    { enterUserId: encodedCapitals, instId: instanceText },
    (_payload, { bank, userId }) =>
      bank.findCustomer(userId)?.registration === 'TEMPORARY' ? fail(notRegistered) : success,
  ),
};

/**
 * With a phone code, both parts must match; without one, the number alone decides. If several
 * customers match, the first in the bank's list is taken.
 */
const findByNumber = ({ customers }: Bank, number: string, phoneCode?: string) =>
  customers.find(
    (customer) => customer.mobile === number && (!phoneCode || customer.phoneCode === phoneCode),
  );

/**
 * Here the userId that the handlers receive is used as a mobile number, since the customer does
 * not know the real user ID.
 */
const forgottenUserId: Operations = {
  otp_uid_mobile: identified(
    {
      chanelFlag: is('ForgotUID'),
      mobileNo: encoded,
      mobileCCode: number,
      enterOtp: nothing,
      chkUserORpassFlag: is('forUserId'),
      ...olderForm,
      id: sessionId,
      instId: instanceNumber,
    },
    (payload, { bank, userId }) => {
      const customer = findByNumber(bank, userId, payload.text('mobileCCode'));
      if (!customer) return fail('This mobile number is not registered.');
      // Recorded in userIdProofs, whereas enterNewPassword asks passwordProofs. A code requested
      // for a forgotten user ID is therefore not recorded where a password reset looks.
      bank.userIdProofs.sendCode(customer, payload.text('id'));
      return success;
    },
  ),

  verifyOTPmobile: identified(
    {
      mobileNo: encoded,
      chkUserORpassFlag: is('forUserId'),
      enterOtp: encoded,
      chanelFlag: is('ForgotUID'),
      instId: instanceText,
      ...olderForm,
      id: sessionId,
    },
    (payload, { bank, userId }) =>
      hasCode(payload, bank, bank.userIdProofs, findByNumber(bank, userId))
        ? { key: 'success' }
        : fail(wrongCode),
  ),
};

/** Sets a new password, if it follows the rules. */
function setPassword(customer: Customer, payload: Payload) {
  // The tests run from the rule to the confirmation to the current password, and the first that
  // fails gives the message. Nothing is changed until all three have passed.
  const password = payload.decoded('newPasswd');
  if (!passwordRule.test(password)) return fail('This password does not meet the requirements.');
  if (payload.decoded('confirmPasswd') !== password) return fail('The passwords do not match.');
  // Setting the current password again is refused, in recovery as well as in an ordinary change.
  if (password === customer.password) return fail('Please choose a different password.');
  customer.password = password;
  return success;
}

/**
 * Both groups answer on the same path and are told apart by submitValue. Their keys must stay
 * distinct, because in the merged object a key of the second group would replace an equal one of
 * the first.
 */
export const credentialsOperations: Operations = {
  '/Unlock/forgotPassword': choose('submitValue', { ...forgottenPassword, ...forgottenUserId }),

  '/Unlock/enterNewPassword': identified(
    {
      newPasswd: encoded,
      confirmPasswd: encoded,
      userLogin: encodedCapitals,
      dobvalue: is(''),
      loginIdForCheck: encodedCapitals,
      chnagePwdBy: is(''),
    },
    (payload, { bank, userId }) => {
      const customer = bank.findCustomer(userId);
      // An unknown user and a missing proof get the same answer. This test must come before
      // setPassword, as this request does not ask for the old password.
      if (!customer || !bank.passwordProofs.isGivenBy(customer)) {
        return fail('Please request a new one-time password first.');
      }
      const answer = setPassword(customer, payload);
      // Compares identity, not content: a copy of the success object would change the password but
      // leave the proof in place and the login locked.
      if (answer === success) {
        // Ends the proof, so that another reset needs a new code. After a refused password it
        // stays, and the customer can try a better one without a new code.
        bank.passwordProofs.end(customer);
        bank.logins.unlock(customer);
      }
      return answer;
    },
  ),

  '/changePass/changePassword': signedIn(
    {
      ...all(encoded, 'oldPasswd', 'newPasswd', 'confirmPasswd', 'userLogin', 'login'),
      hintQ: is(' NULL'),
      ...all(is('NULL'), 'forgotPassFlag', 'hintA', 'ssn'),
    },
    (payload, { customer }) =>
      payload.decoded('oldPasswd') === customer.password
        ? setPassword(customer, payload)
        : fail('The current password is incorrect.'),
  ),
};
