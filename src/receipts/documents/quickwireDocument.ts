/*
 * Turns a receipt into a two-step HTML instruction sheet and a file name for it. The tracking
 * number is worked out once and then serves as the page title, as input to the table of payment
 * details and as the base of the file name.
 */
import { escapeHtml } from '#/core/html';
import { messages } from '#/core/tables/messages';
import { trackingNumberOf } from '#/receipts/receiptFacts';
import type { ReceiptData } from '#/receipts/receiptRequests';
import { transferOrder } from '#/receipts/transferOrder';
import { documentPage, fileNameOf, line, table } from './documentPage';
import pictures from './pictures.json';

/**
 * Inserts the picture and the title unescaped, so pass only constants. The size is in pixels,
 * width first.
 */
const step = (picture: string, [width, height]: [number, number], title: string) =>
  `<div class="step"><img src="${picture}" alt="" width="${width}" height="${height}"><h2>${title}</h2></div>`;

/** Returns the printable instructions for paying for a transfer manually. */
export function quickwireDocument(receipt: ReceiptData, currency = '') {
  const { receName, RemAccountNumber } = receipt;
  const trackingNumber = trackingNumberOf(receipt);
  // Names and account numbers are escaped here because `documentPage` inserts its content as it
  // stands; `line` escapes the table cells itself.
  const html = documentPage(
    trackingNumber ?? '',
    `<div id="contentToPrint0" class="steps">
<h1>Follow the steps below to complete your transfer to ${escapeHtml(receName)}</h1>
${step(pictures.login, [31, 42], 'Step 1')}
<p>Login to your bank's internet banking. Go to funds transfer and select your account number ${escapeHtml(RemAccountNumber)} to send funds.</p>
${step(pictures.transfer, [41, 45], 'Step 2')}
<p>Initiate a transfer by entering below mandatory details:</p>
${table(...transferOrder(receipt, trackingNumber, currency).map(([label, value]) => line(label, value)))}
<p class="band">Post receipt of funds, ${escapeHtml(receName)}'s account will be credited within 1 working day</p>
</div>
<p id="contentToPrint1" class="note"><b>Kindly Note:</b><br>${escapeHtml(messages.KINDLY_NOTE_VAD1)}</p>`,
  );
  // Throws if the tracking number is missing, so no sheet with an empty title is returned.
  return { name: fileNameOf(trackingNumber), html };
}
