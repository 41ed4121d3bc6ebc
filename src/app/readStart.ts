import type { Start } from '#/core/navigation/start';
import { getPrefData, isSet } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';

/** Reads how the app starts. The phone always opens the signed-out side. */
export async function readStart(): Promise<Start> {
  // A customer on the pages of the account-verification partner comes back to the session.
  return { endsSession: !isSet(await getPrefData(StorageKey.YODLEE_INFO)) };
}
