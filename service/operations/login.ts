import type { Bank } from '../bank/bank';
import type { Customer } from '../bank/customer';
import { MOST_FAILURES } from '../bank/logins';
import { showTime } from '../bank/showTime';
import { encoded, filled, flag, id, is, like, nothing, text } from '../fields';
import { INSTANCE_ID, RUPEE_ID, instance } from '../knownIds';
import { openPassword } from '../loginPassword';
import { identified, type Operations } from '../operation';
import type { Payload } from '../payload';

const device = {
  deviceId: text,
  deviceModel: text,
  osType: filled,
  osVersion: text,
  appVersion: text,
};

const loginForm = {
  ...device,
  username: like(/^[^a-z]+$/, 'ASHA'),
  password: filled,
  ranstring: filled,
  saltdId: filled,
  ivId: filled,
  sessId: filled,
  instanceId: filled,
  chanelCode: nothing,
  userAction: is('Register'),
  mEnvironment: is('', 'MOBILE'),
};

export const loginOperations: Operations = {
  '/login/PreLoginService': identified({ emailId: encoded }, (_payload, { bank, userId }) => {
    const customer = bank.findCustomer(userId);
    return {
      status: 'success',
      ranstring: bank.logins.issueRandomText(userId),
      customerLoginType: customer?.registration ?? 'EXISTINGUSER',
      custRiskFlag: customer?.riskFlag ?? null,
    };
  }),

  '/login/LoginService': identified(loginForm, logIn),
  '/login/TempLoginService': identified(loginForm, logIn),

  '/mpin/verifympin': identified(
    {
      ...device,
      mpin: encoded,
      emailId: encoded,
      instanceId: instance,
      channel: like(/^Ruveru2020_/, 'Ruveru2020_W'),
    },
    (payload, { bank, userId }) => {
      const customer = bank.findCustomer(userId);
      const name = customer?.userId ?? userId;
      if (bank.logins.failuresOf('mpin', name) >= MOST_FAILURES.mpin) {
        return fail(
          'Your MPIN is blocked after 3 wrong entries. Please log in with your password.',
        );
      }
      if (!customer?.mpin || payload.decoded('mpin') !== customer.mpin) {
        bank.logins.countFailure('mpin', name);
        return fail('Mpin tagging not found');
      }
      return {
        status: 'success',
        TVOCUSTID: customer.custId,
        sessionToken: bank.logins.start(customer),
        FIRSTNAME: customer.firstName,
        LASTNAME: customer.lastName,
        LOGINID: customer.loginId,
        RESCOUNTRYID: customer.residence.id,
        COUNTRYCODE: customer.residence.code,
        INSTANCEID: INSTANCE_ID,
        DISBCURRENCY: RUPEE_ID,
      };
    },
  ),

  '/signup/sendOTP': identified(
    {
      sessionId: filled,
      loginId: encoded,
      userName: like(/^[^a-z]+$/, 'ASHA'),
      country: filled,
      regFlag: filled,
      channel: is('WEB', 'ANDROID', 'IOS'),
      instanceId: filled,
      isRegenerateOTP: flag,
    },
    (payload, { bank, userId }) => {
      const customer = bank.findCustomer(userId);
      const id = customer ? bank.logins.sendCode(customer, payload.text('sessionId')) : 'ended';
      if (id === 'ended') return fail(loginEnded);
      if (id === 'tooMany') {
        return codeAnswer({
          message: 'We cannot send another code. Please enter the last one or log in again.',
          isResendOTPCountExceed: true,
        });
      }
      return codeAnswer({ status: 'success', message: 'OTP sent successfully', id });
    },
  ),

  '/signup/verifyOTP': identified(
    {
      sessionId: filled,
      otp: encoded,
      loginId: encoded,
      regFlag: filled,
      country: filled,
      channel: is('WEB', 'ANDROID', 'IOS'),
      instanceId: filled,
      id,
    },
    (payload, { bank, userId }) => {
      const customer = bank.findCustomer(userId);
      if (!customer) return fail(loginEnded);
      const isRight = payload.decoded('otp') === bank.oneTimePassword;
      const [sessionId, codeId] = [payload.text('sessionId'), payload.text('id')];
      switch (bank.logins.checkCode(customer, sessionId, codeId, isRight)) {
        case 'right':
          return codeAnswer({ status: 'success', message: 'OTP verified' });
        case 'wrong':
          return codeAnswer({
            message: 'This code is incorrect. Please check it and try again.',
          });
        case 'expired':
          return codeAnswer({ message: 'This code has expired. Please request a new one.' });
        case 'ended':
          return fail(loginEnded);
        case 'tooMany':
          return codeAnswer({
            message: 'Too many incorrect codes. Please log in again.',
            isOTPCountExceed: true,
          });
      }
    },
  ),
};

const loginEnded = 'This login has ended. Please log in again.';
const fail = (message: string) => ({ status: 'fail', message });

const codeAnswer = (result: { status?: string; message: string; [field: string]: unknown }) => ({
  status: 'success',
  result: { status: 'fail', ...result },
});

const wrongPassword =
  'The password entered is incorrect, please re-enter your password. In case you have forgotten your password, Click here to sign up again';
const locked =
  'Your user ID is locked. Please choose "Forgot Password?" under "Trouble Logging In?" to unlock it.';

function logIn(payload: Payload, { bank, userId }: { bank: Bank; userId: string }) {
  const customer = bank.findCustomer(userId);
  const name = customer?.userId ?? userId;
  if (bank.logins.failuresOf('password', name) >= MOST_FAILURES.password) return refuse(locked);

  const randomText = bank.logins.takeRandomText(userId);
  const password = randomText && openPassword(payload, randomText);
  if (!password) return refuse('We could not process your login. Please try again.');
  if (password !== customer?.password) {
    const message = passwordRefusal(bank.logins.countFailure('password', name));
    return { ...refuse(message), incorrectPassword: true };
  }
  return {
    loginStatus: true,
    TokenId: openSession(bank, customer, payload),
    ...describe(customer),
  };
}

const refuse = (message: string) => ({ status: 'fail', loginStatus: false, message });

/** The app asks for a captcha if the message mentions 2 or 3 unsuccessful attempts. */
function passwordRefusal(failures: number) {
  const left = MOST_FAILURES.password - failures;
  if (left <= 0) return locked;
  if (failures === 1) return wrongPassword;
  const rest = left === 1 ? 'one more' : `${left} more`;
  return `You have made ${failures} unsuccessful attempts. After ${rest}, your user ID will be locked.`;
}

/** Customers who are still signing up have no number for a one-time password, so they need none. */
const openSession = (bank: Bank, customer: Customer, form: Payload) =>
  customer.registration === 'TEMPORARY'
    ? bank.sessions.open(customer)
    : bank.logins.start(customer, form.text('sessId'));

const describe = (customer: Customer) => ({
  status: 'success',
  // Numbers, although the login with an MPIN returns strings.
  CUSTID: Number(customer.custId),
  userID: customer.userId,
  LOGINID: customer.loginId,
  UNAME: `${customer.firstName} ${customer.lastName}`,
  RESCOUNTRYID: Number(customer.residence.id),
  RESCOUNTRYCODE: customer.residence.code,
  INSTID: Number(INSTANCE_ID),
  LOGIN: customer.email,
  DISBCURRENCY: Number(RUPEE_ID),
  LastLoginTime: customer.lastLogin && showTime(customer.lastLogin),
  custType: customer.accountType,
  mobileNo: customer.mobile,
  mktMailFlag: 'N',
  mobileCCode: customer.phoneCode,
});
