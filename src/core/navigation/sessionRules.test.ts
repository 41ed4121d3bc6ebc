/*
 * Runs `isSessionKept` on one base page load with a small change per case, so each row shows which
 * facts tip the decision.
 */
import { isSessionKept } from './sessionRules';

/**
 * On its own this load gives false, so a case that expects true owes it to its change alone.
 */
const load = { isSignedIn: true, isMarked: false, hasHandOff: false, isPaying: false };

test.each([
  [
    'has no session to continue if none is stored',
    { isSignedIn: false, isMarked: true, hasHandOff: true, isPaying: true },
    false,
  ],
  ['does not continue a session from another tab', {}, false],
  ['continues the session of the same tab', { isMarked: true }, true],
  [
    'continues the session when a partner sends the customer back',
    { hasHandOff: true, page: 'ManageMyAccounts' },
    true,
  ],
  [
    'does not continue the session on the start page during a hand-off',
    { hasHandOff: true, page: 'HomePage' },
    false,
  ],
  [
    'does not continue the session at an unknown address during a hand-off',
    { hasHandOff: true },
    false,
  ],
  [
    'continues the session when a bank sends the customer back',
    { isPaying: true, page: 'ThankYouPage' },
    true,
  ],
  [
    'continues the session when a bank reports a failure',
    { isPaying: true, page: 'TrustlyFailure' },
    true,
  ],
  [
    'does not continue the session on other pages during a payment',
    { isPaying: true, page: 'MyProfile' },
    false,
  ],
] as const)('a page load %s', (_case, change, isKept) => {
  // The change is spread last and so wins: `{ isMarked: true }` leaves `isSignedIn` true and
  // `page` undefined, which is enough for true.
  expect(isSessionKept({ ...load, ...change })).toBe(isKept);
});
