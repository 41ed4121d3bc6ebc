import { storePrefData } from '#/core/store/deviceStore';
import { nameWithoutAccount, readSummary, inDecimals } from './transferSummary';

test.each([
  ['Asha Rao A/c No. XXXX1234', 'Asha Rao'],
  ['Asha Rao', 'Asha Rao'],
  ['A/c No. XXXX1234', 'A/c No. XXXX1234'],
  [undefined, ''],
])('reads the name in %s', (name, expected) => expect(nameWithoutAccount(name)).toBe(expected));

test.each([
  [1000, '1000.00'],
  ['99.999', '100.00'],
  [0, undefined],
  ['1,234.5', undefined],
  [undefined, undefined],
])('writes the amount %s as %s', (amount, expected) => expect(inDecimals(amount)).toBe(expected));

describe('readSummary', () => {
  const selectedRecipientAccount = { BENENAME: 'Asha Rao A/c No. XXXX1234', ACCNO: '001234' };
  const selectedPurposeForTransfer = { value: 'Education' };
  const choices = { selectedRecipientAccount, selectedPurposeForTransfer };

  beforeEach(() => {
    const price = { senderAmt: 1000, receiverAmt: '89,798.75', sendMoneyAmountWithoutCharge: 995 };
    storePrefData('currencyConverter', price);
    storePrefData('currency_value', 'EUR');
  });

  it('shows what is sent and what arrives', async () => {
    expect(await readSummary(choices)).toEqual({
      recipientName: 'Asha Rao',
      amountToSend: 'EUR 1000.00',
      amountToReceive: 'INR 89,798.75',
      purpose: 'Education',
      recipientAccount: '001234',
    });
  });

  it('leads to the page on which something is missing, the price first', async () => {
    expect(await readSummary({ selectedRecipientAccount })).toBe('SelectAccountDetails');
    expect(await readSummary({ selectedPurposeForTransfer })).toBe('SelectAccountDetails');
    storePrefData('currencyConverter', { senderAmt: 1000, receiverAmt: '' });
    expect(await readSummary({})).toBe('SendMoneyForRegUser');
  });
});
