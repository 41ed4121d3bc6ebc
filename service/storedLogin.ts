/*
 * Turns a customer of the demo bank into the values that the app keeps for a signed-in user. It
 * isn't a pure conversion: each call opens a session at the bank and puts the result into
 * `auth_token`, so requests with these values belong to a session that the service knows. The same
 * facts appear under several names, at the top level and again in `primary_detail`.
 */
import type { StoredValues } from '#/core/store/deviceStore';
import type { Customer } from './bank/customer';
import { categoryIds } from './bank/prices';
import { INSTANCE_ID, RUPEE_ID } from './knownIds';
import type { Service } from './startService';

/**
 * What the app stores on the device after a login with a password. Its ids are numbers; a login
 * with an MPIN stores strings.
 */
export function storedLogin({ bank }: Service, customer: Customer) {
  const { userId, loginId, firstName, lastName, email, residence, accountType } = customer;
  const name = `${firstName} ${lastName}`;
  // The bank's id is converted once, so that `cust_id` and `CUSTID` agree.
  const custId = Number(customer.custId);
  const detail = {
    firstName,
    lastName,
    emailId: email,
    mobileNumber: customer.mobile,
    marketingUpdate: 'N',
    phoneCode: customer.phoneCode,
    countryName: residence.name,
  };
  // `satisfies` checks the names and types against `StoredValues`, but keeps the narrower type for
  // callers.
  return {
    signin_otp_verified: true,
    auth_token: bank.sessions.open(customer),
    sessionId: 'stored login',
    cust_id: custId,
    user_id: userId,
    login_id: loginId,
    first_name: name,
    email_Id: email,
    user_detail: detail,
    account_type: accountType,
    cust_type: accountType,
    cust_cat_id: categoryIds[customer.category],
    Customer_risk_rate_flag: customer.riskFlag ?? 'NA',
    transfer_type: ['passed', 'unidentified'].includes(customer.identityCheck)
      ? { lnStatus: 'defaultTransfer', loginType: 'direct' }
      : { lnStatus: 'tidalTransfer', loginType: 'login' },
    INSTID: Number(INSTANCE_ID),
    RESCOUNTRYID: Number(residence.id),
    RESCOUNTRYCODE: residence.code,
    'country flag': residence.code,
    DISBCURRENCY: Number(RUPEE_ID),
    currency_value: residence.currency,
    primary_detail: {
      CUSTID: custId,
      USER_ID: userId,
      LOGIN_ID: loginId,
      FIRST_NAME: name,
      RESCOUNTRYID: Number(residence.id),
      RESCOUNTRYCODE: residence.code,
      USER_DETAIL: detail,
      ACCOUNT_TYPE: accountType,
    },
  } satisfies Partial<StoredValues>;
}
