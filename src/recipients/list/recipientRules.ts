import type { ContextUpdate } from '#/core/AppContext';
import { recipientId } from '#/sendmoney/details/transactionDetailsRequests';
import type { RecipientListRow, RecipientRequestRow } from './recipientListRequests';

/** The relationships that the customer has chosen and not yet saved, by recipient id. */
export type Relationships = Record<string, string>;

const searched = ['BENENAME', 'NICKNAME', 'BANK', 'ACCNO', 'BENESTATUS'] as const;

/** The recipients of which a field contains the text, in any letter case. */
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
 * What becomes of a transfer when a recipient is deleted: one that has begun needs another recipient, one that was
 * sent stays as it is.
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
