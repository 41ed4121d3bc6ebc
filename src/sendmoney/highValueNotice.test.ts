/*
 * Pins the exact wording of the high-value message for each kind of limit tried here, once for an
 * individual and once for a business, and the text used without a limit.
 */
import { highValueMessage } from './highValueNotice';

// Each row holds a frequency, the individual's first line and the whole business text. "weekly"
// shows that case doesn't matter, and "once" is no known period, so it gets the wording per
// transfer. The uneven spaces count, because toBe compares every character.
test.each([
  [
    'DAILY',
    'Your daily transaction limit is USD 500 . As your cumulative transaction amount is more than USD 500 for the day, you will be directed towards the high value transfer process',
    'Your daily transaction limit is USD 500 . Your cumulative transaction amount is more than USD 500 for the day, hence kindly modify the transaction amount.',
  ],
  [
    'weekly',
    'Your weekly transaction limit is USD 500 . As your cumulative transaction amount for this week is more than USD 500 , you will be directed towards the high value transfer process',
    'Your weekly transaction limit is USD 500 . Your cumulative transaction amount for this week is more than USD 500, hence kindly modify the transaction amount.',
  ],
  [
    'YEARLY',
    'Your annual transaction limit is USD 500 . As your cumulative transaction amount for this year is more than USD 500 , you will be directed towards the high value transfer process',
    'Your annual transaction limit is USD 500 . Your cumulative transaction amount for this year is more than USD 500, hence kindly modify the transaction amount.',
  ],
  [
    'once',
    'You can transfer upto USD 500  per transaction. As you are transferring an amount of more than USD 500 , you will be directed towards the high value transfer process ',
    'You can transfer upto USD 500  per transaction. You are transferring an amount of more than USD 500, hence kindly modify the transaction amount.',
  ],
])('describes the limit "%s"', (frequency, forIndividual, forBusiness) => {
  const limit = { maxAmount: 500, frequency };
  // An individual's message has two lines: the first is compared in full, the second by its
  // beginning. A business message has no line break, so it is compared whole.
  const [notice, whatFollows] = highValueMessage({ ...limit, accountType: 'INDIVIDUAL' }).split(
    '\n',
  );
  expect(notice).toBe(forIndividual);
  expect(whatFollows).toMatch(/^At the end of high value transfer you will receive/);
  expect(highValueMessage({ ...limit, accountType: 'BUSINESS' })).toBe(forBusiness);
});

test('announces the redirect if there is no limit', () => {
  // Without a frequency the function returns before it looks at the account type, so a business
  // gets this text too.
  expect(highValueMessage({ accountType: 'BUSINESS' })).toMatch(/^You are being redirected/);
});
