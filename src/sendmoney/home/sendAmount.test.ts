import { isSendAmount, readLimit } from './sendAmount';
import { typeAmount } from './transferPrice';

test.each([
  ['12.34', true],
  ['12.', true],
  ['.5', true],
  ['0', true],
  ['1000000', true],
  ['14430014', true],
  ['14430014.01', false],
  ['14430015', false],
  ['12.345', false],
  ['1,5', false],
  ['1 000', false],
  ['-1', false],
  ['1e5', false],
  ['.', false],
])('the send field takes "%s": %s', (text, expected) => {
  expect(isSendAmount(text)).toBe(expected);
  expect(typeAmount(text) !== undefined).toBe(expected);
});

test('an emptied field shows nothing on both sides and waits for no price', () => {
  expect(typeAmount('')).toEqual({
    sendMoneyAmount: 0,
    receivedAmount: 0,
    sendMoneyError: '',
    isAmountChanged: false,
    disableSendMoneyButton: false,
  });
});

const invalid = 'Please enter a valid amount';

test.each([
  ['success', 'Amount is valid', { isAllowed: true, error: '' }],
  ['success', undefined, { isAllowed: true, error: '' }],
  [
    'success',
    'A floating rate will be applied to the transfer.',
    { isAllowed: true, error: '', toast: { message: expect.stringContaining('floating') } },
  ],
  [
    'success',
    'Transfer amount cannot be less than 10 EUR',
    {
      isAllowed: true,
      error: `${invalid}. Transfer amount cannot be less than 10 EUR`,
      toast: { errortype: 'error' },
    },
  ],
  ['fail', 'Too much', { isAllowed: false, error: invalid, notice: 'Too much' }],
])('a limit answer "%s" with "%s"', (status, message, expected) => {
  expect(readLimit({ status, message })).toMatchObject(expected);
});
