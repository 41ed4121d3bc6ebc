import type { AccountType, AppContextValue } from '#/core/AppContext';
import type { UserDetail } from '#/core/customer';
import { makeSessionId } from '#/core/serviceIds';
import type { ServiceId, StoredValues } from '#/core/store/deviceStore';
import { countryArray } from '#/core/tables/countryFlags';
import type { ApiResponse, Request } from '#/core/transport/request';
import type { LoginReply, MpinLoginReply } from './loginRequests';

/** Identifies the customer who is signing in, for the steps that follow the login response. */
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

/**
 * A login that the service has accepted. None of it is stored until its first page opens, so an
 * abandoned login leaves no trace.
 */
export interface Login {
  identity: PrimaryDetail;
  /** The values for the device store. */
  values: Partial<StoredValues> & { auth_token: string; sessionId: string };
  /** The values for the app context. */
  context: Partial<AppContextValue>;
}

/** Adds the login's own token to a request, as the store doesn't have it yet. */
export const asLogin = <Answer extends ApiResponse>(
  { values }: Login,
  request: Request<Answer>,
): Request<Answer> => ({ ...request, authToken: values.auth_token });

interface Answered {
  authToken: string;
  /** First and last name. */
  name?: string;
  sessionId?: string;
  instanceId?: ServiceId;
  currency?: ServiceId;
}

function loginOf(identity: PrimaryDetail, answered: Answered): Login {
  const values = {
    auth_token: answered.authToken,
    sessionId: answered.sessionId ?? makeLoginId(),
    cust_id: identity.CUSTID,
    user_id: identity.USER_ID,
    login_id: identity.LOGIN_ID,
    first_name: answered.name,
    RESCOUNTRYID: identity.RESCOUNTRYID,
    RESCOUNTRYCODE: identity.RESCOUNTRYCODE,
    INSTID: answered.instanceId,
    email_Id: identity.USER_DETAIL.emailId,
    DISBCURRENCY: answered.currency,
    user_detail: identity.USER_DETAIL,
  };
  return { identity, values, context: {} };
}

/** Creates the session id of a login, which the requests for its codes refer to. */
export const makeLoginId = () => makeSessionId(78);

/** Builds the login of the remembered user from the response to an accepted MPIN. */
export const mpinLogin = (reply: MpinLoginReply, authToken: string, userId: string): Login =>
  loginOf(
    {
      CUSTID: reply.TVOCUSTID,
      USER_ID: userId,
      LOGIN_ID: reply.LOGINID,
      FIRST_NAME: reply.FIRSTNAME,
      RESCOUNTRYID: reply.RESCOUNTRYID,
      RESCOUNTRYCODE: reply.COUNTRYCODE,
      USER_DETAIL: { firstName: reply.FIRSTNAME, lastName: reply.LASTNAME, emailId: userId },
    },
    {
      authToken,
      name: [reply.FIRSTNAME, reply.LASTNAME].filter(Boolean).join(' '),
      instanceId: reply.INSTANCEID,
      currency: reply.DISBCURRENCY,
    },
  );

/** Builds the login from the response to an accepted password. */
export function passwordLogin(reply: LoginReply, authToken: string, sessionId: string): Login {
  // A surname can have several words.
  const [firstName, ...surname] = reply.UNAME?.trim().split(/\s+/) ?? [];
  const lastName = surname.join(' ') || undefined;
  const identity: PrimaryDetail = {
    CUSTID: reply.CUSTID,
    USER_ID: reply.userID ?? '',
    LOGIN_ID: reply.LOGINID,
    FIRST_NAME: reply.UNAME,
    RESCOUNTRYID: reply.RESCOUNTRYID,
    RESCOUNTRYCODE: reply.RESCOUNTRYCODE,
    USER_DETAIL: { firstName, lastName, emailId: reply.LOGIN, ...contactOf(reply) },
  };
  const login = loginOf(identity, {
    authToken,
    sessionId,
    name: reply.UNAME,
    instanceId: reply.INSTID,
    currency: reply.DISBCURRENCY,
  });
  return { ...login, values: { ...login.values, account_type: reply.custType } };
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
