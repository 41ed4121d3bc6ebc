/*
 * Checks how a rewards summary is turned into tier cards, a class, notes and yearly figures. The
 * cases concentrate on the service's loose values: class names in differing case, zero as a number
 * or a text, and missing figures.
 */
import type { RewardsSummary } from './rewardsRequests';
import { classOf, factsOf, nextTierNote, stayNote, tierCards } from './tiers';

// Statuses are listed from Blue to Platinum, with "-" for none. Gold has index 2, so three cards
// are reached and Platinum is pending; Platinum itself has no successor. "SILVER" matches no tier
// name, so it gives the same result as no class.
test.each([
  ['Blue', 'active pending - -', 1],
  ['Gold', '- - active pending', 3],
  ['Platinum', '- - - active', 4],
  ['SILVER', '- - - -', 0],
  [undefined, '- - - -', 0],
])('shows the tier cards for the class %s', (current_class, statuses, reached) => {
  const cards = tierCards({ current_class });
  expect(cards.map(({ status = '-' }) => status).join(' ')).toBe(statuses);
  expect(cards.filter(({ isReached }) => isReached)).toHaveLength(reached);
});

// Matching is exact: only listed spellings count, so the all-lowercase form isn't recognised.
test.each([
  ['Complimit', 'Titanium'],
  ['COMPACTIVE', 'Titanium'],
  ['compactive', undefined],
  ['Silver', 'Silver'],
  ['SILVER', undefined],
])('reads the class %s as %s', (current_class, expected) => {
  expect(classOf({ current_class })).toBe(expected);
});

/**
 * Formatted dates contain an invisible word joiner after each hyphen, which would make them differ
 * from the plain texts expected here. An undefined note stays undefined.
 */
const withoutJoiners = (text?: string) => text?.replaceAll('\u2060', '');

const silver: RewardsSummary = { current_class: 'Silver', updated_at: '2026-12-31' };

test.each([
  [
    3,
    '0.00',
    'To get to Gold tier Make 3 transactions',
    'To stay on Silver tier Make 3 more transactions by 31-Dec-2026',
  ],
  [
    '',
    250,
    'To get to Gold tier Make transactions worth $250',
    'To stay on Silver tier Make transactions worth $250 by 31-Dec-2026',
  ],
  [
    '3',
    '250.5',
    'To get to Gold tier Make 3 more transactions worth $250.5 by 31-Dec-2026',
    'To stay on Silver tier Make 3 more transactions worth $250.5 by 31-Dec-2026',
  ],
  ['0', 0, 'You are in our highest tier', ''],
  [null, undefined, undefined, undefined],
])('describes the %s transactions worth %s that are still needed', (count, amount, next, stay) => {
  // The same two figures fill both pairs, so one row tests the next-tier note and the stay note
  // together.
  const missing = {
    ...silver,
    PendTxnToNxtClass: count,
    PendTxnVolToNxtClass: amount,
    l_totalreqtxntocurrclass: count,
    l_totalreqtxnvoltocurrclass: amount,
  };
  expect(withoutJoiners(nextTierNote(missing, 'Gold'))).toBe(next);
  expect(withoutJoiners(stayNote(missing))).toBe(stay);
});

test('returns the figures of the year only if its dates and amount are known', () => {
  const known = { ...silver, created_at: 'N/A', num_transaction: 0, transaction_volume: '0' };
  const values = factsOf(known)?.map(({ value }) => withoutJoiners(value));
  // A count of 0 is shown as "NA", whereas the text "0" is truthy and gives "$0". The number 0
  // counts as a missing amount, as the next check shows.
  expect(values).toEqual(['NA to 31-Dec-2026', 'NA', '$0']);
  expect(factsOf({ ...known, transaction_volume: 0 })).toBeUndefined();
  expect(factsOf({ ...known, updated_at: '' })).toBeUndefined();
});
