import type { AccountType } from './AppContext';
import { getPrefData, readAccountType, type ServiceId } from './store/deviceStore';
import { StorageKey } from './store/storageKeys';

/** What the login answer says of the person, or the sign-up form. */
export interface UserDetail {
  firstName?: string;
  lastName?: string;
  emailId?: string;
  mobileNumber?: string;
  /** "Y", or "yes" from the form. */
  marketingUpdate?: string;
  phoneCode?: ServiceId;
  countryName?: string;
  /** "yes" for whoever wants to be called about an account in India. */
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
    /** The dialling code of the residence country. */
    phone_number_code: number;
    /** The service's code of the residence country, whose flag the pages show. */
    'country flag': string;
    /** The customer's risk rating, or "NA" when it is still to be asked for. */
    Customer_risk_rate_flag: string;
  }
}

/**
 * Who is signed in: what the login left in the device store. What it lacks is absent here and in the
 * requests that take it; only the account type is then the individual's.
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

/** Whether this is a login of whoever signed in last on this device: the user id or the e-mail address. */
export async function isLastCustomer(login: string): Promise<boolean> {
  const { userId, email } = await readCustomer();
  return [userId, email].some((name) => name?.toUpperCase() === login.toUpperCase());
}
