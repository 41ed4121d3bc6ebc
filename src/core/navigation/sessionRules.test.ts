import { isSessionKept } from './sessionRules';

const load = { isSignedIn: true, isMarked: false, hasHandOff: false, isPaying: false };

test.each([
  [
    'nothing is stored',
    { isSignedIn: false, isMarked: true, hasHandOff: true, isPaying: true },
    false,
  ],
  ['another tab signed in', {}, false],
  ['the tab showed the signed-in side', { isMarked: true }, true],
  ['a partner returns the customer', { hasHandOff: true, page: 'ManageMyAccounts' }, true],
  ['a partner is at work, but the start page loads', { hasHandOff: true, page: 'HomePage' }, false],
  ['a partner is at work, but the address is unknown', { hasHandOff: true }, false],
  ['a bank returns the customer', { isPaying: true, page: 'ThankYouPage' }, true],
  ['a bank reports a failure', { isPaying: true, page: 'TrustlyFailure' }, true],
  ['a bank is at work, but another page loads', { isPaying: true, page: 'MyProfile' }, false],
] as const)('when %s, the load of the page keeps the session or not', (_case, change, isKept) => {
  expect(isSessionKept({ ...load, ...change })).toBe(isKept);
});
