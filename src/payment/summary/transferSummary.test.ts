/*
 * Pins down how a transfer becomes the text on the confirmation page, and which page an incomplete
 * one leads to.
 */
import { priceOf } from '#/sendmoney/transferForTests';
import { inDecimals, nameWithoutAccount, summaryOf } from './transferSummary';

// In the first row "A/c" starts at index 9, so the first 8 characters remain. At index 0 no name
// precedes it, and the text stays whole.
test.each([
  ['Asha Rao A/c No. XXXX1234', 'Asha Rao'],
  ['Asha Rao', 'Asha Rao'],
  ['A/c No. XXXX1234', 'A/c No. XXXX1234'],
  [undefined, ''],
])('reads the name in %s', (name, expected) => expect(nameWithoutAccount(name)).toBe(expected));

// Zero and "1,234.5", which `Number` reads as NaN, give undefined, so that `summaryOf` falls back
// to the raw amount.
test.each([
  [1000, '1000.00'],
  ['99.999', '100.00'],
  [0, undefined],
  ['1,234.5', undefined],
  [undefined, undefined],
])('formats the amount %s as %s', (amount, expected) => expect(inDecimals(amount)).toBe(expected));

describe('summaryOf', () => {
  const selectedRecipientAccount = { BENENAME: 'Asha Rao A/c No. XXXX1234', ACCNO: '001234' };
  const selectedPurposeForTransfer = { value: 'Education' };
  const landingInfoBeanObj = priceOf(1000);

  it('shows the amounts to send and to receive from the current price', () => {
    const choices = { selectedRecipientAccount, selectedPurposeForTransfer };
    expect(summaryOf({ landingInfoBeanObj, ...choices }, 'EUR')).toEqual({
      recipientName: 'Asha Rao',
      amountToSend: 'EUR 995.00',
      amountToReceive: 'INR 89550.00',
      purpose: 'Education',
      recipientAccount: '001234',
    });
  });

  // The last case lacks recipient and purpose too, yet leads to the price page, which proves the
  // order of the checks.
  it('returns the page where something is missing, starting with the price', () => {
    const leadsTo = (transfer: Parameters<typeof summaryOf>[0]) => summaryOf(transfer);
    expect(leadsTo({ landingInfoBeanObj, selectedRecipientAccount })).toBe('SelectAccountDetails');
    expect(leadsTo({ landingInfoBeanObj, selectedPurposeForTransfer })).toBe(
      'SelectAccountDetails',
    );
    expect(leadsTo({ landingInfoBeanObj: { l_fcyAmtWtChrgs: 1000 } })).toBe('SendMoneyForRegUser');
  });
});
