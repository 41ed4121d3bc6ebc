import type { ContextUpdate } from '#/core/AppContext';
import { recipientId } from '#/sendmoney/details/transactionDetailsRequests';
import type { RecipientListRow, RecipientRequestRow } from './recipientListRequests';

/** The relationships that the customer has chosen but not saved, by recipient id. */
export type Relationships = Record<string, string>;

const searched = ['BENENAME', 'NICKNAME', 'BANK', 'ACCNO', 'BENESTATUS'] as const;

/** Returns the recipients with a field that contains the text, ignoring case. */
export function findRecipients(recipients: readonly RecipientListRow[], text: string) {
  const wanted = text.trim().toLowerCase();
  if (!wanted) return recipients;
  return recipients.filter((recipient) =>
    searched.some((name) => recipient[name]?.toLowerCase().includes(wanted)),
  );
}

export const lacksRelationship = ({ BENERELATION }: RecipientListRow) => BENERELATION == null;

export const withRelationships = (
  recipients: readonly RecipientListRow[],
  chosen: Relationships,
): RecipientListRow[] =>
  recipients.map((recipient) => ({
    ...recipient,
    BENERELATION: chosen[String(recipient.BENEID)] ?? recipient.BENERELATION,
  }));

/**
 * Updates the current transfer after a recipient was deleted: one that isn't sent yet needs another
 * recipient, a sent one stays as it is.
 */
export const transferWithout =
  ({ BENEID }: RecipientListRow): ContextUpdate =>
  ({ confirmation, selectedRecipientAccount: chosen }) =>
    chosen && !confirmation && recipientId(chosen.BENEID) === recipientId(BENEID)
      ? { selectedRecipientAccount: undefined }
      : {};

/** Whether the customer can still accept or reject a request. */
export const isOpen = ({ TVOSTATUS }: RecipientRequestRow) => !TVOSTATUS || TVOSTATUS === 'PENDING';

export const isRefused = (status?: string) => status === 'REJECTED' || status === 'Expired';
