import { statementError } from './statementDates';
import { awaitsWire, findTransactions, mayCancel, summaryOf } from './transactionRows';

const [vikram, meena, nameless] = [
  { TRACKNO: 'G2N10000031', NAME: 'Vikram Rao' },
  { TRACKNO: 'H7K10000022', NAME: 'Meena Iyer' },
  { TRACKNO: 'H7K10000014' },
];

it.each([
  ['g2n', [vikram]],
  [' IYER ', [meena]],
  ['h7k', [meena, nameless]],
  ['nobody', []],
  ['  ', [vikram, meena, nameless]],
])('searching "%s" finds numbers and recipients in any letter case', (text, found) => {
  expect(findTransactions([vikram, meena, nameless], text)).toEqual(found);
});

it('shows amount and status together, and offers to cancel only what has not been paid', () => {
  const awaited = { TRACKNO: 'G2N10000031', AMOUNT: '250.00 EUR', STATDESC: 'Request Received' };
  expect(summaryOf(awaited)).toBe('250.00 EUR - Funds awaited');
  expect(summaryOf({ ...awaited, AMOUNT: '' })).toBe('');
  expect(summaryOf({ AMOUNT: '250.00 EUR' })).toBe('250.00 EUR');

  expect(mayCancel(awaited)).toBe(true);
  expect(mayCancel({ ...awaited, STATDESC: 'REQUEST RECEIVED' })).toBe(false);
  expect(mayCancel({ ...awaited, TRACKNO: 'H7K10000031' })).toBe(false);
  expect(mayCancel({ STATDESC: 'Request Received' })).toBe(false);
});

it.each([
  ['Quickwire', 'REQUEST RECEIVED', true],
  ['QUICKWIRE', 'Paid', false],
  ['Online Transfer', 'Request Received', false],
  [undefined, undefined, false],
])('a %s transfer in the state %s has instructions: %s', (PRODUCTDESC, STATDESC, expected) => {
  expect(awaitsWire({ PRODUCTDESC, STATDESC })).toBe(expected);
});

it('takes a statement of one day or more', () => {
  const day = '2024-05-02';
  expect(statementError({})).toBe('Please select from date and to date');
  expect(statementError({ to: day })).toBe('Please select from date');
  expect(statementError({ from: day })).toBe('Please select to date');
  expect(statementError({ from: day, to: day })).toBeUndefined();
  expect(statementError({ from: '2024-05-03', to: day })).toBe('To date should be greater');
});
