/*
 * Checks what emptying the send field changes, and how a limit response becomes permission to
 * price, an error and a notice or toast. Both functions only map input to a result, so no service
 * is needed.
 */
import { readLimit } from './sendAmount';
import { typeAmount } from './transferPrice';

test('clears both amounts when the field is emptied, without waiting for a price', () => {
  expect(typeAmount('')).toEqual({
    sendMoneyAmount: 0,
    receivedAmount: 0,
    sendMoneyError: '',
    isAmountChanged: false,
    disableSendMoneyButton: false,
  });
});

const invalid = 'Please enter a valid amount';

// An allowed amount can still carry an error: the minimum-amount message arrives with "success"
// and is repeated below the field.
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
  ['fail', '', { isAllowed: false, error: invalid, notice: invalid }],
])('reads the limit response "%s" with "%s"', (status, message, expected) => {
  // Extra properties are ignored, so isToldByField need not be listed.
  expect(readLimit({ status, message })).toMatchObject(expected);
});
