/*
 * Checks the two pure functions behind the code dialog: the countdown texts for a given time since
 * sending, and the reaction to each kind of failure. Two sets of rules cover the variants, one
 * with a resend wait and two-digit minutes, the other without.
 */
import { RequestFailure } from '#/core/screen/ask';
import { Refusal, USUAL_FAILURE } from '#/core/screen/failures';
import { PageLeftError } from '#/core/screen/PageVisits';
import {
  CodeEnded,
  NoFurtherCode,
  readCodeClock,
  readCodeFailure,
  type CodeRules,
} from './codeRules';

const login: CodeRules = { validity: 300, resendWait: 20, hasTwoDigitMinutes: true };
const profile: CodeRules = { validity: 600 };

// One second is taken off the time passed. At 20.9 s, 19 seconds count, which leaves 281 s,
// "04:41", and a wait of "01". At 21 s the wait reaches 0 and becomes undefined.
test.each<[string, CodeRules, number, string, string | undefined, boolean]>([
  ['at the start', login, 0, '05:00', '20', false],
  ['in the first second', login, 1.9, '05:00', '20', false],
  ['after two seconds', login, 2, '04:59', '19', false],
  ['just before a resend is allowed', login, 20.9, '04:41', '01', false],
  ['when a resend is allowed', login, 21, '04:40', undefined, false],
  ['just before the end', login, 300.9, '00:01', undefined, false],
  ['at the end', login, 301, '00:00', undefined, true],
  ['after a night in the background', login, 40_000, '00:00', undefined, true],
  ['for a ten-minute code', profile, 0, '10:00', undefined, false],
  ['for a ten-minute code after a while', profile, 56, '9:05', undefined, false],
])('the countdowns are correct %s', (_when, rules, seconds, validity, resendWait, isOver) => {
  expect(readCodeClock(rules, seconds * 1000)).toEqual({ validity, resendWait, isOver });
});

/**
 * Not a Refusal, so the rules decide whether it closes the dialog.
 */
const lost = new RequestFailure({});

test.each<[string, CodeRules, unknown, object]>([
  ['a wrong code', profile, new Refusal('Wrong'), { text: 'Wrong', closes: false }],
  ['an ended attempt', profile, new CodeEnded('Too often'), { text: 'Too often', closes: true }],
  ['the last code', profile, new NoFurtherCode('No more'), { text: 'No more', isLastResend: true }],
  ['a lost response', profile, lost, { text: USUAL_FAILURE, closes: false }],
  [
    'a lost response with `closesWhenLost`',
    { ...profile, closesWhenLost: true },
    lost,
    { text: 'Unable to verify OTP', closes: true },
  ],
])('the dialog shows an error, or closes with one, after %s', (_what, rules, failure, result) => {
  // Compares just the listed properties, so a case names only those that matter to it.
  expect(readCodeFailure(rules, failure)).toMatchObject(result);
});

test('no message is shown if the customer has left the page', () => {
  // Without a text or `closes`, the dialog has nothing to react to.
  expect(readCodeFailure(profile, new PageLeftError())).toEqual({});
});
