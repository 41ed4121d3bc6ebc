/*
 * Runs `postLoginCall` for the three ways to sign in against a test service, and checks the pages
 * opened, the toasts and the values left in device storage. Navigation is mocked, while requests
 * pass through a real `RequestRunner`. The tests share one context, its mocks and AsyncStorage;
 * `beforeEach` clears the recorded calls and the storage. Logins go through `goOn`, which first
 * changes the customer in place, so a change lasts into the next login of the same test unless it
 * is overwritten.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { initialContext } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { navigate } from '#/core/navigation/NavigationService';
import { RequestRunner } from '#/core/screen/requestRunner';
import { clearStorage } from '#/core/store/clearStorage';
import { getPrefData } from '#/core/store/deviceStore';
import type { MakeAPICall } from '#/core/transport/request';
import { residences, type Customer } from '../../service/bank/customer';
import { recipient } from '../../service/bank/demoCustomers';
import { findAsha, serviceForTests } from '../../service/serviceForTests';
import { mpinLogin } from './loginSession';
import { postLoginCall, type LoginWay } from './postLogin';

// Jest hoists this call above the imports, so `postLogin.ts` gets the same mocked `navigate` whose
// calls `pages` reads.
jest.mock('#/core/navigation/NavigationService');

const service = serviceForTests();
/**
 * `setContext` runs its callback at once because `MyProfileD2D` is opened from that callback; a
 * plain mock would never get there.
 */
const context = {
  ...initialContext,
  // Left over from another customer.
  senderAmt: 100,
  ShowToast: jest.fn(),
  setContext: jest.fn((_update: object, callback?: () => void) => callback?.()),
};
const hideCode = jest.fn();
const toasts = () => context.ShowToast.mock.calls.map(([{ message }]) => message);
const pages = () => jest.mocked(navigate).mock.calls.map(([name]) => name);

const runner = new RequestRunner({
  setLoading: () => {},
  keep: () => {},
  ShowToast: context.ShowToast,
  isLeft: () => false,
  signOut: () => {},
});
const makeAPICall: MakeAPICall = (request, onSuccess, onError, onLoading) =>
  void runner.run(request, { onSuccess, onError, onLoading });

const password: LoginWay = { password: 'Asha@2024' };
const mpin: LoginWay = { hasLateLoginTime: true };
/**
 * Biometrics release a password, so this way has one too. Only `checksMpin` adds the request to
 * `/mpin/mpinExists`.
 */
const biometry: LoginWay = { ...password, hasLateLoginTime: true, checksMpin: true };

/** Continues a login of Asha's after the right code. */
async function goOn(way: LoginWay, change: Partial<Customer> = {}) {
  // `Object.assign` also copies keys whose value is undefined, so `{ occupation: undefined }`
  // really removes the occupation.
  const customer = Object.assign(findAsha(service()), change);
  const { custId, userId, residence } = customer;
  const reply = { TVOCUSTID: custId, RESCOUNTRYID: residence.id, COUNTRYCODE: residence.code };
  // The accepted login is built in the same manner for all three ways; only `way` makes them
  // differ afterwards.
  const login = mpinLogin(reply, service().bank.sessions.open(customer), userId);
  login.values.sessionId = 'session';
  await postLoginCall({ makeAPICall, context, hideCode }, login, way);
}

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

const home = 'SendMoneyForRegUser';

// The two lists are the pages for a typed login (password or MPIN) and for a biometric one. They
// differ only for due documents, where `checksMpin` turns `UploadDocumentLN` into
// `UploadDocument`. In the last case the missing occupation is found before the calculation, so
// the migrated profile is not looked at and `MyProfile` opens.
test.each<[string, Partial<Customer>, typed: string[], released: string[]]>([
  ['nothing due', {}, [home], [home]],
  ['no occupation', { occupation: undefined }, ['MyProfile'], ['MyProfile']],
  [
    'a recipient without a relationship',
    {
      recipients: [
        recipient('P1041', 'Nisha Shah', 'Axis Bank', '91701', { relationship: undefined }),
      ],
    },
    ['MyRecipientList'],
    ['MyRecipientList'],
  ],
  ['documents due', { identityCheck: 'documentsDue' }, ['UploadDocumentLN'], ['UploadDocument']],
  [
    'business documents due',
    { identityCheck: 'businessDocumentsDue' },
    ['LNSuccessBusiness'],
    ['LNSuccessBusiness'],
  ],
  [
    'a migrated profile without an occupation',
    { isMigrated: true, occupation: undefined },
    ['MyProfile'],
    ['MyProfile'],
  ],
])('with %s, every login method opens the right page', async (_case, change, typed, released) => {
  const ways: [LoginWay, string[]][] = [
    [password, typed],
    [mpin, typed],
    [biometry, released],
  ];
  for (const [way, expected] of ways) {
    // Clears this mock alone: `pages` must show one login at a time, while `hideCode` keeps
    // counting up to three.
    jest.mocked(navigate).mockClear();
    await goOn(way, change);
    expect(pages()).toEqual(expected);
  }
  expect(hideCode).toHaveBeenCalledTimes(3);
});

test('a profile entered by staff opens for confirmation, with the password if one was used', async () => {
  service().answer('/signup/ActConfirmDetailsVerify', {
    status: 'success',
    findForward: 'tvoVadConfirmDetailsAftMig',
  });
  for (const way of [password, mpin]) {
    await goOn(way, { isMigrated: true });
    // For the login by MPIN this is undefined, as `mpin` has no password.
    const update = { d2dPassword: way.password };
    expect(context.setContext).toHaveBeenLastCalledWith(update, expect.any(Function));
  }
  expect(pages()).toEqual(['MyProfileD2D', 'MyProfileD2D']);
});

test('a migrated customer is not asked for business documents', async () => {
  // There is no `executiveId` here, and `isMigrated` compares with null only, so the customer
  // counts as migrated. `duePage` then drops `LNSuccessBusiness`, and the send-money home opens.
  const answer = { status: 'success', findForward: 'lnkycuploadBusiness' };
  service().answer('/signup/postLoginCalculation', answer);
  await goOn(password);
  expect(pages()).toEqual([home]);
});

test('the customer details in the responses are stored', async () => {
  await goOn(mpin, { accountType: 'BUSINESS', riskFlag: undefined });
  expect(await getPrefData('signin_otp_verified')).toBe(true);
  expect(await getPrefData('account_type')).toBe('BUSINESS');
  expect(await getPrefData('cust_type')).toBe('BUSINESS');
  // `riskFlag` stores "NA" for null or 'null' but nothing for a missing flag, so the response has
  // to carry an explicit null.
  expect(await getPrefData('Customer_risk_rate_flag')).toBe('NA');
  expect(await getPrefData('currency_value')).toBe('EUR');
  expect(await getPrefData('transfer_type')).toEqual({
    lnStatus: 'defaultTransfer',
    loginType: 'direct',
  });
  expect(context.setContext).toHaveBeenCalledWith(
    expect.objectContaining({ lastLoginTime: expect.any(String), senderAmt: undefined }),
  );
});

test('every login method stores the documents due from a business, and clears earlier ones', async () => {
  for (const way of [password, mpin, biometry]) {
    await goOn(way, { documentsDue: ['Board Resolution'] });
    expect(await getPrefData('ln_success_file_status')).toHaveLength(6);
    // Storage is not cleared between the two logins, so the old list goes away only because
    // `calculated` returns the key with undefined instead of omitting it.
    await goOn(way, { documentsDue: undefined });
    expect(await getPrefData('ln_success_file_status')).toBeUndefined();
  }
});

test('every login method stores the same customer details, even if the last request fails', async () => {
  const french = { residence: residences.france, identityCheck: 'passed' } as const;
  // Kept because the failing login below removes the occupation from the customer, and the next
  // round needs it back.
  const { occupation } = findAsha(service());
  const read = async () => ({
    ...(await readCustomer()),
    transfer: await getPrefData('transfer_type'),
  });
  for (const way of [password, mpin, biometry]) {
    await goOn(way, { ...french, occupation });
    const usual = await read();
    expect(usual).toMatchObject({
      ...{ currency: 'EUR', countryFlag: 'FRC' },
      transfer: { lnStatus: 'defaultTransfer', loginType: 'direct' },
    });
    // Another customer signs in on the same device.
    await goOn(way, { residence: residences.denmark, identityCheck: 'documentsDue' });
    expect(await read()).toMatchObject({ currency: 'DKK', transfer: { loginType: 'login' } });
    // Without this, values left by the earlier logins could make the comparison below pass.
    await clearStorage();

    service().refuse('/signup/postLoginCalculation', 500, { times: 1 });
    // Without an occupation, `MyProfile` opens before the calculation is requested, so the refused
    // request can no longer stop the login.
    await goOn(way, { ...french, occupation: undefined });
    expect(await read()).toEqual(usual);
    Object.assign(findAsha(service()), { occupation });
  }
});

/**
 * Repeats the text of `unable` in `postLogin.ts`, which is not exported.
 */
const unable = 'Please try after some time';

// In the first case the missing occupation has no effect, because the refusal comes before the
// details are checked. The calculation fails in two cases: with nothing missing it ends the login,
// but with `MyProfile` already open `keepCalculation` ignores the failure.
test.each<[string, Partial<Customer>, firstToast: string, string[]]>([
  ['/login/PostLoginService', { occupation: undefined }, 'Login Unsuccessful', []],
  ['/mpin/mpinExists', {}, unable, []],
  ['/signup/postLoginCalculation', {}, unable, []],
  ['/signup/ActConfirmDetailsVerify', { isMigrated: true }, unable, []],
  [
    '/signup/postLoginCalculation',
    { occupation: undefined },
    'Please fill occupation details',
    ['MyProfile'],
  ],
])(
  'if %s fails, the customer is signed in only if a page has opened',
  async (path, change, toast, open) => {
    service().answer(path, { status: 'error' });
    // Biometry is the one way that sends all four requests, so each path in the table can fail.
    await goOn(biometry, change);
    expect(toasts()[0]).toBe(toast);
    expect(pages()).toEqual(open);
    expect(hideCode).toHaveBeenCalledTimes(1);
    expect((await getPrefData('signin_otp_verified')) === true).toBe(open.length > 0);
    // A failed login must leave no key at all in storage, not just an unset sign-in flag.
    expect((await AsyncStorage.getAllKeys()).length > 0).toBe(open.length > 0);
  },
);
