/*
 * Checks the HTML handed to the print service, and that a rejected print dialog does not surface
 * as an error.
 */
import { printAsync, printToFileAsync } from 'expo-print';
import { printHTML, printPDF } from './ReceiptPrinter';

// Jest moves this above the imports, so `ReceiptPrinter` already receives the fakes.
jest.mock('expo-print', () => ({
  printToFileAsync: jest.fn(async () => ({ uri: 'file:///receipt.pdf' })),
  printAsync: jest.fn(async () => {
    throw new Error('The customer has closed the dialog');
  }),
}));

test('prints a receipt with its total and notes, and ignores a closed print dialog', async () => {
  // The fee of 2.5 on 100.00 leads to the expected 102.50, and the tag in the name shows whether
  // texts are escaped.
  const receipt = {
    productId: '100001',
    transDate: '2024-01-05 10:15:00',
    txnAmount: '100.00',
    currCode: 'SEK',
    receName: 'Asha <b>',
    product: { trackNo: 'G2N1', commision: '2.5', exchrate: '8.41' },
  };
  await printPDF({ receipt, senderName: 'Maya' });
  const html = jest.mocked(printToFileAsync).mock.calls[0]?.[0]?.html ?? '';
  for (const text of ['>5-Jan-2024<', '1.00 SEK = 8.41 INR', '102.50 SEK', 'Asha &#60;b&#62;']) {
    expect(html).toContain(text);
  }
  expect(html).toContain('the exact amount of  100.00 SEK on or before 07 Jan 2024 ');
  expect(html).not.toMatch(/undefined|null|NaN/);
  await printHTML();
  // The first call prints the file just written, the second passes HTML directly.
  expect(jest.mocked(printAsync).mock.calls).toEqual([
    [{ uri: 'file:///receipt.pdf' }],
    [{ html: expect.stringContaining('SAMPLE00000') }],
  ]);
});
