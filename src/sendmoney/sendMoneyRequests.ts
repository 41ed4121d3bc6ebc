import type { ServiceId } from '#/core/store/deviceStore';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { Types, type ApiResponse, type Request } from '#/core/transport/request';
import type {
  PurposeRow,
  RecipientAccount,
  SubPurpose,
} from '#/sendmoney/details/transactionDetailsRequests';
import { priceFields, type LandingInfoBean } from './landingInfoBean';
import type { Sender } from './sender';

/** A past transfer in the lists of the home. */
export interface PastTransfer {
  /** The recipient's name. */
  NAME?: string;
  AMOUNT1?: number | string;
  /** Date and time, parted by a blank. */
  ACTDATE?: string;
  PAYMENTNAME?: string;
  TRACKNO?: string;
  STATDESC?: string;
  BENEID?: ServiceId;
}

export interface PastTransfersReply extends ApiResponse {
  result?: PastTransfer[];
}

export const getLastFiveTransactionList = (sender: Sender): Request<PastTransfersReply> => ({
  url: '/commons/LastFiveTransactionService',
  type: Types.POST,
  tag: serviceNames.RECENT_FAV_TRANSACTION,
  payload: {
    custId: sender.custId,
    resCountryId: sender.resCountryId,
    instanceId: sender.instId,
    loginId: encodeBase64(sender.userId),
  },
});

export const getFavouriteTransactionListService = (
  sender: Sender,
): Request<PastTransfersReply> => ({
  url: '/commons/FavourateTransactionListService',
  type: Types.POST,
  tag: serviceNames.LAST_FIVE_TRANSACTION,
  payload: { custId: sender.custId, instanceId: sender.instId },
});

/** Asks whether an amount may be sent. What the answer means stands in `sendAmount.ts`. */
export const getLimit = (
  sender: Pick<Sender, 'resCountryId'>,
  currencyId: ServiceId | undefined,
  amount: number | string | undefined,
): Request => ({
  url: '/commons/getLimit',
  type: Types.POST,
  tag: serviceNames.SAVE_DETAILS,
  payload: {
    countryId: sender.resCountryId,
    currencyId,
    amount,
    remittanceType: '1',
    frequency: 'D',
    instanceId: INSTANCE_ID_EUROPE,
  },
});

/** True when the details are complete; some lists count 1 as well. */
export type DetailsFlag = boolean | number | string;

export interface CustCategoryReply extends ApiResponse {
  /** True when the customer's occupation is known. */
  OccupationFlag?: DetailsFlag;
  /** True when the relationship to every recipient is known. */
  allBeneFlag?: DetailsFlag;
  /** The amounts between which the category's benefit holds. */
  lowerSlab?: number | string;
  upperSlab?: number | string;
  /** False when the customer has not accepted the latest terms. */
  termsFlag?: boolean | string | null;
  /** The benefit of the category, in paise. */
  diffrate?: number | string | null;
  custCatgCode?: string | null;
}

/** Asks for the benefit of the customer's category, and what the customer still has to do. */
export const getCustCategory = (
  sender: Sender,
  bean: LandingInfoBean,
  amount: number | string,
): Request<CustCategoryReply> => ({
  url: '/commons/getCustCategory',
  type: Types.POST,
  tag: serviceNames.EST_DELIVERY_DATE,
  payload: {
    custId: sender.custId,
    instId: sender.instId,
    currencyId: bean.l_ccyID,
    exchangeRt4deci: bean.exchangeRt4deci,
    slabFrom: 100,
    slabTo: 4000,
    amount,
  },
});

export interface SendMoneyReply extends ApiResponse {
  /** "success", or "kycRedirect" when the customer's identity has to be verified first. */
  findForward?: string;
  landingInfoBeanObj?: Pick<LandingInfoBean, 'l_prodID' | 'promoCode'>;
  /** The reference of the identity check. */
  UniqueRefNum?: string;
}

interface TransferToSend {
  landingBean: LandingInfoBean;
  promoCode: string;
  /** What the recipient gets on top, in rupees. */
  categoryRate: number | string;
}

/** Registers a priced transfer. */
export const sendMoneyAction = (
  sender: Sender,
  { landingBean: bean, promoCode, categoryRate }: TransferToSend,
): Request<SendMoneyReply> => ({
  url: '/signup/sendMoney',
  type: Types.POST,
  tag: serviceNames.SAVE_DETAILS,
  payload: {
    custId: sender.custId,
    resCountryId: sender.resCountryId,
    login: encodeBase64(sender.userId),
    landingInfoBean: {
      exchangeRatePromo: bean.exchangeRatePromo,
      commPromo: bean.commPromo,
      promoCode,
      couponComm: 0,
      ...priceFields(bean),
      l_country: bean.l_country,
      l_countryNew: bean.l_countryNew,
      l_dualFlag: bean.l_dualFlag,
      couponPaise: bean.couponPaise,
      cardID: bean.cardID,
      categoryRate,
    },
    instId: sender.instId,
  },
});

/** Tells the service whether most of the customer's income comes from cash-intensive work. */
export const riskRatingLogin = (
  sender: Sender,
  custFlag: 'Y' | 'N',
  login = sender.userId,
): Request => ({
  url: '/login/riskRatingLogin',
  type: Types.POST,
  tag: serviceNames.RISK_RATING_LOGIN_SERVICES,
  payload: {
    sessionId: String(sender.sessionId ?? ''),
    instanceId: sender.instId,
    mode: 'change',
    custId: sender.custId,
    userId: encodeBase64(login),
    tvoCustTypeBasic: sender.accountType,
    countryRes: '',
    phoneCCode: '',
    phoneCityCode: '',
    phoneNo: '',
    mobileCCode: '',
    mobile: '',
    resCountryId: sender.resCountryId,
    custFlag,
    zipCode: '',
  },
});

/** Tells the service that the customer accepts the latest terms. */
export const getUpdateTerms = (custId: ServiceId | undefined, email: string): Request => ({
  url: '/signup/updateTerms',
  type: Types.POST,
  payload: { custId: String(custId ?? ''), loginId: email, termsFlag: 'true' },
});

interface RepeatTransactionReply extends ApiResponse {
  /** The price of the past transfer. */
  obj?: LandingInfoBean;
  deliverymodeId?: ServiceId;
}

export const repeatTransaction = (
  trackNo: string,
  sender: Sender,
): Request<RepeatTransactionReply> => ({
  url: 'managetransactions/repeatTransaction',
  type: Types.POST,
  tag: serviceNames.FAV_TRANSACTION,
  payload: {
    trackNo,
    custId: sender.custId,
    login: encodeBase64(sender.userId),
    instId: sender.instId,
  },
});

export interface RepeatDetailsReply extends ApiResponse {
  recipientAccount?: RecipientAccount;
  purposeOfTransfer?: PurposeRow;
  subPurposeOfTransfer?: SubPurpose;
  sourceDescription?: { SOURCEDESCRIPTION?: string; sourceFundText?: string };
}

export const repeatTransactionDetails = (
  trackNo: string,
  sender: Sender,
): Request<RepeatDetailsReply> => ({
  url: 'managetransactions/repeatTransactionDetails',
  type: Types.POST,
  tag: serviceNames.FAV_TRANSACTION,
  payload: { trackNo, custId: sender.custId },
});

/** What the service objects to in a past transfer that is to be repeated; empty texts are none. */
export interface RepeatObjections {
  recipientAccountMessage?: string;
  purposeMessage?: string;
  subPurposeMessage?: string;
  sourceMessage?: string;
  sourceAccountMessage?: string;
}

interface RepeatValidationReply extends ApiResponse {
  /** A record, where other answers hold a text. */
  message?: string & RepeatObjections;
}

export const repeatTransactionValidation = (
  trackNo: string,
  sender: Sender,
): Request<RepeatValidationReply> => ({
  url: 'managetransactions/repeatTransactionValidation',
  type: Types.POST,
  tag: serviceNames.FAV_TRANSACTION,
  payload: { trackNo, custId: sender.custId },
});
