import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { safeUrl } from '#/core/url';
import type { PartnerHandOff } from '#/core/navigation/start';
import {
  getPrefData,
  removeStoredValues,
  storeValues,
  type ServiceId,
} from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';

declare module '#/core/navigation/start' {
  interface PartnerHandOff {
    /** The address of the partner's first page. */
    urlDetails?: { baseUrl?: string };
    achacnid?: ServiceId;
    transferAccId?: ServiceId;
    accntNo?: string;
    /** The bank's routing number. */
    abaRTNo?: string;
  }
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /**
     * The routing number of the last new account for the partner to verify, sent when a transfer is
     * confirmed.
     */
    aba_routing: string;
    partner_visit: OpenVisit;
  }
}

/** Returns the address of the partner's first page; undefined if it's missing or unsafe. */
export const partnerAddress = ({ urlDetails }: PartnerHandOff) =>
  safeUrl(urlDetails?.baseUrl ?? '');

/** A visit to the partner whose result hasn't been received yet, with the account concerned. */
export interface OpenVisit extends Pick<
  AccountVerificationTarget,
  'achacnid' | 'abaRTNo' | 'remBankName' | 'nickName' | 'yodleeFlag'
> {
  transferAccId?: ServiceId;
  accntNo?: string;
}

/** Stores what is needed to request the result later. Await it before the browser leaves. */
export async function storeHandOff(reply: PartnerHandOff, account: AccountVerificationTarget) {
  const { transferAccId, accntNo } = reply;
  const { remBankName = '', nickName, yodleeFlag } = account;
  storeValues({
    yodlee_info: reply,
    partner_visit: {
      ...{ transferAccId, accntNo, remBankName, nickName, yodleeFlag },
      achacnid: reply.achacnid ?? account.achacnid,
      abaRTNo: reply.abaRTNo || account.abaRTNo || (await getPrefData(StorageKey.ABA_ROUTING_NO)),
    },
  });
  // The store runs its operations in order, so the values are written when this read is done.
  await readOpenVisit();
}

/**
 * Returns the visit for which this tab has left. Other tabs must not request its result: the
 * service returns it only once, and they would ask too early.
 */
export const readOpenVisit = () => getPrefData(StorageKey.PARTNER_VISIT);

/** Call when the result has arrived. */
export const forgetVisit = () =>
  removeStoredValues([StorageKey.PARTNER_VISIT, StorageKey.YODLEE_INFO]);
