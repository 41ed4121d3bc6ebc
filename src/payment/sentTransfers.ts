import { makeSessionId } from '#/core/serviceIds';
import {
  changePrefData,
  getPrefData,
  storePrefData,
  type ServiceId,
} from '#/core/store/deviceStore';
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
    /** The id of the transfer that this tab builds. A copy of the tab builds the same one. */
    begun_transfer: string;
    /** The ids of those that were sent since the sign-in. */
    confirmed_transfers: string[];
  }
}

const change = (become: (transfers: SentTransfer[]) => SentTransfer[]) =>
  changePrefData(StorageKey.SENT_TRANSFERS, (stored = []) => become(stored));

/** From here on this tab builds another transfer than before. */
export const beginTransfer = () => storePrefData(StorageKey.BEGUN_TRANSFER, makeSessionId(16));

/** Whether the transfer that this tab builds was sent before, from here or from a copy of the tab. */
export async function wasSent(): Promise<boolean> {
  const id = await getPrefData(StorageKey.BEGUN_TRANSFER);
  const confirmed = await getPrefData(StorageKey.CONFIRMED_TRANSFERS);
  return id !== undefined && Boolean(confirmed?.includes(id));
}

/** To be done before the confirmation goes out. */
export async function keepSentTransfer(custId: ServiceId = ''): Promise<SentTransfer> {
  const id = (await getPrefData(StorageKey.BEGUN_TRANSFER)) ?? makeSessionId(16);
  const sent = { id, custId };
  await changePrefData(StorageKey.CONFIRMED_TRANSFERS, (ids = []) => [...ids, id]);
  await change((transfers) => [...transfers, sent]);
  return sent;
}

/** The transfer is registered. Its customer may have looked for it before, and has not found it. */
export const nameSentTransfer = (sent: SentTransfer, trackNo?: string) =>
  change((transfers) => [...transfers.filter(({ id }) => id !== sent.id), { ...sent, trackNo }]);

/** The service has refused the transfer, which can be sent again. */
export async function forgetSentTransfer({ id }: SentTransfer) {
  await tellSentTransfer(id);
  await changePrefData(StorageKey.CONFIRMED_TRANSFERS, (ids = []) =>
    ids.filter((other) => other !== id),
  );
}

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
