/*
 * Builds the wire form as one HTML page for printing, from the same facts and sentences as the
 * form on screen. `tidalDocument` first refuses receipts that lack a validity date or a
 * beneficiary, then adapts the facts for paper and passes them to four section builders. Their
 * results are numbered, joined and wrapped by `documentPage`. The style sheet depends on those
 * numbers and on the order of paragraphs, so sections and styles have to change together.
 */
import { escapeHtml } from '#/core/html';
import { externalLinks } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { rowsOf } from '#/core/transport/rows';
import { documentPage } from '#/receipts/documents/documentPage';
import { dayAfter } from '#/receipts/receiptFacts';
import type { ReceiptData } from '#/receipts/receiptRequests';
import {
  bankInstructions,
  customerDetails,
  customerInstructions,
  debitRequest,
  kindlyNotes,
  wireFacts,
  wireTables,
  type WireFacts,
} from './wireForm';

const texts = messages.TIDAL_RECEIPT;

/**
 * Escapes the text, so that receipt values with markup in them print as typed. Callers pass plain
 * text, never HTML, or the tags would show on paper.
 */
const paragraph = (text: string) => `<p>${escapeHtml(text)}</p>`;
const paragraphs = (all: readonly string[]) => all.map(paragraph).join('');
const indented = (all: readonly string[]) => `<div class="indented">${paragraphs(all)}</div>`;

/** Returns the printable wire transfer form: one copy for the bank, one for the customer. */
export function tidalDocument(receipt: ReceiptData) {
  // Checked before anything is built: the screen may show blanks, but a printed form without a
  // deadline or a recipient must not reach a bank.
  const [validity] = rowsOf(receipt.resValidityDate, []);
  if (!validity) throw new Error('The receipt has no validity date.');
  if (!rowsOf(receipt.beneAddress, []).length) throw new Error('The receipt has no beneficiary.');
  const read = wireFacts(receipt);
  // `wireTables` has no row for the bank's name, so on paper it goes before the address:
  // "Collection Bank" and "1 Main" give "Collection Bank 1 Main". The beneficiary's own address is
  // replaced by a dash.
  const facts = { ...read, bankAddress: `${read.bank} ${read.bankAddress}`, address: '-' };
  const exact = `${facts.currency} ${facts.amount} on or before ${dayAfter(validity.VDATE, 1)}`;
  // The index becomes part of the id, from `contentToPrint0` to `contentToPrint3`. The style sheet
  // centres headings in 0 and 2 and starts new pages at 2 and 3, so a section added in between
  // would shift both.
  const sections = [
    bankCopy(facts),
    bankInstructionsOf(facts),
    customerCopy(facts),
    notes(facts, exact),
  ].map(
    (content, index) =>
      `<section id="contentToPrint${index}"><div class="number">${escapeHtml(facts.trackNo)}</div>${content}</section>`,
  );
  return { name: 'TidalReciept', html: documentPage(facts.trackNo, style + sections.join('\n')) };
}

const bankCopy = (facts: WireFacts) => `
<h1>${texts.wire_Transfer}</h1>
<h2>${texts.please_complete}</h2>
${paragraphs([facts.trackingLine, texts.unique_track, texts.instruction])}
<h1>${texts.bank_copy}</h1>
${paragraph(`Date : ${facts.date}`)}
<p>${Array(4).fill('_'.repeat(32)).join('<br>')}</p>
${paragraphs(['Dear Sir/Madam,', debitRequest(facts)])}
${tables(facts)}`;

/**
 * The closing and the signature must stay the last two paragraphs, as the style sheet finds them
 * by position to keep them with the text above. The third instruction gets one more detail here
 * than on screen.
 */
const bankInstructionsOf = (facts: WireFacts) => `
${paragraph('All charges to be paid by me')}
<h2>Important Instructions</h2>
${bankInstructions(facts)
  .map(
    ({ text, details }) =>
      paragraph(text) + (details ? indented([...details, texts.imp_instuction3C]) : ''),
  )
  .join('')}
${paragraphs(['Yours Sincerely', `Signature of ${facts.beneficiary}`])}`;

const customerCopy = (facts: WireFacts) => `
<h1>${texts.customer_copy}</h1>
${paragraphs([
  facts.trackingLine,
  texts.unique_track.replace(/\.$/, ''),
  texts.handover_bankCopy,
  `Date : ${facts.date}`,
  texts.cust_payment_instuction,
])}
${tables(facts)}
${paragraph(texts.ensure_details)}
${indented(customerDetails(facts))}
<b>${paragraphs([texts.essential_fund, texts.kindly_ensure])}</b>`;

/** On paper, the two instructions about crediting times share a paragraph. */
const printedInstructions = [
  ...customerInstructions.slice(0, 3),
  customerInstructions.slice(3, 5).join(' '),
  ...customerInstructions.slice(5),
];

const notes = (facts: WireFacts, exact: string) => {
  // A pair becomes one sentence with "Click here" in the middle. The first note is split off to be
  // printed in bold.
  const [first = '', ...rest] = kindlyNotes(facts, exact).map((note) =>
    typeof note === 'string' ? note : `${note[0]} Click here${note[1]}`,
  );
  const agency = `${texts.Query} ${texts.consumer} ${texts.telephone_no} (TTY/TDD) ${externalLinks.CONSUMER_FINANCE}`;
  return `
<h1>Important instructions</h1>
${paragraphs(printedInstructions)}
<h1>Kindly Note</h1>
<b>${paragraph(first)}</b>
${paragraphs([...rest, agency])}`;
};

/**
 * The amount gets a table of its own. Its empty title makes `title &&` yield an empty string, so
 * no caption is printed.
 */
const tables = (facts: WireFacts) =>
  [
    { title: '', rows: [['Transfer Amount', `${facts.currency} ${facts.amount}`]] },
    ...wireTables(facts),
  ]
    .map(
      ({ title, rows }) => `<table class="form">
${title && `<caption>${escapeHtml(title)}</caption>`}
${rows.map((row) => `<tr>${row.map((cell) => `<td>${escapeHtml(cell)}</td>`).join('')}</tr>`).join('')}
</table>`,
    )
    .join('');

/**
 * The customer's copy starts on a new sheet, as the bank's copy is handed over. A page break never
 * separates the signature from the text that it signs.
 */
const style = `<style>
  body { font-size: 9pt; line-height: 1.3; }
  p { margin: 5px 0; }
  h1, h2 { margin: 8px 0 4px; font-size: 11pt; }
  h1 { text-decoration: underline; }
  #contentToPrint0 h1, #contentToPrint0 h2, #contentToPrint2 h1 { text-align: center; }
  #contentToPrint2, #contentToPrint3 { break-before: page; }
  #contentToPrint1 > p:nth-last-child(-n + 2) { break-before: avoid; }
  .number { margin-top: 4px; font-size: 10px; text-align: center; }
  .indented { margin-left: 24px; }
  .form { margin: 6px 0; font-size: 9pt; }
  .form tr { break-inside: avoid; }
  .form caption { padding: 3px 8px; text-align: left; font-weight: 700; color: white; background: #e77817; }
  .form td { width: 50%; padding: 4px 8px; font-weight: 400; }
  .form tr:nth-child(odd) { background: rgb(221, 221, 221); }
</style>`;
