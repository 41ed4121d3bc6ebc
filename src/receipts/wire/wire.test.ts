/*
 * Checks the printed HTML and the facts behind it: complete receipts have to print exact amounts
 * and dates, while incomplete ones may be shown but not printed.
 */
import type { ReceiptData } from '#/receipts/receiptRequests';
import { tidalDocument } from './tidalDocument';
import { bankInstructions, debitRequest, wireFacts, wireTables } from './wireForm';

const receipt: ReceiptData = {
  trackNo: 'G2N1',
  transDate: '2024-05-30 10:15:00',
  amount: '12500',
  currCode: 'SEK',
  remiAccountDesc: 'Salary 1234',
  corrBankName: 'Collection Bank',
  corrBankAddress: '1 Main <b>St</b>',
  beneAddress: [{ BENENAME: 'Asha <script>', ADDRESS: 'Pune' }],
  resValidityDate: [{ VDATE: '2024-12-31' }],
};

test('prints the currency and the day after the validity date, and escapes typed text', () => {
  const { name, html } = tidalDocument(receipt);
  expect(name).toBe('TidalReciept');
  expect(html).toContain('exact foreign currency amount of SEK 12500 on or before 01 Jan 2025 ');
  expect(html).toContain('Collection Bank 1 Main &#60;b&#62;St');
  expect(html).not.toMatch(/<script>|Pune/);
  // The amount is expected three times, each with its currency: in the tables of both copies and
  // in the note about the deadline.
  expect(html.match(/\w+ 12500/g)).toEqual(Array(3).fill('SEK 12500'));
  expect(tidalDocument({ ...receipt, currCode: '' }).html).toContain('<td>USD 12500</td>');
});

test('leaves missing values blank on screen, but does not print without them', () => {
  // Nearly everything is missing here, and the account starts with the word "null", which must not
  // reach the customer either.
  const facts = wireFacts({ remiAccountDesc: 'null 1234' });
  const shown = [facts, wireTables(facts), debitRequest(facts), bankInstructions(facts)];
  expect(JSON.stringify(shown)).not.toMatch(/null|undefined|NaN|Invalid/);
  expect(() => tidalDocument({ ...receipt, resValidityDate: [] })).toThrow('no validity date');
  expect(() => tidalDocument({ ...receipt, beneAddress: null })).toThrow('no beneficiary');
});
