import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { safeAddress } from '#/core/address';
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
    /** Where the partner's pages begin. */
    urlDetails?: { baseUrl?: string };
    achacnid?: ServiceId;
    transferAccId?: ServiceId;
    accntNo?: string;
    /** The account's routing number. */
    abaRTNo?: string;
  }
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** Of the account that was registered last. A transfer is confirmed with its routing number. */
    aba_routing: string;
    partner_visit: OpenVisit;
  }
}

/** The partner's first page; nothing when the service offers none, or none that may be opened. */
export const partnerAddress = ({ urlDetails }: PartnerHandOff) =>
  safeAddress(urlDetails?.baseUrl ?? '');

/** A visit to the partner whose result is still to be asked for, with the account that it is about. */
export interface OpenVisit extends Pick<
  AccountVerificationTarget,
  'achacnid' | 'abaRTNo' | 'remBankName' | 'nickName' | 'yodleeFlag'
> {
  transferAccId?: ServiceId;
  accntNo?: string;
}

/**
 * Keeps what the list of accounts needs to ask for the result once the customer is back. Done when it is
 * stored; only then may the browser leave.
 */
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
  // The store works in the order of the calls.
  await readOpenVisit();
}

/**
 * The visit for which this tab has left. No other tab asks for its result: that comes only once, and it would
 * come too early.
 */
export const readOpenVisit = () => getPrefData(StorageKey.PARTNER_VISIT);

/** The result has come. */
export const forgetVisit = () =>
  removeStoredValues([StorageKey.PARTNER_VISIT, StorageKey.YODLEE_INFO]);
