import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { safeAddress } from '#/core/address';
import type { PartnerHandOff } from '#/core/navigation/start';
import { getPrefData, isSet, storeValues, type ServiceId } from '#/core/store/deviceStore';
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
    acn_ach_id: ServiceId;
    /** Of the account that was last handed to the partner, or registered. */
    rem_bank_name: string;
    yodlee_nickname: string;
    yodlee_supported_flag: string;
  }
}

/** The partner's first page; nothing when the service offers none, or none that may be opened. */
export const partnerAddress = ({ urlDetails }: PartnerHandOff) =>
  safeAddress(urlDetails?.baseUrl ?? '');

/**
 * Keeps what the list of accounts needs to ask for the result once the customer is back. Done when it is
 * stored; only then may the browser leave.
 */
export async function storeHandOff(reply: PartnerHandOff, account: AccountVerificationTarget) {
  storeValues({
    yodlee_info: {
      ...reply,
      achacnid: reply.achacnid ?? account.achacnid,
      abaRTNo: reply.abaRTNo || account.abaRTNo,
    },
    rem_bank_name: account.remBankName ?? '',
    yodlee_nickname: account.nickName ?? '',
    yodlee_supported_flag: account.yodleeFlag ?? '',
  });
  // The store works in the order of the calls.
  await getPrefData(StorageKey.YODLEE_INFO);
}

/** A visit to the partner whose result is still to be asked for, with the account that it is about. */
export interface OpenVisit extends Pick<
  AccountVerificationTarget,
  'achacnid' | 'abaRTNo' | 'remBankName' | 'nickName' | 'yodleeFlag'
> {
  transferAccId?: ServiceId;
  accntNo?: string;
}

export async function readOpenVisit(): Promise<OpenVisit | undefined> {
  const record = await getPrefData(StorageKey.YODLEE_INFO);
  if (!record || !isSet(record)) return undefined;
  const { transferAccId, accntNo, achacnid, abaRTNo } = record;
  return {
    transferAccId,
    accntNo,
    achacnid: achacnid ?? (await getPrefData(StorageKey.ACHACN_ID)),
    abaRTNo: abaRTNo || (await getPrefData(StorageKey.ABA_ROUTING_NO)),
    remBankName: await getPrefData(StorageKey.REM_BANK_NAME),
    nickName: await getPrefData(StorageKey.YODNICKNAME),
    yodleeFlag: await getPrefData(StorageKey.YODLEESUPFLAG),
  };
}
