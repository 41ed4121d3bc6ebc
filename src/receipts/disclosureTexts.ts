/*
 * Builds the wording of the disclosures from small sentence constants, which template strings join
 * into one exported table while the module loads. Most constants open with a line break and a
 * bullet, so they can be chained in any entry without separators. An entry is cut into several
 * pieces wherever something has to be inserted, and its pieces must be shown in their numbered
 * order to read as whole sentences. A change to one constant therefore shows up in every entry
 * that includes it.
 */
import { externalLinks } from '#/core/tables/links';
import { operatorDetails } from '#/core/tables/operatorDetails';

/**
 * Read once on import and baked into the strings below, so a later change to `operatorDetails`
 * would not reach them.
 */
const { tollFreeNumber, supportEmail, consumerAgencyNumbers } = operatorDetails;
/**
 * Some entries print this address as plain text. Others stop after " or " and leave the place open
 * for the caller, so that the next piece starts with the full stop.
 */
const agencyAddress = externalLinks.CONSUMER_FINANCE;

/**
 * Has no line break in front because it can open a note. Entries that place it after other text
 * add the "\n" themselves, as `E_TRANSFER_RECURRING.READ_MORE1` does.
 */
const wrongDetails =
  '• If you provide us with an incorrect account number or bank details for the recipient, you may lose the entire amount of funds transferred.';
/**
 * Brings its own line break, so it must follow another text. Shown first, it would leave an empty
 * line at the top.
 */
const day0 =
  '\n• The day the transfer is initiated counts as Day 0 if it is a working day. Otherwise, the next working day counts as Day 0.';
/**
 * Carries neither bullet nor line break, as it is used both as a point of its own, with "• " or
 * "\n• " added, and as the second sentence of `dateAvailable`.
 */
const hold =
  'Funds may be held for up to 60 days to comply with rules on fraud prevention, anti-money laundering or sanctions.';
const lessReceived =
  '• Recipient may receive less due to fees charged by the recipient’s bank or foreign taxes.';
/**
 * The sentence ends with the contact and adds no full stop. Pass either `contacts`, which has one,
 * or a text ending in " or ", in which case the next piece has to begin with "." after the
 * inserted contact.
 */
const dispute = (contact: string) =>
  `\n• You have a right to dispute errors in your transaction. If you think there is an error, contact us within 180 days at ${contact}`;
/**
 * The word "also" refers back to the contact named by `dispute`, so it belongs after that point.
 */
const explanation = '\n• You can also contact us for a written explanation of your rights.';
/**
 * Entries that include `scheduledCancelling` leave this out, since that text already states the
 * 30-minute rule.
 */
const cancelling =
  '\n• You can cancel for a full refund within 30 minutes of authorising the payment, unless the funds have been picked up or deposited. To cancel, open My Transactions and select Cancel for this transaction.';
/**
 * Stops in mid-sentence: `consumerAgencyNumbers` has to come next, either in the same piece or, as
 * in `E_TRANSFER`, at the start of the following one.
 */
const agency =
  '\n• For questions or complaints about the bank, contact the consumer-protection agency at ';
const funds =
  '\n• Please keep sufficient funds in your account for the transfer amount, the fees and the taxes.';
/**
 * The space at the end separates this sentence from an inserted link, or from the sentence about
 * the website in `TIDAL_TRANSFER_PDF`.
 */
const timelines =
  '\n• Timelines exclude Saturdays, Sundays and banking holidays in the USA and India. ';
/**
 * The second half of a sentence whose beginning is the inserted link, hence the leading space and
 * the small first letter.
 */
const holidayList = ' to view the list of banking holidays.';
const noChanges = '\n• No changes can be made once the transaction is confirmed.';
const dateAvailable = `\n• Funds may be available to the recipient later than the Date Available. ${hold}`;
const eTransferCredit =
  '\n• The recipient is credited within 4 international working days for Quorlan Bank accounts and within 5 international working days for accounts with other banks.';
/**
 * An amount of exactly INR 20000 still falls under the 1 hour, and INR 20001 takes 1 working day.
 * `within1Hour` in the kindly notes states the same limit, so change both together.
 */
const expressCredit =
  '\n• The recipient is credited within 1 hour, around the clock. It takes 1 working day if the recipient’s bank does not accept IMPS payments or if the amount exceeds INR 20000.';
/**
 * Differs from `expressCredit` in what decides the time: the recipient's bank alone, not the
 * amount or IMPS.
 */
const recurringExpressCredit =
  '\n• The recipient is credited within 1 hour, around the clock, for Quorlan Bank accounts and within 1 working day for accounts with other banks.';
const funding =
  '\n• Please keep your account funded. Otherwise your account is disabled for transfers, and [amounts that have already been paid out are reclaimed from you].';
const guarantee =
  '\n• Service guarantee: your money is transferred within 1 working day, or the service charge is refunded.';
/**
 * Opens the notes on recurring transfers, so it has no line break and the text after it has to
 * supply one.
 */
const estimatedRate =
  '• For a transfer scheduled 5 or more business days ahead, the exchange rate shown is an estimate. The rate on the day the transfer is processed applies, and the amount plus the commission is charged to the account you chose.';
const scheduledCancelling =
  '\n• A scheduled transfer can be cancelled by telephone at least 3 business days before its date. Any other transfer can be cancelled within 30 minutes of authorising it, or from My Transactions.';
const wire =
  '\n• Please instruct your local bank to send a wire transfer to our correspondent account.';
/**
 * Follows `wire` wherever it is used, because "the wire transfer" is the one requested there.
 */
const cancelWire =
  '\n• To cancel, do not send the wire transfer, or cancel it with your local bank within the time it allows.';
/**
 * Left open for the amount and the date. The date must come last, since `byValidityDate` goes on
 * by naming it "the Validity Date".
 */
const exactAmount =
  '\n• The confirmed exchange rate and date apply only if we receive the exact amount of ';
const byValidityDate =
  ' (the Validity Date) with complete and correct details. Requests are processed only if the details match.';
/**
 * The number goes between this and `uniqueNumber`, for example "The tracking number G2N1 is unique
 * to this transaction." Each half supplies the space on its side.
 */
const trackingNumber = '\n• The tracking number ';
const uniqueNumber = ' is unique to this transaction. Please quote it in your wire transfer.';
/**
 * Counts from the Validity Date, a term that `byValidityDate` introduces, so it has to come later
 * in the note. The same goes for `lateFunds`.
 */
const wireCredit =
  '\n• The recipient is credited within 3 international working days of the Validity Date for Quorlan Bank accounts and within 5 for accounts with other banks.';
const drafts =
  '\n• Demand drafts are sent within 3 international working days. They take 1 to 4 days by courier or 8 to 10 days by registered post.';
const lateFunds =
  '\n• Funds that arrive after the Validity Date may be returned to you or processed at the rate of the day.';
/**
 * The full stop closes the sentence of `dispute`, so no piece that uses this may add another.
 */
const contacts = `${tollFreeNumber} or ${supportEmail}.`;
/**
 * Shared by the e-transfer and the express receipt. It is evaluated on import, so the constants it
 * joins must stay above it; otherwise reading them throws a ReferenceError.
 */
const receiptRights = `${lessReceived}${dispute(contacts)}${explanation}${cancelling}`;

/**
 * The notes on receipts, split where the caller inserts a link, an amount or a number. Each piece
 * therefore includes its own spaces and line breaks.
 */
export const disclosureTexts = {
  CONFIRMATION_PAGE: 'The exact amount in INR may vary with the mode of payment.',
  READ_LESS: `• ${hold}`,
  E_TRANSFER: {
    READ_MORE1: `${wrongDetails}${day0}${dispute(`${tollFreeNumber} or `)}`,
    READ_MORE2: `.${explanation}${cancelling}${agency}`,
    READ_MORE3: `${consumerAgencyNumbers} or ${agencyAddress}.${funds}${timelines}`,
    READ_MORE4: `${holidayList}${noChanges}${eTransferCredit}`,
  },
  EXPRESS_TRANSFER: {
    READ_LESS: `• ${hold}`,
    READ_MORE: `\n${wrongDetails}${day0}${dispute(contacts)}${explanation}${cancelling}${agency}${consumerAgencyNumbers} or ${agencyAddress}.${funds}${timelines}`,
    READ_MORE3: `${holidayList}${noChanges}${expressCredit}${funding}${guarantee}`,
  },
  TIDAL_TRANSFER: {
    READ_LESS: wrongDetails,
    READ_MORE1: `${day0}${dispute(`${tollFreeNumber} or `)}`,
    READ_MORE2: `.${cancelling}${agency}${consumerAgencyNumbers} or `,
    READ_MORE3: `.${funds}${timelines}`,
    READ_MORE4: `${holidayList}${noChanges}${wire}${cancelWire}${exactAmount}`,
    READ_MORE5: `${byValidityDate}${trackingNumber}`,
    READ_MORE6: `${uniqueNumber}${wireCredit}${drafts}${lateFunds}`,
  },
  E_TRANSFER_RECURRING: {
    READ_LESS: estimatedRate,
    READ_MORE1: `\n${wrongDetails}${day0}\n• ${hold}${funds}${timelines}`,
    READ_MORE2: `${holidayList}${scheduledCancelling}${dispute(`${tollFreeNumber} or `)}`,
    READ_MORE3: `.${agency}${consumerAgencyNumbers} or `,
    READ_MORE4: `.${noChanges}${eTransferCredit}`,
  },
  EXPRESS_TRANSFER_RECURRING: {
    READ_LESS: estimatedRate,
    READ_MORE: `\n${wrongDetails}${day0}\n• ${hold}${funds}${timelines}${scheduledCancelling}${dispute(contacts)}${agency}${consumerAgencyNumbers} or `,
    READ_MORE4: `.${noChanges}${recurringExpressCredit}${funding}`,
    READ_MORE5: `${holidayList}${eTransferCredit}`,
  },
  E_TRANSFER_RECEIPT: {
    DATA1: receiptRights,
    DATA2: `\n• For a wire transfer, see the separate notes.${agency}${consumerAgencyNumbers} or ${agencyAddress}.`,
  },
  TIDAL_TRANSFER_RECEIPT: {
    READ_LESS_NEW: `${wrongDetails}${day0}`,
    DATA2: `${dateAvailable}${funds}${timelines}`,
    DATA3: `${holidayList}${wire}${cancelWire}${exactAmount}`,
    DATA4: `${byValidityDate}${trackingNumber}`,
    DATA5: `${uniqueNumber}${wireCredit}${drafts}${lateFunds}`,
  },
  EXPRESS_TRANSFER_RECEIPT: {
    DATA1: `${receiptRights}${agency}${consumerAgencyNumbers} or `,
    DATA2: `${agencyAddress}.`,
  },
  TIDAL_TRANSFER_PDF: {
    DATA1: `${wrongDetails}${day0}${dateAvailable}${funds}${timelines}The list of banking holidays is on our website.${wire}${cancelWire}${exactAmount}`,
    DATA2: `${byValidityDate}${trackingNumber}`,
    DATA3: `${uniqueNumber}${wireCredit}${drafts}${lateFunds}`,
  },
  ETRANSFER_RECURRING_RECEIPT: {
    DATA1: `${estimatedRate}\n${wrongDetails}${day0}${dateAvailable}${funds}${timelines}`,
    DATA2: `${holidayList}${eTransferCredit}`,
  },
  EXPRESS_RECURRING_RECEIPT: {
    DATA2: `${holidayList}${recurringExpressCredit}${funding}`,
  },
  EXTRA_CONTENT: {
    DATA1: wrongDetails,
    DATA2: day0,
    DATA3: dateAvailable,
    DATA4: funds,
    DATA5A: timelines,
    DATA5B: holidayList,
    DATA6: eTransferCredit,
    DATA7: expressCredit,
    DATA8: funding,
    DATA9: guarantee,
  },
};
