/*
 * Checks the two directions between browser addresses and pages, then what opens in practice.
 * `pageAt` and `pathOf` translate without regard to who is asking, while `readAddress` also weighs
 * the `Start` and may choose another page. The tables therefore test plain matching first and
 * access afterwards.
 */
import { pageNames } from './pages';
import type { Start } from './start';
import { pageAt, pathOf, readAddress } from './webPaths';

/**
 * The starts build on each other, so `company` is also a customer whose session is kept.
 */
const visitor: Start = { endsSession: false };
const signingUp: Start = { ...visitor, hasSignUpCode: true };
const customer: Start = { ...visitor, isSessionKept: true };
const company: Start = { ...customer, isBusiness: true };

/**
 * Shortens a result to a string that fits a table row. The path appears only if `readAddress`
 * returns one, and parameters are left out.
 */
const opened = (address: string, start: Start) => {
  const { side, name, path } = readAddress(address, start);
  return [side === 'SignedInNavigator' ? 'in' : 'out', name, ...(path ? [path] : [])].join(' ');
};

test('every page has its own path, except that the two profiles share one', () => {
  // Goes from name to path and back. Both profiles give the same path, for which `pageAt` returns
  // the earlier one in the table of pages, so only the later one fails to return to itself.
  const others = pageNames.filter((name) => pageAt(pathOf(name, 'UK')) !== name);

  expect(others).toEqual(['MyProfileBusiness']);
});

// The rows fix the rules of matching: the country segment may be absent, a trailing slash is
// ignored, capitals count, and aliases work behind a country too.
test.each([
  ['/', 'HomePage'],
  ['/login', 'Registration'],
  ['/sign-up', 'RegistrationIndividual'],
  ['/registrationIndv', 'RegistrationIndividual'],
  ['/registrationbiz', 'RegistrationBusiness'],
  ['/de/profile', 'MyProfile'],
  ['/profile', 'MyProfile'],
  ['/usa/profile/', 'MyProfile'],
  ['/usa/Profile', undefined],
  ['/uk/SendMoney', 'SendMoneyForRegUser'],
  ['/uk/my-transaction', 'MyTransaction'],
  ['/uk/changePassword', 'ChangePassword'],
  ['/de/contact-us', 'ContactUs'],
  ['/thankYouPage', 'ThankYouPage'],
  ['/a/b/profile', undefined],
  ['/old/login/forgot-password', 'ForgotPassword'],
  ['/old/login/sign-up', 'RegistrationIndividual'],
  ['/old/login/now', 'Registration'],
  ['/Landing', undefined],
])('the path %s leads to %s', (path, name) => {
  expect(pageAt(path)).toBe(name);
});

/**
 * Where a refused or unknown address ends up. For a visitor this is the registration page, not the
 * `HomePage` that `/` opens.
 */
const outHome = 'out Registration';
const inHome = 'in SendMoneyForRegUser';

// `/logout` is the exception among the signed-out pages here: it opens for a customer too, where
// `/login` leads to the customer's home.
test.each([
  ['/', 'out HomePage', inHome],
  ['/?utm_source=a', 'out HomePage /?utm_source=a', inHome],
  ['/login', 'out Registration', inHome],
  ['/registration/business', 'out RegistrationBusiness', inHome],
  ['/personal-detail', outHome, inHome],
  ['/feedback?from=mail', 'out FeedBack', inHome],
  ['/logout', 'out Logout', 'out Logout'],
  ['/contact-us', 'out ContactUs', 'in ContactUs'],
  ['/usa/resetPasswordLink', 'out ResetPasswordLink', 'in ResetPasswordLink'],
  ['/usa/set-Mpin', outHome, 'in SetMpin'],
  ['/usa/my-recipients', outHome, 'in MyRecipientRequest'],
  ['/uk/my-recipients', outHome, 'in MyRecipientRequest'],
  ['/thankYouPage?id=7', outHome, 'in ThankYouPage'],
  ['/usa/profile', outHome, 'in MyProfile'],
  ['/nowhere', outHome, inHome],
  ['/usa/pay-bill', outHome, inHome],
])('%s opens "%s" for a visitor and "%s" for a customer', (address, forVisitor, forCustomer) => {
  expect([opened(address, visitor), opened(address, customer)]).toEqual([forVisitor, forCustomer]);
});

test('going back to /logout does not sign the customer out', () => {
  // Only `isRevisit` differs from the `/logout` row above, which opens `Logout` for the same
  // customer.
  expect(opened('/logout', { ...customer, isRevisit: true })).toBe(inHome);
});

test('the account type decides which profile opens, and a confirmed code opens the sign-up steps', () => {
  expect(opened('/usa/profile', company)).toBe('in MyProfileBusiness');
  expect(opened('/personal-detail', signingUp)).toBe('out PersonalDetail');
});

test.each([
  [
    '/registration?type=registration&leadId=5',
    'RegistrationIndividual',
    '/registration/sign-up',
    true,
  ],
  ['/registration/business?type=login&leadId=5', 'Registration', '/registration', false],
  ['/sign-up?type=other', 'RegistrationIndividual', '/registration/sign-up', true],
])('the link %s opens the pane %s and keeps its query', (address, name, path, showScreen) => {
  // The query's `type` outranks the pane in the address: `login` turns `/registration/business`
  // into `Registration`, while `other` changes nothing. The query is carried over whole, so
  // `/sign-up?type=other` becomes `/registration/sign-up?type=other`.
  expect(readAddress(address, visitor)).toMatchObject({
    name,
    path: `${path}?${address.split('?')[1]}`,
    params: { showScreen },
  });
});

test('refused and unknown addresses open the registration page without parameters', () => {
  for (const address of ['/usa/profile?id=1', '/nowhere?type=registration', '/personal-address']) {
    // `toEqual` would fail on a leftover path or parameters, so even `type=registration` has no
    // effect at an unknown address.
    expect(readAddress(address, visitor)).toEqual({
      side: 'SignedOutNavigator',
      name: 'Registration',
    });
  }
});

test('the country segment of a path depends on the location', () => {
  expect(pathOf('MyProfile', 'CAN')).toBe('/canada/profile');
  // A location need not have a segment of its own: `DE` gets `usa`, although `/de/profile` is
  // understood when read.
  expect(pathOf('MyProfile', 'DE')).toBe('/usa/profile');
  expect(pathOf('ManageMyAccounts', 'CAN')).toBe('/manage-my-account');
});
