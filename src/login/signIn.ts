import { withoutCustomer, type AccountType, type AppContextValue } from '#/core/AppContext';
import { beginSession } from '#/core/session';
import { readAccountType, type StoredValues } from '#/core/store/deviceStore';
import { residenceOf } from '#/core/tables/countryFlags';
import { endSignUp } from '#/onboarding/begunSignUp';

/** Whether identity documents are due, and how the customer came to them. */
export interface TransferTypeRecord {
  lnStatus: 'tidalTransfer' | 'defaultTransfer';
  loginType: 'login' | 'direct' | 'signup';
}

/** Also what holds while the service has not said what is due. */
export const nothingDue: TransferTypeRecord = { lnStatus: 'defaultTransfer', loginType: 'direct' };

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    cust_type: AccountType;
    transfer_type: TransferTypeRecord;
  }
}

/**
 * From here on the device, and this tab, hold the customer's session, whichever way the customer came in.
 * What all pages read, but not every way tells, follows from the rest.
 */
export function signIn(
  context: AppContextValue,
  values: Partial<StoredValues> & { auth_token: string },
  ofSession: Partial<AppContextValue> = {},
) {
  const accountType = readAccountType(values.cust_type);
  const residence = residenceOf(values.RESCOUNTRYID);
  endSignUp();
  beginSession({
    ...values,
    account_type: accountType,
    RESCOUNTRYCODE: values.RESCOUNTRYCODE ?? residence?.resCountryCode,
    'country flag': residence?.resCountryCode,
    currency_value: values.currency_value ?? residence?.currency,
    transfer_type: values.transfer_type ?? nothingDue,
    signin_otp_verified: true,
  });
  const cCodeId = values.RESCOUNTRYID;
  context.setContext({ ...withoutCustomer(context), ...ofSession, accountType, cCodeId });
}
