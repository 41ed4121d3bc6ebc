import type { AccountType } from '#/core/AppContext';
import type { UserDetail } from '#/core/customer';
import { makeSessionId } from '#/core/serviceIds';
import { storePrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { countryArray } from '#/core/tables/countryFlags';
import type { LoginReply, MpinLoginReply } from './loginRequests';

/** Who is signing in. The steps that follow the login answer go by it. */
export interface PrimaryDetail {
  CUSTID?: ServiceId;
  USER_ID: string;
  LOGIN_ID?: string;
  FIRST_NAME?: string;
  RESCOUNTRYID?: ServiceId;
  RESCOUNTRYCODE?: string;
  USER_DETAIL: UserDetail;
  ACCOUNT_TYPE?: AccountType;
}

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    primary_detail: PrimaryDetail;
  }
}

interface Login {
  /** First and last name. */
  name?: string;
  authToken?: string;
  instanceId?: ServiceId;
  currency?: ServiceId;
}

/** Keeps a login on the device. What the answer lacks keeps its earlier value. */
function storeLogin(identity: PrimaryDetail, { name, authToken, instanceId, currency }: Login) {
  storePrefData(StorageKey.CUST_ID, identity.CUSTID);
  storePrefData(StorageKey.PREF_AUTH_TOKEN, authToken);
  storePrefData(StorageKey.USER_ID, identity.USER_ID);
  storePrefData(StorageKey.LOGIN_ID, identity.LOGIN_ID);
  storePrefData(StorageKey.FIRST_NAME, name);
  storePrefData(StorageKey.RESCOUNTRYID, identity.RESCOUNTRYID);
  storePrefData(StorageKey.RESCOUNTRYCODE, identity.RESCOUNTRYCODE);
  storePrefData(StorageKey.COUNTRY_FLAG, identity.RESCOUNTRYCODE);
  storePrefData(StorageKey.INSTID, instanceId);
  storePrefData(StorageKey.PREF_EMAIL_ID, identity.USER_DETAIL.emailId);
  storePrefData(StorageKey.DISBCURRENCY, currency);
  storePrefData(StorageKey.USER_DETAIL, identity.USER_DETAIL);
}

/** Keeps the login that an accepted MPIN gives the remembered user. */
export function keepMpinLogin(reply: MpinLoginReply, userId: string): PrimaryDetail {
  const identity: PrimaryDetail = {
    CUSTID: reply.TVOCUSTID,
    USER_ID: userId,
    LOGIN_ID: reply.LOGINID,
    FIRST_NAME: reply.FIRSTNAME,
    RESCOUNTRYID: reply.RESCOUNTRYID,
    RESCOUNTRYCODE: reply.COUNTRYCODE,
    USER_DETAIL: { firstName: reply.FIRSTNAME, lastName: reply.LASTNAME, emailId: userId },
  };
  storeLogin(identity, {
    name: [reply.FIRSTNAME, reply.LASTNAME].filter(Boolean).join(' '),
    authToken: reply.sessionToken,
    instanceId: reply.INSTANCEID,
    currency: reply.DISBCURRENCY,
  });
  return identity;
}

/** Keeps the login that an accepted password gives, with what the answer says of the customer. */
export function keepPasswordLogin(reply: LoginReply): PrimaryDetail {
  const [firstName, lastName] = reply.UNAME?.split(' ') ?? [];
  const identity: PrimaryDetail = {
    CUSTID: reply.CUSTID,
    USER_ID: reply.userID ?? '',
    LOGIN_ID: reply.LOGINID,
    FIRST_NAME: reply.UNAME,
    RESCOUNTRYID: reply.RESCOUNTRYID,
    RESCOUNTRYCODE: reply.RESCOUNTRYCODE,
    USER_DETAIL: { firstName, lastName, emailId: reply.LOGIN, ...contactOf(reply) },
  };
  storeLogin(identity, {
    name: reply.UNAME,
    authToken: reply.TokenId,
    instanceId: reply.INSTID,
    currency: reply.DISBCURRENCY,
  });
  storePrefData(StorageKey.ACCOUNT_TYPE, reply.custType);
  return identity;
}

function contactOf(reply: LoginReply): UserDetail {
  if (!reply.custType) return {};
  const country = countryArray.find((row) => row.resCountryCode === reply.RESCOUNTRYCODE);
  return {
    mobileNumber: reply.mobileNo,
    marketingUpdate: reply.mktMailFlag,
    phoneCode: reply.mobileCCode,
    countryName: country?.value,
  };
}

/** Makes the id of a login, which its code requests name, and keeps it. */
export function startSession(): string {
  const sessionId = makeSessionId(78);
  storePrefData(StorageKey.SESSION_ID, sessionId);
  return sessionId;
}
