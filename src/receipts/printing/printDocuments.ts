// Not used by any page. The receipt that customers get is `receiptDocument`.
import { escapeHtml } from '#/core/html';
import { messages } from '#/core/tables/messages';
import { disclosureTexts } from '#/receipts/disclosureTexts';
import { line, total } from '#/receipts/documents/documentPage';
import { receiptPage, receiverOf, worded } from '#/receipts/documents/receiptDocument';
import { amountText, factsOf, isTidal, type ReceiptFacts } from '#/receipts/receiptFacts';
import { HOLIDAY_LINK, notesOf, SUBHEADING, type NotePiece } from '#/receipts/receiptNotes';
import type { ReceiptData } from '#/receipts/receiptRequests';
import { getParsedDate } from '#/ui/dateFormat';

const texts = messages.Print_Reciept;

/**
 * Only the receipt is required. Pass plain text: `printedReceipt` escapes the sender's name and
 * bank itself.
 */
export interface PrintedReceipt {
  receipt: ReceiptData;
  senderName?: string;
  /** "Recurring" for a recurring transfer. */
  selectedFrequency?: string | null;
  /**
   * Status code from which `factsOf` picks the delivery label and text. 'ONCANCEL' gives "Delivery
   * Date:" with "Not Applicable"; without a status the label is "Estimated Delivery Date:".
   */
  statusCheck?: string;
}

/** Returns the HTML of a receipt, including its notes. */
export function printedReceipt(printed: PrintedReceipt): string {
  const { receipt, senderName, selectedFrequency, statusCheck } = printed;
  // The currency defaults to an empty string, so that the texts put together here don't contain
  // "undefined".
  const { currCode = '', product, txnAmount, corrBankName, corrBankaccNumber } = receipt;
  const facts = factsOf(receipt, statusCheck);
  // Both are empty strings if missing or not numeric, which leaves the total blank below. A fee of
  // 0 becomes the non-empty text '0', so the total is still shown. With an amount of '100' and a
  // fee of '2.5' it reads 102.50.
  const [amount, fee] = [amountText(txnAmount), amountText(product?.commision)];
  // Only tells whether there is a usable rate. The row prints `exchrate` itself, so a rate sent as
  // '84.50' keeps its last zero.
  const rate = amountText(product?.exchrate);
  const received = worded('', product?.beneamount, 'INR');
  return receiptPage(facts.trackingNumber, {
    summary: [
      [
        ['Trans. Initiation Date:', getParsedDate(receipt.transDate).replace(/^0/, '')],
        [texts.purposePayment, facts.purpose],
      ],
      [
        [facts.deliveryLabel, facts.delivery],
        [texts.typeTransfer, texts.typeTransferValue],
      ],
      [
        [texts.trackingNo, facts.trackingNumber],
        [texts.rateExchange, rate && `1.00 ${currCode} = ${product?.exchrate} INR`],
      ],
    ],
    sender: `${escapeHtml(senderName)}<br>${escapeHtml(corrBankName)}<br>${
      corrBankaccNumber ? `A/c No. ${escapeHtml(corrBankaccNumber)}` : 'NA'
    }`,
    receiver: receiverOf(receipt),
    sent: [
      line('Transfer Amount:', worded('', txnAmount, currCode)),
      line('Transfer Fees:', worded('+ ', product?.commision, currCode)),
      total(
        'Total Amount:',
        amount && fee && `${(Number(amount) + Number(fee)).toFixed(2)} ${currCode}`,
      ),
    ],
    received: [line('Converted Amount:', received), total('Total to Recipient*:', received)],
    notes: notesHtml(printedNotes(receipt, facts, Boolean(selectedFrequency))),
  });
}

/**
 * Transfers that the customer wires get wording of their own on paper; the other products share
 * the notes of `notesOf`.
 */
function printedNotes(receipt: ReceiptData, facts: ReceiptFacts, isRecurring: boolean) {
  if (!isTidal(receipt)) return notesOf(receipt, facts, isRecurring);
  const { DATA1, DATA2, DATA3 } = disclosureTexts.TIDAL_TRANSFER_PDF;
  // With a `txnAmount` of '250.00', the currency SEK and a transfer begun on 2024-05-30, this
  // reads "250.00 SEK on or before 01 Jun 2024".
  const exact = `${facts.wireAmount} on or before ${facts.creditDate}`;
  // The order matters: `notesHtml` joins the pieces with spaces, so the amount and the tracking
  // number land between the texts around them.
  return [DATA1, exact, DATA2, facts.trackingNumber, DATA3];
}

/**
 * Turns note pieces into one paragraph of HTML. Strings are escaped before their line breaks
 * become `<br>`; the other way round, the new tags would be escaped too.
 */
function notesHtml(pieces: NotePiece[]) {
  const html = pieces.map((piece) => {
    if (piece === SUBHEADING) return '<br><b>Kindly Note:</b><br>';
    // `CLICK_HERE` goes in without escaping. Both symbols have to be dealt with before
    // `escapeHtml`, which takes the remaining strings.
    return piece === HOLIDAY_LINK
      ? messages.CLICK_HERE
      : escapeHtml(piece).replaceAll('\n', '<br>');
  });
  // `notesOf` returns an empty list for products without notes; the page then gets no paragraph at
  // all.
  return html.length ? `<p class="note">${html.join(' ')}</p>` : '';
}

/**
 * The same two texts open the notes that `notesOf` returns for a single `eTransfer`.
 */
const { DATA1: rights, DATA2: complaints } = disclosureTexts.E_TRANSFER_RECEIPT;

/** Returns the HTML of a receipt with made-up data, for trying out printers. */
export const sampleReceipt = () =>
  receiptPage('Sample', {
    summary: [
      [
        ['Initiation Date:', '05-Jan-2024'],
        [texts.purposePayment, texts.purposePaymentValue],
      ],
      [
        ['Delivery Date:', '09-Jan-2024'],
        [texts.typeTransfer, texts.typeTransferValue],
      ],
      [
        [texts.trackingNo, 'SAMPLE00000'],
        [texts.rateExchange, '1.00 EUR = 90.00 INR'],
      ],
    ],
    sender: 'Maya Sample<br>1 Garden Street, Neustadt<br>555-0101<br>Sample Bank<br>XXXXXXXX123',
    receiver: 'Arun Sample<br>2 Lake Road, Pune<br>555-0102<br>Quorlan Bank<br>XXXXXXXX456',
    sent: [
      line('Transfer Amount:', '100.00 EUR'),
      line('Transfer Fees:', '+ 2.00 EUR'),
      total('Total Amount:', '102.00 EUR'),
    ],
    received: [
      line('Converted Amount:', '9000.00 INR'),
      total('Total to Recipient*:', '9000.00 INR'),
    ],
    notes: notesHtml(['* ', rights, complaints]),
  });
