import type { AccountType } from './AppContext';
import { getPrefData, readAccountType, type ServiceId } from './store/deviceStore';
import { StorageKey } from './store/storageKeys';

/** Personal details from the login response or the sign-up form. */
export interface UserDetail {
  firstName?: string;
  lastName?: string;
  emailId?: string;
  mobileNumber?: string;
  /** "Y", or "yes" from the sign-up form. */
  marketingUpdate?: string;
  phoneCode?: ServiceId;
  countryName?: string;
  /** "yes" if the customer wants a call about an account in India. */
  callbackChecked?: string;
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    /** First and last name. */
    first_name: string;
    user_detail: UserDetail;
    cust_cat_id: string;
    RESCOUNTRYCODE: string;
    DISBCURRENCY: ServiceId;
    currency_value: string;
    /** Dialling code of the country of residence. */
    phone_number_code: number;
    /** The service's code of the country of residence, whose flag the pages show. */
    'country flag': string;
    /** The customer's risk rating; "NA" if they still have to answer the questions for it. */
    Customer_risk_rate_flag: string;
  }
}

/**
 * The signed-in customer, as the login stored them on the device. Missing values are undefined, and
 * requests go without them; only the account type has a default, INDIVIDUAL.
 */
export interface Customer {
  custId?: ServiceId;
  userId?: string;
  loginId?: string;
  sessionId?: string;
  email?: string;
  /** First and last name. */
  name?: string;
  details?: UserDetail;
  accountType: AccountType;
  /** Id of the service instance. */
  instId?: ServiceId;
  resCountryId?: ServiceId;
  resCountryCode?: string;
  /** Id of the customer's category. */
  custcatgid?: string;
  /** Code of the sending currency. */
  currency?: string;
  /** Id of the currency that the recipient is paid in. */
  disbCurrency?: ServiceId;
  /** "NA" if the customer still has to answer the questions for it. */
  riskFlag?: string;
  /** The service's code of the country whose flag the pages show. */
  countryFlag?: string;
}

export async function readCustomer(): Promise<Customer> {
  return {
    custId: await getPrefData(StorageKey.CUST_ID),
    userId: await getPrefData(StorageKey.USER_ID),
    loginId: await getPrefData(StorageKey.LOGIN_ID),
    sessionId: await getPrefData(StorageKey.SESSION_ID),
    email: await getPrefData(StorageKey.PREF_EMAIL_ID),
    name: await getPrefData(StorageKey.FIRST_NAME),
    details: await getPrefData(StorageKey.USER_DETAIL),
    accountType: readAccountType(await getPrefData(StorageKey.ACCOUNT_TYPE)),
    instId: await getPrefData(StorageKey.INSTID),
    resCountryId: await getPrefData(StorageKey.RESCOUNTRYID),
    resCountryCode: await getPrefData(StorageKey.RESCOUNTRYCODE),
    custcatgid: await getPrefData(StorageKey.CUST_CAT_ID),
    currency: await getPrefData(StorageKey.CURRENCY_VALUE),
    disbCurrency: await getPrefData(StorageKey.DISBCURRENCY),
    riskFlag: await getPrefData(StorageKey.CUST_RISK_RATE_FLAG),
    countryFlag: await getPrefData(StorageKey.COUNTRY_FLAG),
  };
}

/** Whether a user id or email address is that of the last customer to sign in on this device. */
export async function isLastCustomer(login: string): Promise<boolean> {
  const { userId, email } = await readCustomer();
  return [userId, email].some((name) => name?.toUpperCase() === login.toUpperCase());
}
