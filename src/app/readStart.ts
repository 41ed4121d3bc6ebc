import type { Start } from '#/core/navigation/start';
import { getPrefData, isSet } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';

/** Reads how the app starts. Phones always start on the signed-out side. */
export async function readStart(): Promise<Start> {
  // Keeps the session of a customer who is still on the account-verification partner's pages.
  return { endsSession: !isSet(await getPrefData(StorageKey.YODLEE_INFO)) };
}
