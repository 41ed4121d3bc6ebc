import { twoDecimals } from '#/core/amounts';
import { watchStore } from '#/core/platform/keyValueStore';
import { invalidateLists } from '#/core/screen/changes';
import { makeSessionId } from '#/core/serviceIds';
import {
  changePrefData,
  getPrefData,
  storePrefData,
  type ServiceId,
} from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { recipientId } from '#/sendmoney/details/transactionDetailsRequests';

/** What is sent, and to whom. Another amount or another recipient makes it another transfer. */
export interface TransferContent {
  amount?: number | string;
  recipient?: ServiceId;
}

/**
 * A transfer whose confirmation has been sent, and whose outcome the customer hasn't seen yet. It
 * outlives reloads and the sign-out, so that nobody sends the same transfer again by mistake.
 */
export interface SentTransfer {
  id: string;
  custId: ServiceId;
  /** When it was sent. */
  since: number;
  /** Set once the transfer is registered; empty if the service returned no number. */
  trackNo?: string;
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    sent_transfers: SentTransfer[];
    /** The id of the transfer being built in this tab. A copy of the tab builds the same one. */
    begun_transfer: string;
    /** The ids of the transfers sent since the sign-in. */
    confirmed_transfers: string[];
    /** Those that the device's store had no room for. Later copies of the tab have them too. */
    confirmed_here: string[];
  }
}

/**
 * Milliseconds; longer than the app waits for a response. A transfer that isn't in the list by then
 * was not registered.
 */
const REGISTRATION_TIME = 120_000;

const subscribers = new Set<() => void>();
const notifySubscribers = () => subscribers.forEach((onChange) => onChange());
watchStore(notifySubscribers);

/**
 * Calls `onChange` when the result of `readSentTransfers` may have changed, here or in another tab.
 * Returns the function that unsubscribes.
 */
export function subscribeToSentTransfers(onChange: () => void) {
  subscribers.add(onChange);
  return () => void subscribers.delete(onChange);
}

/** This tab's version of the list, until the device has stored it. */
let unstored: SentTransfer[] | undefined;

async function change(become: (transfers: SentTransfer[]) => SentTransfer[]) {
  let changed: SentTransfer[] = [];
  const isStored = await changePrefData(StorageKey.SENT_TRANSFERS, (stored = []) => {
    changed = become(unstored ?? stored);
    unstored = changed;
    return changed;
  });
  if (isStored && unstored === changed) unstored = undefined;
  notifySubscribers();
}

/** Call when this tab starts to build another transfer. */
export const beginTransfer = () => storePrefData(StorageKey.BEGUN_TRANSFER, makeSessionId(16));

const idOf = (begun: string, { amount, recipient }: TransferContent) =>
  `${begun} ${recipientId(recipient)} ${twoDecimals(amount)}`;

/**
 * Whether the transfer being built in this tab was already sent, from here or from a copy of the
 * tab. Without `content`, any amount and any recipient count.
 */
export async function wasSent(content?: TransferContent): Promise<boolean> {
  const begun = await getPrefData(StorageKey.BEGUN_TRANSFER);
  if (begun === undefined) return false;
  const confirmed = await getPrefData(StorageKey.CONFIRMED_TRANSFERS);
  const confirmedHere = await getPrefData(StorageKey.CONFIRMED_HERE);
  const sought = content ? idOf(begun, content) : begun;
  return [...(confirmed ?? []), ...(confirmedHere ?? [])].some((id) => id.startsWith(sought));
}

/** Call before sending the confirmation. */
export async function saveSentTransfer(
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

/**
 * Call when the transfer is registered. Reminds the customer of it again, even if they have already
 * seen a list of transfers without it.
 */
export async function markSentTransferRegistered(sent: SentTransfer, trackNo = '') {
  await change((transfers) => [
    ...transfers.filter(({ id }) => id !== sent.id),
    { ...sent, trackNo },
  ]);
  invalidateLists();
}

/** Call when the service has refused the transfer, which can then be sent again. */
export async function forgetSentTransfer({ id }: SentTransfer) {
  const remove = (ids: string[] = []) => ids.filter((other) => other !== id);
  await changePrefData(StorageKey.CONFIRMED_TRANSFERS, remove);
  await changePrefData(StorageKey.CONFIRMED_HERE, remove);
  await acknowledgeSentTransfer(id);
}

/** Call when the customer has seen the outcome of the transfer with this id or tracking number. */
export const acknowledgeSentTransfer = (name: string) =>
  change((transfers) => transfers.filter(({ id, trackNo }) => id !== name && trackNo !== name));

/** Returns the customer's transfers whose outcome they haven't seen yet. */
export async function readSentTransfers(): Promise<SentTransfer[]> {
  const custId = String(await getPrefData(StorageKey.CUST_ID));
  const stored = await getPrefData(StorageKey.SENT_TRANSFERS);
  const transfers = unstored ?? stored ?? [];
  return transfers.filter((transfer) => String(transfer.custId) === custId);
}

/**
 * Call when the customer has seen the outcome of these transfers, as `readSentTransfers` returned
 * them. Transfers that another tab has sent or updated since are kept.
 */
export const acknowledgeSentTransfers = (told: SentTransfer[]) =>
  change((transfers) =>
    transfers.filter(
      ({ id, trackNo }) => !told.some((one) => one.id === id && one.trackNo === trackNo),
    ),
  );

/**
 * Call when the customer sees the whole list of their transfers, as it was at `askedAt`. Missing
 * transfers that may still reach the list are kept.
 */
export const acknowledgeListedTransfers = (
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
