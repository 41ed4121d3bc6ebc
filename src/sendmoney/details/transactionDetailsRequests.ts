import type { ServiceId } from '#/core/store/deviceStore';
import { appConstants } from '#/core/tables/appConstants';
import { serviceNames } from '#/core/tables/serviceNames';
import { Types, type ApiResponse, type Request } from '#/core/transport/request';
import type { LandingInfoBean } from '#/sendmoney/landingInfoBean';
import type { Sender } from '#/sendmoney/sender';
import type { PurposeDeclaration } from './purposeDeclaration';

/** A recipient with the account that gets the money. The app keeps the chosen one whole. */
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
  /** The recipient's type: "INDIVIDUAL" or another. */
  bntp?: string;
  /** "Business Beneficiary", "Express Beneficiary" or another text. */
  exOrNonExpress?: string;
  NICKNAME?: string;
  BANK?: string;
}

export interface RecipientListReply extends ApiResponse {
  result?: RecipientAccount[];
}

export const selectRecipientList = (
  productId: ServiceId | undefined,
  sender: Pick<Sender, 'custId' | 'instId' | 'resCountryId'>,
): Request<RecipientListReply> => ({
  url: '/moneytransfer/selectRecipientList',
  type: Types.POST,
  tag: serviceNames.SELECT_RECIPIENT_LIST,
  payload: {
    productId,
    custId: sender.custId,
    instanceId: sender.instId,
    resCountryId: sender.resCountryId,
  },
});

/**
 * Asks the service to check a transfer before it is confirmed. `preTransaction` makes one; a step
 * that differs names its differences.
 */
export interface PreTransactionRequest {
  instId?: ServiceId;
  resCountryId?: ServiceId;
  resCurrency?: ServiceId;
  resCurrencyCode?: string;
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
  currencyCode?: string;
  /** The recipient's id in the form of `recipientId`. */
  beneId: string;
  receName: string;
  landingBean?: LandingInfoBean;
}

/** The form in which requests name a recipient: with a leading "P". */
export const recipientId = (id: ServiceId | undefined) => String(id ?? '').replace(/^(?!P|$)/, 'P');

/** The check of a transfer that is sent once and at once. */
export const preTransaction = (
  sender: Pick<Sender, 'instId' | 'resCountryId' | 'custId' | 'disbCurrency'>,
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

/** What the service makes of the transfer. Confirming and paying it send most of this back. */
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
): Request<PreTransactionAnswer> => ({
  url: '/signup/confirmOnetimeTransaction',
  type: Types.POST,
  tag: serviceNames.CONFIRM_PRE_ONE_TIME_TRANSACTION,
  payload,
});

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
): Request<PurposeListReply> => ({
  url: `/commons/${list}`,
  type: Types.POST,
  tag: serviceNames.PURPOSE_OF_TRANSFER,
  payload: { accType: '', productId, remitCountry, instId, ...more },
});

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
    deliveryMode: isQuorlanAccount ? 200001 : 200003,
    beneId,
  });

/** The purposes of a transfer by express. */
export const purposeOfTransferExpressList = (query: PurposeQuery) =>
  purposeRequest('PurposeOfTransferExpressList', query);

export const purposeOfTransferBusinessList = (query: PurposeQuery) =>
  purposeRequest('PurposeOfTransferBusinessList', query);

export interface PurposePopupReply extends ApiResponse {
  /** Present when the purpose needs a declaration. */
  purposeCode?: ServiceId;
}

/** Asks whether a purpose needs a declaration. */
export const GetPurposePopup = (purposeId: ServiceId): Request<PurposePopupReply> => ({
  url: '/commons/GetPurposePopup',
  type: Types.POST,
  payload: { purposeId },
});

export const purposeDeclaration = (payload: PurposeDeclaration): Request => ({
  url: '/commons/GetPurposePopupDec',
  type: Types.POST,
  payload: { ...payload },
});

export interface LastPurposeReply extends ApiResponse {
  PURPOSECODE?: ServiceId;
  USSUBPURPOSEDESC?: string;
}

/** Asks for the purpose of the last transfer to a recipient, whose id goes without its "P". */
export const lastTransPurposeCode = (payload: {
  customerId?: ServiceId;
  beneId: ServiceId;
}): Request<LastPurposeReply> => ({
  url: '/commons/LastTransPurposeCode',
  type: Types.POST,
  tag: serviceNames.LAST_TRANSACTION_PURPOSECODE,
  payload,
});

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
): Request<SubPurposeListReply> => ({
  url: '/commons/SubPurposeOfTransferList',
  type: Types.POST,
  tag: serviceNames.SUB_PURPOSE_TRANSFER,
  payload: { instId, purposeId },
});

export interface SourceOfFundsReply extends ApiResponse {
  result?: { SOURCEDESCRIPTION?: string }[];
}

export const sourceOfFundsList = (instId: ServiceId | undefined): Request<SourceOfFundsReply> => ({
  url: '/commons/SourceOfFundsList',
  type: Types.POST,
  tag: serviceNames.SOURCE_OF_FUND,
  payload: { instId },
});

export interface RemitterReply extends ApiResponse {
  remiAccId?: ServiceId;
  remiAccNo?: string;
  remiBankName?: string;
}

export const getRemitterId = (custId: ServiceId | undefined): Request<RemitterReply> => ({
  url: '/commons/getRemiAccId',
  type: Types.POST,
  tag: serviceNames.REMITTER_ID,
  payload: { custId },
});

export const SelectAccountDropdown = (
  { resCountryId, custId }: Pick<Sender, 'resCountryId' | 'custId'>,
  { checkPromo, exchangeRatePromo, commPromo, oldExchangeRate, l_prodID }: LandingInfoBean,
): Request => ({
  url: '/moneytransfer/GetBankAccountService',
  type: Types.POST,
  tag: serviceNames.ACCOUNT_DROPDOWN,
  payload: {
    rescountryId: resCountryId,
    custId,
    lBean: { checkPromo, exchangeRatePromo, commPromo, oldExchangeRate, l_prodID },
  },
});
