import { twoDecimals } from '#/core/amounts';
import { watchStore } from '#/core/platform/keyValueStore';
import { tellLateChange } from '#/core/screen/changes';
import { makeSessionId } from '#/core/serviceIds';
import {
  changePrefData,
  getPrefData,
  storePrefData,
  type ServiceId,
} from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { recipientId } from '#/sendmoney/details/transactionDetailsRequests';

/** What is sent, and to whom. Another amount, or another recipient, makes another transfer. */
export interface TransferContent {
  amount?: number | string;
  recipient?: ServiceId;
}

/**
 * A transfer whose confirmation has gone out, and whose customer has not read yet what became of it. It
 * outlives a reload and the sign-out, so that nobody sends the same transfer again unawares.
 */
export interface SentTransfer {
  id: string;
  custId: ServiceId;
  /** When it was sent. */
  since: number;
  /** There once the transfer is registered; empty when the service has named none. */
  trackNo?: string;
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    sent_transfers: SentTransfer[];
    /** The id of the transfer that this tab builds. A copy of the tab builds the same one. */
    begun_transfer: string;
    /** The ids of those that were sent since the sign-in. */
    confirmed_transfers: string[];
    /** Those of this tab for which the device's store had no room. Its later copies know them, too. */
    confirmed_here: string[];
  }
}

/** Longer than the app waits for an answer: a transfer that is not in the list by then was not registered. */
const REGISTRATION_TIME = 120_000;

const followers = new Set<() => void>();
const tellFollowers = () => followers.forEach((onChange) => onChange());
watchStore(tellFollowers);

/** Hears when what `readSentTransfers` gives may have changed, here or in another tab. The result stops it. */
export function followSentTransfers(onChange: () => void) {
  followers.add(onChange);
  return () => void followers.delete(onChange);
}

/** The list as this tab knows it, as long as the device has not stored it. */
let unstored: SentTransfer[] | undefined;

async function change(become: (transfers: SentTransfer[]) => SentTransfer[]) {
  let changed: SentTransfer[] = [];
  const isStored = await changePrefData(StorageKey.SENT_TRANSFERS, (stored = []) => {
    changed = become(unstored ?? stored);
    unstored = changed;
    return changed;
  });
  if (isStored && unstored === changed) unstored = undefined;
  tellFollowers();
}

/** From here on this tab builds another transfer than before. */
export const beginTransfer = () => storePrefData(StorageKey.BEGUN_TRANSFER, makeSessionId(16));

const idOf = (begun: string, { amount, recipient }: TransferContent) =>
  `${begun} ${recipientId(recipient)} ${twoDecimals(amount)}`;

/**
 * Whether the transfer that this tab builds was sent before, from here or from a copy of the tab. Without its
 * content: whether any was that has come of it.
 */
export async function wasSent(content?: TransferContent): Promise<boolean> {
  const begun = await getPrefData(StorageKey.BEGUN_TRANSFER);
  if (begun === undefined) return false;
  const confirmed = await getPrefData(StorageKey.CONFIRMED_TRANSFERS);
  const confirmedHere = await getPrefData(StorageKey.CONFIRMED_HERE);
  const sought = content ? idOf(begun, content) : begun;
  return [...(confirmed ?? []), ...(confirmedHere ?? [])].some((id) => id.startsWith(sought));
}

/** To be done before the confirmation goes out. */
export async function keepSentTransfer(
  custId: ServiceId = '',
  content: TransferContent = {},
): Promise<SentTransfer> {
  const begun = (await getPrefData(StorageKey.BEGUN_TRANSFER)) ?? makeSessionId(16);
  const sent = { id: idOf(begun, content), custId, since: Date.now() };
  const add = (ids: string[] = []) => [...ids, sent.id];
  const isStored = await changePrefData(StorageKey.CONFIRMED_TRANSFERS, add);
  if (!isStored) await changePrefData(StorageKey.CONFIRMED_HERE, add);
  await change((transfers) => [...transfers, sent]);
  return sent;
}

/** The transfer is registered. Its customer may have looked for it before, and has not found it. */
export async function nameSentTransfer(sent: SentTransfer, trackNo = '') {
  await change((transfers) => [
    ...transfers.filter(({ id }) => id !== sent.id),
    { ...sent, trackNo },
  ]);
  tellLateChange();
}

/** The service has refused the transfer, which can be sent again. */
export async function forgetSentTransfer({ id }: SentTransfer) {
  const remove = (ids: string[] = []) => ids.filter((other) => other !== id);
  await changePrefData(StorageKey.CONFIRMED_TRANSFERS, remove);
  await changePrefData(StorageKey.CONFIRMED_HERE, remove);
  await tellSentTransfer(id);
}

/** The customer has read what became of the transfer of this id or tracking number. */
export const tellSentTransfer = (name: string) =>
  change((transfers) => transfers.filter(({ id, trackNo }) => id !== name && trackNo !== name));

/** What a customer has still to read. */
export async function readSentTransfers(): Promise<SentTransfer[]> {
  const custId = String(await getPrefData(StorageKey.CUST_ID));
  const stored = await getPrefData(StorageKey.SENT_TRANSFERS);
  const transfers = unstored ?? stored ?? [];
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

/**
 * A customer sees the whole list of their transfers, as it was at a moment. Only what is in it was seen: a
 * transfer that is missing may still be on its way to it.
 */
export const tellListedTransfers = (
  customer: ServiceId | undefined,
  trackNos: (string | undefined)[],
  askedAt: number,
) =>
  change((transfers) =>
    transfers.filter(({ custId, trackNo, since }) => {
      if (String(custId) !== String(customer)) return true;
      return trackNo ? !trackNos.includes(trackNo) : Math.abs(askedAt - since) < REGISTRATION_TIME;
    }),
  );
