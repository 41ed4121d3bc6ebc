/*
 * Holds the content that the wire form on screen and its printed version share, without any
 * layout. `wireFacts` comes first: it reduces a receipt to strings, with blanks for missing values
 * and USD for a missing or empty currency. The other functions take those facts and put them into
 * tables, requests and notes. Callers may alter a copy of the facts before passing it on, as the
 * printed version does.
 */
import { messages } from '#/core/tables/messages';
import { operatorDetails } from '#/core/tables/operatorDetails';
import { rowsOf } from '#/core/transport/rows';
import { ownAccount } from '#/receipts/receiptFacts';
import type { ReceiptData } from '#/receipts/receiptRequests';
import { getParsedDate } from '#/ui/dateFormat';

const texts = messages.TIDAL_RECEIPT;

/** Returns what the customer's own bank needs to know to wire the money. */
export function wireFacts(receipt: ReceiptData) {
  // Takes the first beneficiary row. Without one, the name and the address below become empty
  // strings.
  const [beneficiary] = rowsOf(receipt.beneAddress, []);
  // The default matters for the tracking line, where a template would otherwise print the word
  // "undefined".
  const { trackNo = '' } = receipt;
  return {
    trackNo,
    trackingLine: `${texts.tvo_trackNo}${trackNo}`,
    date: getParsedDate(receipt.transDate),
    amount: String(receipt.amount ?? ''),
    currency: receipt.currCode || 'USD',
    // Leaves a line to fill in by hand if the service doesn't know the account.
    account: ownAccount(receipt, '') || '_'.repeat(24),
    bank: receipt.corrBankName ?? '',
    bankAddress: receipt.corrBankAddress ?? '',
    clearingCode: receipt.clearingCode ?? '',
    swiftCode: receipt.swiftCode ?? '',
    accountNumber: receipt.corrBankaccNumber ?? '',
    beneficiary: beneficiary?.BENENAME ?? '',
    address: beneficiary?.ADDRESS ?? '',
  };
}

export type WireFacts = ReturnType<typeof wireFacts>;

/**
 * Titles, and the labels within a table, have to be unique, as the screen uses them as keys. The
 * printed version changes `bankAddress` and `address` in the facts, not the rows.
 */
export const wireTables = (facts: WireFacts): { title: string; rows: [string, string][] }[] => [
  {
    title: 'Intermediary Bank/Financial Institution',
    rows: [
      ['Recipient Bank and Address', facts.bankAddress],
      ['Bank Code', facts.clearingCode],
      ['Bank Swift Code', facts.swiftCode],
    ],
  },
  {
    title: 'Beneficiary Bank/Financial Institution',
    rows: [
      ['Account Number', facts.accountNumber],
      ['Account Name', operatorDetails.wireAccountHolder],
    ],
  },
  {
    title: 'Beneficiary',
    rows: [
      ['Beneficiary Name', facts.beneficiary],
      ['Beneficiary Address', facts.address],
      [
        'Sender to Receiver Information (Payment Detail/ Reference/Message to Recipient)',
        facts.trackNo,
      ],
    ],
  },
];

/**
 * If the account is unknown, `account` is a run of 24 underscores, so the sentence keeps a gap to
 * fill in by hand.
 */
export const debitRequest = ({ account }: WireFacts) =>
  `Please debit my / our account number ${account} and effect a Customer Payment with following details:`;

/** Instructions for the bank. `details` belong below their instruction. */
export const bankInstructions = ({ account, trackNo }: WireFacts) => [
  { text: texts.imp_instuction1 },
  { text: `${texts.imp_instuction2}${account}${texts.imp_instruction2_Next}` },
  {
    text: texts.imp_instuction3,
    details: [
      texts.imp_instuction3A,
      `${texts.imp_instuction3B}${trackNo}${texts.imp_instruction3B_Next}`,
    ],
  },
  { text: texts.imp_instuction4 },
];

/**
 * The tracking number goes straight between two halves of a sentence, so the halves must bring
 * their own spaces.
 */
export const customerDetails = ({ trackNo }: WireFacts) => [
  texts.details1,
  `${texts.details2}${trackNo}${texts.details2_Next}`,
];

/**
 * The order matters: the printed version joins the fourth and fifth entries into one paragraph, so
 * six instructions become five. Inserting one before them would join the wrong pair.
 */
export const customerInstructions = [
  texts.cust_imp_instruction1,
  texts.cust_imp_instruction2,
  texts.cust_imp_instruction3,
  texts.cust_imp_instruction4,
  texts.cust_imp_instruction5,
  texts.cust_imp_instruction6,
];

/**
 * Notes for the customer. `exact` says how much has to arrive by when. The two texts of a pair go
 * before and after the words "Click here".
 */
export const kindlyNotes = (
  { trackNo }: WireFacts,
  exact: string,
): (string | [string, string])[] => [
  texts.cust_kindly_note1,
  `${texts.cust_kindly_note2}${exact}${texts.cust_kindly_note2_Next}`,
  texts.cust_kindly_note3,
  texts.cust_kindly_note4,
  texts.cust_kindly_note5,
  texts.cust_kindly_note6,
  `${texts.cust_kindly_note7}${trackNo}${texts.cust_kindly_note7_Next}`,
  texts.cust_kindly_note9,
  [texts.cust_kindly_note10, texts.cust_kindly_note11],
  texts.cust_kindly_note12,
  texts.cust_kindly_note13,
  texts.cust_kindly_note14,
  texts.cust_kindly_note15,
];
