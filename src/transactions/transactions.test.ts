/*
 * Checks the plain helpers behind the transaction pages: the search, a row's summary, the rules
 * for cancelling a transfer or offering wire instructions, and the check of a statement period.
 * Plain objects go in and returned values are compared, so nothing is rendered or mocked.
 */
import { statementError } from './statementDates';
import { awaitsWire, findTransactions, mayCancel, summaryOf } from './transactionRows';

const [vikram, meena, nameless] = [
  { TRACKNO: 'G2N10000031', NAME: 'Vikram Rao' },
  { TRACKNO: 'H7K10000022', NAME: 'Meena Iyer' },
  { TRACKNO: 'H7K10000014' },
];

// Spaces around the search text don't count, so a blank text keeps every row. The row without a
// `NAME` must still be found by its number.
it.each([
  ['g2n', [vikram]],
  [' IYER ', [meena]],
  ['h7k', [meena, nameless]],
  ['nobody', []],
  ['  ', [vikram, meena, nameless]],
])('finds numbers and recipients by "%s", ignoring case', (text, found) => {
  expect(findTransactions([vikram, meena, nameless], text)).toEqual(found);
});

it('shows the amount with the status, and offers to cancel only unpaid transfers', () => {
  const awaited = { TRACKNO: 'G2N10000031', AMOUNT: '250.00 EUR', STATDESC: 'Request Received' };
  expect(summaryOf(awaited)).toBe('250.00 EUR - Funds awaited');
  expect(summaryOf({ ...awaited, AMOUNT: '' })).toBe('');
  expect(summaryOf({ AMOUNT: '250.00 EUR' })).toBe('250.00 EUR');

  expect(mayCancel(awaited)).toBe(true);
  // Each case changes one thing: the status is compared with its case, the number's prefix
  // matters, and a row without a number can't be cancelled.
  expect(mayCancel({ ...awaited, STATDESC: 'REQUEST RECEIVED' })).toBe(false);
  expect(mayCancel({ ...awaited, TRACKNO: 'H7K10000031' })).toBe(false);
  expect(mayCancel({ STATDESC: 'Request Received' })).toBe(false);
});

// Here, unlike in `mayCancel`, the state's case is ignored.
it.each([
  ['Quickwire', 'REQUEST RECEIVED', true],
  ['QUICKWIRE', 'Paid', false],
  ['Online Transfer', 'Request Received', false],
  [undefined, undefined, false],
])(
  'offers instructions for the product %s in the state %s: %s',
  (PRODUCTDESC, STATDESC, expected) => {
    expect(awaitsWire({ PRODUCTDESC, STATDESC })).toBe(expected);
  },
);

it('accepts a statement period of one day or more', () => {
  const day = '2024-05-02';
  expect(statementError({})).toBe('Please select from date and to date');
  expect(statementError({ to: day })).toBe('Please select from date');
  expect(statementError({ from: day })).toBe('Please select to date');
  // Both ends count, so the same date twice is a period of one day.
  expect(statementError({ from: day, to: day })).toBeUndefined();
  expect(statementError({ from: '2024-05-03', to: day })).toBe('To date should be greater');
});
