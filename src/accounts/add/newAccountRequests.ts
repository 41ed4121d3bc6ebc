/*
 * Builds the service calls for adding a bank account, from the lookup of the bank to the
 * registration and the hand-off to the partner. Each function turns the customer and the account
 * into a path, a body and a service name for `post`; sending order and error handling are left to
 * the caller. The checks for the limit, a duplicate account and a duplicate nickname answer
 * through the success of the reply. The body keys differ between endpoints for the same value,
 * such as `instId` and `instanceId`, so they can't be copied from one call to another.
 */
import type { PartnerHandOff } from '#/core/navigation/start';
import type { Customer } from '#/core/customer';
import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post, type ApiResponse } from '#/core/transport/request';
import type { NewAccount } from './newAccount';

export interface BankNameLookupResult extends ApiResponse {
  /** "NA" if no bank has the routing number. */
  bankName?: string;
  /**
   * `verifyData` and `verifyBankDetails` send a key of the same name, filled from the account's
   * `yodleeFlag`.
   */
  yodleeFlag1?: string;
}

/**
 * The country code may be undefined, which is what `lookUpCountries` gives for a country it
 * doesn't list.
 */
export const retrieveBankNameByRtno = (countryCode: string | undefined, abaRoutingNo: string) =>
  post<BankNameLookupResult>(
    '/moneytransfer/RetrieveBankNameByRtnoService',
    { countryCode, abaRoutingNo },
    serviceNames.VERIFY_BANK_ABA_NUMBER,
  );

/** Returns the currency of the amount for which the account is added. */
export async function readCurrencyId() {
  // The stored snapshot may be missing, or lack an id; both lead to '99'. A numeric id becomes
  // text, so 5 is returned as '5', and an id of 0 is kept as '0'.
  const snapshot = await getPrefData(StorageKey.PREF_CURRENCY_CON);
  return String(snapshot?.currencyId ?? '99');
}

/** Succeeds if the customer may add another account. */
export const achAccLimit = ({ userId = '' }: Customer) =>
  post(
    '/commons/AchAccLimit',
    { login: encodeBase64(userId.toUpperCase()) },
    serviceNames.ACHLIMITCHECK,
  );

/** Succeeds if no customer has registered the account. */
export const duplicateRemitterAccountCheck = (
  { resCountryId, instId }: Customer,
  currencyId: string,
  { accountNumber, bankABANumber }: NewAccount,
) =>
  post(
    '/commons/DuplicateRemitterAccountCheck',
    {
      accountNo: accountNumber,
      abaRTNo: bankABANumber,
      countryId: resCountryId,
      plngCurrency: currencyId,
      instanceId: instId,
    },
    serviceNames.REMITTER_ACCOUNT_CHECK,
  );

/** Succeeds if none of the customer's accounts has the nickname. */
export const checkDuplicateNick = ({ custId }: Customer, nickname: string) =>
  post(
    '/moneytransfer/ChkDuplicateNick',
    { CUSTID: custId, nickname },
    serviceNames.CHECK_NICK_NAME,
  );

/** How money is sent from the account: by a manual wire, or by a transfer in the app. */
const transferModes = { byHand: '100001', online: '100002' } as const;

export interface RegistrationReply extends ApiResponse {
  /**
   * Optional, and `verifyBankDetails` accepts it as such: an undefined id is sent as an empty
   * string.
   */
  achacnid?: ServiceId;
}

/** Registers the account. */
export function verifyData(
  { userId, custId, instId, resCountryId }: Customer,
  currencyID: string,
  account: NewAccount,
) {
  // The same encoded number fills `accntNo` and `confirmAccNo`, so the service can't notice a
  // typing mistake here. The two entries have to be compared before this call, as `accountErrors`
  // does.
  const accntNo = encodeBase64(account.accountNumber);
  // The transfer mode depends on `yodleeFlag` alone: 'NA' gives '100001', and any other value,
  // even undefined, gives '100002'. The login, account number and routing number are Base64 text,
  // whereas `duplicateRemitterAccountCheck` passes the numbers as they are.
  return post<RegistrationReply>(
    '/moneytransfer/verifyData',
    {
      trnsfrMode: '1',
      login: encodeBase64(userId),
      custId,
      instId,
      resCountryId,
      currencyID,
      accntNo,
      confirmAccNo: accntNo,
      transferMode: account.yodleeFlag === 'NA' ? transferModes.byHand : transferModes.online,
      ssNo: '',
      siNo: '',
      achFlag: 'false',
      yodleeFlag1: account.yodleeFlag,
      accntType: account.selectedAccountType?.key,
      abaRTNo: encodeBase64(account.bankABANumber),
      accntNickName: account.nickName,
      remBankName: '',
      bankName: account.remitterBankName ?? '',
      remBankNameother: '',
      modePage: '',
      remBankSort: '',
      remBankCountryIsoCode: '',
      remIban: '',
      remAccNumber: '',
      remCompFlag: '',
      duplicate: 'no',
      tempformBean: '',
      beanObj: null,
    },
    serviceNames.VERIFY_BANK_DETAILS,
  );
}

/** Requests the partner's pages for verifying the registered account. */
export const verifyBankDetails = (
  { userId, custId, instId, resCountryId }: Customer,
  currencyID: string,
  account: NewAccount,
  achacnid?: ServiceId,
) =>
  post<PartnerHandOff & ApiResponse>(
    '/moneytransfer/verifyBankDetails',
    {
      abaRTNo: encodeBase64(account.bankABANumber),
      remBankName: '',
      achacnId: String(achacnid ?? ''),
      bankName: account.remitterBankName ?? '',
      remBankNameOther: '',
      accntNo: encodeBase64(account.accountNumber),
      accntType: account.selectedAccountType?.key,
      accntNickName: account.nickName,
      login: encodeBase64(userId),
      custId,
      reCountryId: resCountryId,
      instanceId: instId,
      yodleemode: 'step4',
      transferMode: null,
      currencyID,
      yodleeFlag1: account.yodleeFlag,
      achFlag: 'false',
    },
    serviceNames.VERIFY_BANK_DETAILS,
  );
