import type { ServiceId } from '#/core/store/deviceStore';
import { appConstants } from '#/core/tables/appConstants';
import { serviceNames } from '#/core/tables/serviceNames';
import { type ApiResponse, type Request, post } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { deliveryModes } from '#/core/transfer/deliveryModes';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import type { Customer } from '#/core/customer';
import type { PurposeDeclaration } from './purposeDeclaration';

/** A recipient with the account that gets the money. The app keeps all fields of the chosen one. */
export interface RecipientAccount {
  BENEID?: ServiceId;
  /** The name, followed by "A/c No." and the masked account number. */
  BENENAME?: string;
  MASKEDACCNO?: string;
  ACCNO?: string;
  /** 200001 for an account at the bank itself, 200003 for one at another Indian bank. */
  DELIVERYMODEID?: ServiceId;
  /** "Quorlan Bank Account" for an account at the bank itself. */
  DELIVERYMODEDESC?: string;
  /** The recipient's type, such as "INDIVIDUAL". */
  bntp?: string;
  /** "Business Beneficiary", "Express Beneficiary" or another text. */
  exOrNonExpress?: string;
  NICKNAME?: string;
  BANK?: string;
}

export interface RecipientListReply extends ApiResponse {
  result?: RecipientAccount[];
}

export const recipientsOf = (result: RecipientListReply['result']) =>
  rowsOf(result, [
    ...(['BENENAME', 'NICKNAME', 'BANK', 'MASKEDACCNO', 'ACCNO'] as const),
    ...(['DELIVERYMODEDESC', 'bntp', 'exOrNonExpress'] as const),
  ]);

export const selectRecipientList = (
  productId: ServiceId | undefined,
  sender: Pick<Customer, 'custId' | 'instId' | 'resCountryId'>,
): Request<RecipientListReply> =>
  post(
    '/moneytransfer/selectRecipientList',
    {
      productId,
      custId: sender.custId,
      instanceId: sender.instId,
      resCountryId: sender.resCountryId,
    },
    serviceNames.SELECT_RECIPIENT_LIST,
  );

/**
 * The data for the service's check of a transfer before it's confirmed. `preTransaction` returns
 * the usual values, which a step can override.
 */
export interface PreTransactionRequest {
  instId?: ServiceId;
  resCountryId?: ServiceId;
  resCurrency?: ServiceId;
  resCurrencyCode?: string | null;
  directToTab4: null;
  custId?: ServiceId;
  fixedInr: 'N';
  beneId: string;
  promoCode?: string;
  remiAccId: string | null;
  fdFlag: 'N';
  disbCurrency?: ServiceId;
  desCurr: '';
  branch: '';
  actInstDesc: '';
  year: '';
  month: '';
  days: '';
  special: '';
  txnFixedAmount: '';
  prefRateAmt: string | null;
  isRecurring: null;
  frequency: null;
  noOfTime: string | null;
  noOfTimeType: string | null;
  fromdatepicker1: string | null;
  todatepicker1: string | null;
  chequeDate: null;
  remiAccountDesc: null;
  dupFlag: 'N';
  receName: string;
  recNick: '';
  transDate: string;
  landingInfoBeanDTO?: LandingInfoBean;
  chequeRemittance: null;
  product: { mintStatus: number };
}

export interface TransferToCheck {
  currencyId?: ServiceId;
  currencyCode?: string | null;
  /** The recipient's id, as `recipientId` returns it. */
  beneId: string;
  receName: string;
  landingBean?: LandingInfoBean;
}

/** Returns a recipient's id with the leading "P" that requests need. */
export const recipientId = (id: ServiceId | undefined) => String(id ?? '').replace(/^(?!P|$)/, 'P');

/** Returns the data to check a single transfer that is sent immediately. */
export const preTransaction = (
  sender: Pick<Customer, 'instId' | 'resCountryId' | 'custId' | 'disbCurrency'>,
  transfer: TransferToCheck,
): PreTransactionRequest => ({
  instId: sender.instId,
  resCountryId: sender.resCountryId,
  resCurrency: transfer.currencyId,
  resCurrencyCode: transfer.currencyCode,
  directToTab4: null,
  custId: sender.custId,
  fixedInr: 'N',
  beneId: transfer.beneId,
  // Reserves the position of this field for the steps that set it.
  promoCode: undefined,
  remiAccId: null,
  fdFlag: 'N',
  disbCurrency: sender.disbCurrency,
  desCurr: '',
  branch: '',
  actInstDesc: '',
  year: '',
  month: '',
  days: '',
  special: '',
  txnFixedAmount: '',
  prefRateAmt: null,
  isRecurring: null,
  frequency: null,
  noOfTime: null,
  noOfTimeType: null,
  fromdatepicker1: null,
  todatepicker1: null,
  chequeDate: null,
  remiAccountDesc: null,
  dupFlag: 'N',
  receName: transfer.receName,
  recNick: '',
  transDate: '',
  landingInfoBeanDTO: transfer.landingBean,
  chequeRemittance: null,
  product: { mintStatus: 1 },
});

/** The transfer as checked by the service. Most of this is sent back to confirm and pay for it. */
export interface PreTransactionAnswer extends ApiResponse {
  deliveryMode?: ServiceId;
  landingInfoBean?: LandingInfoBean;
  receName?: string;
  txnInrAmount?: number | string;
  cardRate?: number | string;
  baseCardRateId?: ServiceId;
  baseRateId?: ServiceId;
  transDate?: string;
  inrAmountStep6?: number | string;
  remitAmount?: number | string;
  commission?: number | string;
  cardId?: ServiceId;
  /** "100002", "100013" for express, or another product. */
  productId?: ServiceId;
  /** The account that express transfers go to. Other products lack these three fields. */
  clearingCode?: string;
  corrBankaccNumber?: string;
  swiftCode?: string;
  product?: {
    statusId?: ServiceId;
    convsrvtaxamt?: number | string;
    productId?: ServiceId;
    beneId?: ServiceId;
    countryCcyId?: ServiceId;
    destCurrency?: ServiceId;
    remitterCountryId?: ServiceId;
    remAccountNumber?: string;
    remBankName?: string;
    remBankSortNumber?: string;
    remitAccDetId?: ServiceId;
  };
}

export const preOneTimeConfirmTransaction = (
  payload: PreTransactionRequest,
): Request<PreTransactionAnswer> =>
  post('/signup/confirmOnetimeTransaction', payload, serviceNames.CONFIRM_PRE_ONE_TIME_TRANSACTION);

export interface PurposeRow {
  PURPOSEID?: ServiceId;
  PURPOSEDESCRIPTION?: string;
  /** The text that the scheduling page shows. */
  USMAINPURPOSEDESC?: string;
}

export interface PurposeListReply extends ApiResponse {
  result?: PurposeRow[];
}

export interface PurposeQuery {
  productId?: ServiceId;
  remitCountry?: ServiceId | null;
  instId?: ServiceId;
}

const purposeRequest = (
  list: string,
  { productId, remitCountry, instId }: PurposeQuery,
  more?: object,
): Request<PurposeListReply> =>
  post(
    `/commons/${list}`,
    { accType: '', productId, remitCountry, instId, ...more },
    serviceNames.PURPOSE_OF_TRANSFER,
  );

export interface PurposeRecipient {
  purposeCode?: typeof appConstants.PURPOSE_CODE;
  isQuorlanAccount?: boolean;
  beneId?: ServiceId;
}

export const purposeOfTransferList = (
  query: PurposeQuery,
  { purposeCode, isQuorlanAccount, beneId }: PurposeRecipient = {},
) =>
  purposeRequest('PurposeOfTransferList', query, {
    purposeCode,
    deliveryMode: deliveryModes[isQuorlanAccount ? 'quorlan' : 'neft'],
    beneId,
  });

export const purposeOfTransferExpressList = (query: PurposeQuery) =>
  purposeRequest('PurposeOfTransferExpressList', query);

export const purposeOfTransferBusinessList = (query: PurposeQuery) =>
  purposeRequest('PurposeOfTransferBusinessList', query);

export interface PurposePopupReply extends ApiResponse {
  /** Present if the purpose needs a declaration. */
  purposeCode?: ServiceId;
}

/** Asks whether a purpose needs a declaration. */
export const GetPurposePopup = (purposeId: ServiceId): Request<PurposePopupReply> =>
  post('/commons/GetPurposePopup', { purposeId });

export const purposeDeclaration = (payload: PurposeDeclaration): Request =>
  post('/commons/GetPurposePopupDec', { ...payload });

export interface LastPurposeReply extends ApiResponse {
  PURPOSECODE?: ServiceId;
  USSUBPURPOSEDESC?: string;
}

/** Requests the purpose of the last transfer to a recipient. `beneId` lacks its leading "P". */
export const lastTransPurposeCode = (payload: {
  customerId?: ServiceId;
  beneId: ServiceId;
}): Request<LastPurposeReply> =>
  post('/commons/LastTransPurposeCode', payload, serviceNames.LAST_TRANSACTION_PURPOSECODE);

export interface SubPurpose {
  TVOSUBPURPOSEID?: ServiceId;
  PURPOSEDESCRIPTION?: string;
  USSUBPURPOSEDESC?: string;
}

export interface SubPurposeListReply extends ApiResponse {
  result?: SubPurpose[];
}

export const getSubPurposeCode = (
  instId: ServiceId | undefined,
  purposeId: ServiceId,
): Request<SubPurposeListReply> =>
  post(
    '/commons/SubPurposeOfTransferList',
    { instId, purposeId },
    serviceNames.SUB_PURPOSE_TRANSFER,
  );

export interface SourceOfFundsReply extends ApiResponse {
  result?: { SOURCEDESCRIPTION?: string }[];
}

export const sourceOfFundsList = (instId: ServiceId | undefined): Request<SourceOfFundsReply> =>
  post('/commons/SourceOfFundsList', { instId }, serviceNames.SOURCE_OF_FUND);

export interface RemitterReply extends ApiResponse {
  remiAccId?: ServiceId;
  remiAccNo?: string;
  remiBankName?: string;
}

/** Requests the account that a customer sends from. Not used by any page. */
export const getRemitterId = (custId: ServiceId | undefined): Request<RemitterReply> =>
  post('/commons/getRemiAccId', { custId }, serviceNames.REMITTER_ID);

/** Requests the accounts to choose from for a price. Not used by any page. */
export const SelectAccountDropdown = (
  { resCountryId, custId }: Pick<Customer, 'resCountryId' | 'custId'>,
  { checkPromo, exchangeRatePromo, commPromo, oldExchangeRate, l_prodID }: LandingInfoBean,
): Request =>
  post(
    '/moneytransfer/GetBankAccountService',
    {
      rescountryId: resCountryId,
      custId,
      lBean: { checkPromo, exchangeRatePromo, commPromo, oldExchangeRate, l_prodID },
    },
    serviceNames.ACCOUNT_DROPDOWN,
  );
