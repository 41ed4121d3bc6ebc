import { withoutCustomer, type AccountType, type AppContextValue } from '#/core/AppContext';
import { beginSession } from '#/core/session';
import { readAccountType, type StoredValues } from '#/core/store/deviceStore';
import { residenceOf } from '#/core/tables/countryFlags';
import { endSignUp } from '#/onboarding/begunSignUp';

/** Whether identity documents are due, and how the customer got to them. */
export interface TransferTypeRecord {
  lnStatus: 'tidalTransfer' | 'defaultTransfer';
  loginType: 'login' | 'direct' | 'signup';
}

/** Also the default until the service says what is due. */
export const nothingDue: TransferTypeRecord = { lnStatus: 'defaultTransfer', loginType: 'direct' };

declare module '#/core/store/deviceStore' {
  interface StoredValues {
    cust_type: AccountType;
    transfer_type: TransferTypeRecord;
  }
}

/**
 * Begins the customer's session on this device and in this tab, whichever way they signed in.
 * Derives the values that all pages need but not every way provides.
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
