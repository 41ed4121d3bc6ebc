import { escapeHtml } from '#/core/html';
import { amountText, factsOf } from '#/receipts/receiptFacts';
import type { ReceiptData } from '#/receipts/receiptRequests';
import { getParsedDate } from '#/ui/dateFormat';
import { documentPage, fileNameOf, line, table } from './documentPage';

/** An amount as the service words it, with a sign before it; nothing when there is none. */
const worded = (sign: string, amount: unknown, currency: string) =>
  amountText(amount) && `${sign}${String(amount)} ${currency}`;

/** The printed receipt of a transfer. */
export function receiptDocument(receipt: ReceiptData, senderName: string, status?: string) {
  const { currCode = '', product } = receipt;
  const facts = factsOf(receipt, status);
  const total = (label: string, value: string) =>
    line(label, value).replace('<tr>', '<tr class="total">');
  const received = amountText(product?.beneamount);
  const converted = received && Number(received) - Number(amountText(facts.benefit) || 0);
  const html = documentPage(
    facts.trackingNumber,
    `${table(
      line('Trans. Initiation Date:', getParsedDate(receipt.transDate)),
      line('Purpose of Payment:', facts.purpose),
      line(facts.deliveryLabel, facts.delivery),
      line('Transfer Type:', 'Online'),
      line('Tracking Number:', facts.trackingNumber),
      line(
        'Exchange Rate:',
        amountText(facts.rate) && `1.00 ${currCode || 'EUR'} = ${String(facts.rate)} INR`,
        '(Exchange Rate is rounded off)',
      ),
    )}
<div class="columns">
  <div><h2>Sender</h2>${escapeHtml(senderName)}<br>${escapeHtml(facts.senderAccount)}</div>
  <div><h2>Receiver</h2>${escapeHtml(receipt.receName)}<br><br>${escapeHtml(receipt.BANKNAMEVAR)}<br>A/c No. ${escapeHtml(receipt.BANKACCNUM)}</div>
</div>
<div class="columns">
  ${table(
    line('Transfer Amount:', facts.transferAmount),
    line('Transfer Fees:', worded('- ', facts.fee, currCode)),
    total('Amount to convert:', facts.amountToConvert),
  )}
  ${table(
    line('Converted Amount:', converted === '' ? '' : `${converted.toFixed(2)} INR`),
    line('TVO benefit:', worded('+ ', facts.benefit, 'INR')),
    total('Total to Recipient*:', worded('', product?.beneamount, 'INR')),
  )}
</div>`,
  );
  return { name: fileNameOf(facts.trackingNumber), html };
}
