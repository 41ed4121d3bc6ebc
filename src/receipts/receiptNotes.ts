/*
 * Chooses the notes for a transfer by its product id and by whether it recurs. The result is an
 * ordered list of plain strings mixed with two symbols, so that each renderer can decide how a
 * link or a subheading looks. Amounts, dates and tracking numbers come ready-made from
 * `ReceiptFacts` and are slotted between fixed texts.
 */
import { disclosureTexts as texts } from './disclosureTexts';
import { products, type ReceiptFacts } from './receiptFacts';
import type { ReceiptData } from './receiptRequests';

/** Placeholders for the parts of a note that aren't plain text. */
export const HOLIDAY_LINK: unique symbol = Symbol('link to the banking holidays');
/**
 * In print, `notesHtml` turns this into a bold "Kindly Note:" on a line of its own.
 */
export const SUBHEADING: unique symbol = Symbol('subheading');

export type NotePiece = string | typeof HOLIDAY_LINK | typeof SUBHEADING;

const { EXTRA_CONTENT: extra } = texts;
/**
 * Shared by the single `eTransfer` and `express` notes, which spread it into a new array and add
 * their own endings. The link sits between `DATA5A` and `DATA5B`.
 */
const extraBullets: NotePiece[] = [
  SUBHEADING,
  ...[extra.DATA1, extra.DATA2, extra.DATA3, extra.DATA4, extra.DATA5A],
  HOLIDAY_LINK,
  extra.DATA5B,
];

const { DATA1: recurringStart, DATA2: recurringEnd } = texts.ETRANSFER_RECURRING_RECEIPT;

/** Returns the notes that follow `READ_LESS_NEW`, for a transfer that the customer wires. */
export function wireNotes(amount: string, lastDay: string, trackingNumber = ''): NotePiece[] {
  const { DATA2, DATA3, DATA4, DATA5 } = texts.TIDAL_TRANSFER_RECEIPT;
  const exact = `${amount} on or before ${lastDay}`;
  return [DATA2, HOLIDAY_LINK, DATA3, exact, DATA4, trackingNumber, DATA5];
}

/** Returns what the sender needs to know about a transfer, in display order. */
export function notesOf(
  { productId }: ReceiptData,
  {
    wireAmount,
    creditDate,
    trackingNumber,
  }: Pick<ReceiptFacts, 'wireAmount' | 'creditDate' | 'trackingNumber'>,
  isRecurring: boolean,
): NotePiece[] {
  // Checked before recurrence, which makes no difference to this product.
  if (productId === products.tidal) {
    const rest = wireNotes(wireAmount, creditDate, trackingNumber);
    return [texts.TIDAL_TRANSFER_RECEIPT.READ_LESS_NEW, ...rest];
  }
  if (productId === products.eTransfer) {
    if (isRecurring) return [recurringStart, HOLIDAY_LINK, recurringEnd];
    const { DATA1, DATA2 } = texts.E_TRANSFER_RECEIPT;
    return [DATA1, DATA2, ...extraBullets, extra.DATA6];
  }
  if (productId === products.express) {
    // Shares its beginning with the recurring `eTransfer` note, but ends with a text of its own.
    if (isRecurring) {
      return [recurringStart, HOLIDAY_LINK, texts.EXPRESS_RECURRING_RECEIPT.DATA2];
    }
    const { DATA1, DATA2 } = texts.EXPRESS_TRANSFER_RECEIPT;
    return [DATA1, DATA2, ...extraBullets, extra.DATA7, extra.DATA8, extra.DATA9];
  }
  // Any other product id, or none, gives an empty list, so callers can map over the result without
  // a check.
  return [];
}
