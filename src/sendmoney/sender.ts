import type { AccountType } from '#/core/AppContext';
import { getPrefData, readAccountType, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';

/** Who sends money: what the login left in the device store. Most requests take it whole. */
export interface Sender {
  custId?: ServiceId;
  userId?: string;
  loginId?: string;
  sessionId?: string;
  accountType: AccountType;
  /** The service instance. */
  instId?: ServiceId;
  resCountryId?: ServiceId;
  resCountryCode?: string;
  /** The id of the customer's category. */
  custcatgid?: string;
  /** The code of the sending currency. */
  currency?: string;
  /** The id of the currency in which the recipient is paid. */
  disbCurrency?: ServiceId;
  /** "NA" when the customer's risk is still to be asked for. */
  riskFlag?: string;
  /** The service's code of the country whose flag the pages show. */
  countryFlag?: string;
}

/** Reads who is signed in. */
export async function readSender(): Promise<Sender> {
  return {
    accountType: readAccountType(await getPrefData(StorageKey.ACCOUNT_TYPE)),
    custId: await getPrefData(StorageKey.CUST_ID),
    custcatgid: await getPrefData(StorageKey.CUST_CAT_ID),
    instId: await getPrefData(StorageKey.INSTID),
    userId: await getPrefData(StorageKey.USER_ID),
    resCountryId: await getPrefData(StorageKey.RESCOUNTRYID),
    loginId: await getPrefData(StorageKey.LOGIN_ID),
    resCountryCode: await getPrefData(StorageKey.RESCOUNTRYCODE),
    currency: await getPrefData(StorageKey.CURRENCY_VALUE),
    disbCurrency: await getPrefData(StorageKey.DISBCURRENCY),
    sessionId: await getPrefData(StorageKey.SESSION_ID),
    riskFlag: await getPrefData(StorageKey.CUST_RISK_RATE_FLAG),
    countryFlag: await getPrefData(StorageKey.COUNTRY_FLAG),
  };
}
