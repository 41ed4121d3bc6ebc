import { getPrefData, isSet } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';

/** The answer that began a hand-off to an account-verification partner; Accounts names its fields. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface PartnerHandOff {}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    yodlee_info: PartnerHandOff;
  }
}

/** What the store says when the app starts. What is absent does not hold. */
export interface Start {
  /** A session of an earlier run ends now. */
  endsSession: boolean;
  /** Browser: the load of the page continues the session. */
  isSessionKept?: boolean;
  hasSignUpCode?: boolean;
  isBusiness?: boolean;
  location?: string;
}

/** The query with which the browser loaded the page. */
export const loadedQuery: string = '';

/** Reads how the app starts. The phone always opens the signed-out side. */
export async function readStart(): Promise<Start> {
  // A customer on the pages of the account-verification partner comes back to the session.
  return { endsSession: !isSet(await getPrefData(StorageKey.YODLEE_INFO)) };
}
