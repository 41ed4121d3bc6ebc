import type { ServiceId } from '#/core/store/deviceStore';

/** An account that the customer has to prove is theirs. */
export interface AccountVerificationTarget {
  achacnid?: ServiceId;
  accno?: string;
  maskedAccNo?: string;
  remBankName?: string;
  /** The bank's routing number. */
  abaRTNo?: string;
  nickName?: string;
  /** "Y" if the account-verification partner serves the bank. */
  yodleeFlag?: string;
  /** "newuser" for an account that was never verified, "olduser" for one that is verified again. */
  yodCustType?: string;
  regDate?: string;
  /** Empty when the customer comes from the partner's pages. */
  accStatus?: string;
}

declare module '#/core/navigation/types' {
  interface RouteParams {
    ManageMyAccounts: { callBack?: boolean };
    Reverification: { yodPostRes?: AccountVerificationTarget };
    SubDollarVerification: { achid?: ServiceId };
  }
}
