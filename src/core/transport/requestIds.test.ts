/*
 * Checks how request ids are derived from the clock and a counter, how random pass phrases and
 * padding are drawn, and how a pending request gives its phrase back once. The first test fixes
 * `Date.now`, which is restored after each test.
 */
import {
  createRequestIds,
  drawPassPhrase,
  generateSecreteKey,
  PendingRequests,
} from './requestIds';

afterEach(() => jest.restoreAllMocks());

// With a fixed clock, both parts of an id are prefixes of one base-36 fraction. In the first row
// it is about 0.354, so the parts have 3 + 1 and 3 + 2 characters: `cq9c` and `cq9cn`, followed by
// the counter 12.
test.each([
  [1700000000000, 12, 'cq9ccq9cn12'],
  [1750000000123, 3, 'r9xhpr88r9xhpr8853'],
])('at the time %d, the request with the counter %d gets the id %s', (time, counter, requestId) => {
  jest.spyOn(Date, 'now').mockReturnValue(time);
  expect(createRequestIds(counter, 'phrase').requestId).toBe(requestId);
});

test('pass phrases are 26 random base-36 digits, and secrets are padded with letters', () => {
  const phrases = Array.from({ length: 200 }, drawPassPhrase);
  expect(new Set(phrases).size).toBe(200);
  // 200 phrases have 5200 characters, so a missing digit would practically never be chance.
  expect(new Set(phrases.join('')).size).toBe(36);
  for (const phrase of phrases) expect(phrase).toMatch(/^[0-9a-z]{26}$/);
  expect(generateSecreteKey(500)).toMatch(/^[A-Za-z]{500}$/);
  expect(generateSecreteKey(0)).toBe('');
});

test('each request id returns its own pass phrase, and only once', () => {
  const pending = new PendingRequests();
  const pairs = ['first', 'second', 'third'].map((phrase, i) => createRequestIds(i, phrase));
  for (const pair of pairs) pending.add(pair);
  const [first = '', second = '', third = ''] = pairs.map((pair) => pair.requestId);
  expect(pending.changeTransactionId('unknown')).toBe('');
  // Taken out of order, because the lookup goes by id and not by the order of adding.
  expect(pending.changeTransactionId(third)).toBe('third');
  expect(pending.changeTransactionId(first)).toBe('first');
  expect(pending.changeTransactionId(first)).toBe('');
  expect(pending.changeTransactionId(second)).toBe('second');
});
