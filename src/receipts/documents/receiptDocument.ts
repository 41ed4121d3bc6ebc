/*
 * Lays out a transfer receipt as printable HTML: a summary table, the two parties side by side,
 * and the sums sent and received below them. `receiptDocument` collects the values and hands them
 * to `receiptPage`, which knows only the layout and takes optional notes as well. Plain facts are
 * escaped when they become table cells, whereas the parties and notes must arrive as finished
 * HTML.
 */
import { escapeHtml } from '#/core/html';
import { messages } from '#/core/tables/messages';
import { amountText, convertedText, factsOf } from '#/receipts/receiptFacts';
import type { ReceiptData } from '#/receipts/receiptRequests';
import { getParsedDate } from '#/ui/dateFormat';
import { documentPage, type Fact, fileNameOf, line, lineOf, table, total } from './documentPage';

const texts = messages.Print_Reciept;

/**
 * The fields mix plain values with finished HTML. Only `summary` is still escaped by the page.
 */
interface Sides {
  /** One array of facts per table row. */
  summary: Fact[][];
  /** HTML. */
  sender: string;
  receiver: string;
  /**
   * Rows built with `line` or `total`; a bare text here would land in the table without a cell.
   */
  sent: string[];
  received: string[];
  /** HTML. */
  notes?: string;
}

/** Returns a printable receipt. `sent` and `received` are table rows. */
export const receiptPage = (title: string, { summary, sent, received, ...sides }: Sides) =>
  documentPage(
    title,
    `${table(...summary.map(lineOf))}
<div class="columns">
  <div><h2>Sender</h2>${sides.sender}</div>
  <div><h2>Receiver</h2>${sides.receiver}</div>
</div>
<div class="columns">
  ${table(...sent)}
  ${table(...received)}
</div>
${sides.notes ?? ''}`,
  );

/** Returns an amount as the service sent it, with sign and currency, or an empty string. */
export const worded = (sign: string, amount: unknown, currency: string) =>
  amountText(amount) && `${sign}${String(amount)} ${currency}`;

/**
 * Escapes each value separately so that the line breaks between them remain markup.
 */
export const receiverOf = ({ receName, BANKNAMEVAR, BANKACCNUM }: ReceiptData) =>
  `${escapeHtml(receName)}<br><br>${escapeHtml(BANKNAMEVAR)}<br>A/c No. ${escapeHtml(BANKACCNUM)}`;

/** Returns the printable receipt of a transfer. */
export function receiptDocument(receipt: ReceiptData, senderName: string, status?: string) {
  // Without a currency the fee has none behind it, while the rate falls back to EUR: a rate of
  // 8.41 reads "1.00 EUR = 8.41 INR".
  const { currCode = '', product } = receipt;
  const facts = factsOf(receipt, status);
  const html = receiptPage(facts.trackingNumber, {
    summary: [
      [
        ['Trans. Initiation Date:', getParsedDate(receipt.transDate)],
        [texts.purposePayment, facts.purpose],
      ],
      [
        [facts.deliveryLabel, facts.delivery],
        [texts.typeTransfer, texts.typeTransferValue],
      ],
      [
        [texts.trackingNo, facts.trackingNumber],
        [
          texts.rateExchange,
          amountText(facts.rate) && `1.00 ${currCode || 'EUR'} = ${String(facts.rate)} INR`,
          '(Exchange Rate is rounded off)',
        ],
      ],
    ],
    sender: `${escapeHtml(senderName)}<br>${escapeHtml(facts.senderAccount)}`,
    receiver: receiverOf(receipt),
    sent: [
      line('Transfer Amount:', facts.transferAmount),
      line('Transfer Fees:', worded('- ', facts.fee, currCode)),
      total('Amount to convert:', facts.amountToConvert),
    ],
    received: [
      line('Converted Amount:', convertedText(product?.beneamount, facts.benefit)),
      line('TVO benefit:', worded('+ ', facts.benefit, 'INR')),
      total('Total to Recipient*:', worded('', product?.beneamount, 'INR')),
    ],
  });
  // Throws when the tracking number has no usable character, so a receipt can't be saved without a
  // name.
  return { name: fileNameOf(facts.trackingNumber), html };
}
