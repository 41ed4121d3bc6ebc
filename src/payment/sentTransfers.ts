import { makeSessionId } from '#/core/serviceIds';
import { changePrefData, getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';

/**
 * A transfer whose confirmation has gone out, and whose customer has not read yet what became of it. It
 * outlives a reload and the sign-out, so that nobody sends the same transfer again unawares.
 */
export interface SentTransfer {
  id: string;
  custId: ServiceId;
  /** Known once the transfer is registered. */
  trackNo?: string;
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    sent_transfers: SentTransfer[];
  }
}

const change = (become: (transfers: SentTransfer[]) => SentTransfer[]) =>
  changePrefData(StorageKey.SENT_TRANSFERS, (stored = []) => become(stored));

/** To be done before the confirmation goes out. */
export async function keepSentTransfer(custId: ServiceId = ''): Promise<SentTransfer> {
  const sent = { id: makeSessionId(16), custId };
  await change((transfers) => [...transfers, sent]);
  return sent;
}

/** The transfer is registered. Its customer may have looked for it before, and has not found it. */
export const nameSentTransfer = (sent: SentTransfer, trackNo?: string) =>
  change((transfers) => [...transfers.filter(({ id }) => id !== sent.id), { ...sent, trackNo }]);

/** The customer has read what became of the transfer of this id or tracking number. */
export const tellSentTransfer = (name: string) =>
  change((transfers) => transfers.filter(({ id, trackNo }) => id !== name && trackNo !== name));

const isOf = (custId?: ServiceId) => (transfer: SentTransfer) =>
  String(transfer.custId) === String(custId);

/** What a customer has still to read. */
export async function readSentTransfers(): Promise<SentTransfer[]> {
  const custId = await getPrefData(StorageKey.CUST_ID);
  return ((await getPrefData(StorageKey.SENT_TRANSFERS)) ?? []).filter(isOf(custId));
}

/** The customer has read of all of them. */
export async function tellSentTransfers(): Promise<void> {
  const custId = await getPrefData(StorageKey.CUST_ID);
  await change((transfers) => transfers.filter((transfer) => !isOf(custId)(transfer)));
}
