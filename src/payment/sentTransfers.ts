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

/** What a customer has still to read. */
export async function readSentTransfers(): Promise<SentTransfer[]> {
  const custId = String(await getPrefData(StorageKey.CUST_ID));
  const transfers = (await getPrefData(StorageKey.SENT_TRANSFERS)) ?? [];
  return transfers.filter((transfer) => String(transfer.custId) === custId);
}

/**
 * The customer has read of these as they were read here. What another tab has sent since, or learned of
 * them, is still to be told.
 */
export const tellSentTransfers = (told: SentTransfer[]) =>
  change((transfers) =>
    transfers.filter(
      ({ id, trackNo }) => !told.some((one) => one.id === id && one.trackNo === trackNo),
    ),
  );
