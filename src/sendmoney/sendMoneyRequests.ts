import type { ServiceId } from '#/core/store/deviceStore';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { type ApiResponse, type Request, post } from '#/core/transport/request';
import type {
  PurposeRow,
  RecipientAccount,
  SubPurpose,
} from '#/sendmoney/details/transactionDetailsRequests';
import { priceFields, type LandingInfoBean } from '#/core/transfer/landingInfoBean';
import type { Customer } from '#/core/customer';

/** A past transfer in the lists on the home page. */
export interface PastTransfer {
  /** The recipient's name. */
  NAME?: string;
  AMOUNT1?: number | string;
  /** Date and time, separated by a space. */
  ACTDATE?: string;
  PAYMENTNAME?: string;
  TRACKNO?: string;
  STATDESC?: string;
  BENEID?: ServiceId;
}

export interface PastTransfersReply extends ApiResponse {
  result?: PastTransfer[];
}

export const getLastFiveTransactionList = (sender: Customer): Request<PastTransfersReply> =>
  post(
    '/commons/LastFiveTransactionService',
    {
      custId: sender.custId,
      resCountryId: sender.resCountryId,
      instanceId: sender.instId,
      loginId: encodeBase64(sender.userId),
    },
    serviceNames.RECENT_FAV_TRANSACTION,
  );

export const getFavouriteTransactionListService = (sender: Customer): Request<PastTransfersReply> =>
  post(
    '/commons/FavourateTransactionListService',
    { custId: sender.custId, instanceId: sender.instId },
    serviceNames.LAST_FIVE_TRANSACTION,
  );

/** Asks whether an amount may be sent. `readLimit` interprets the response. */
export const getLimit = (
  sender: Pick<Customer, 'resCountryId'>,
  currencyId: ServiceId | undefined,
  amount: number | string | undefined,
): Request =>
  post(
    '/commons/getLimit',
    {
      countryId: sender.resCountryId,
      currencyId,
      amount,
      remittanceType: '1',
      frequency: 'D',
      instanceId: INSTANCE_ID_EUROPE,
    },
    serviceNames.SAVE_DETAILS,
  );

/** True if the details are complete. To repeat a recent transfer, 1 counts, too. */
export type DetailsFlag = boolean | number | string;

export interface CustCategoryReply extends ApiResponse {
  /** True if the customer's occupation is known. */
  OccupationFlag?: DetailsFlag;
  /** True if the relationship to every recipient is known. */
  allBeneFlag?: DetailsFlag;
  /** The amounts between which the category's benefit applies. */
  lowerSlab?: number | string;
  upperSlab?: number | string;
  /** False if the customer hasn't accepted the latest terms. */
  termsFlag?: boolean | string | null;
  /** The category's benefit, in paise. */
  diffrate?: number | string | null;
  custCatgCode?: string | null;
}

/** Requests the benefit for the customer's category, and what the customer still has to do. */
export const getCustCategory = (
  sender: Customer,
  bean: LandingInfoBean,
  amount: number | string,
): Request<CustCategoryReply> =>
  post(
    '/commons/getCustCategory',
    {
      custId: sender.custId,
      instId: sender.instId,
      currencyId: bean.l_ccyID,
      l_exchangeRt: bean.l_exchangeRt,
      exchangeRt4deci: bean.exchangeRt4deci,
      slabFrom: 100,
      slabTo: 4000,
      amount,
    },
    serviceNames.EST_DELIVERY_DATE,
  );

export interface SendMoneyReply extends ApiResponse {
  /** "success", or "kycRedirect" if the customer's identity has to be verified first. */
  findForward?: string;
  landingInfoBeanObj?: Pick<LandingInfoBean, 'l_prodID' | 'promoCode'>;
  /** The reference number of the identity check. */
  UniqueRefNum?: string;
}

interface TransferToSend {
  landingBean: LandingInfoBean;
  promoCode: string;
  /** The extra amount that the recipient gets, in rupees. */
  categoryRate: number | string;
}

/** Registers a priced transfer. */
export const sendMoneyAction = (
  sender: Customer,
  { landingBean: bean, promoCode, categoryRate }: TransferToSend,
): Request<SendMoneyReply> =>
  post(
    '/signup/sendMoney',
    {
      custId: sender.custId,
      resCountryId: sender.resCountryId,
      login: encodeBase64(sender.userId),
      landingInfoBean: {
        exchangeRatePromo: bean.exchangeRatePromo,
        commPromo: bean.commPromo,
        promoCode,
        couponComm: 0,
        ...priceFields(bean),
        couponPaise: bean.couponPaise,
        cardID: bean.cardID,
        categoryRate,
      },
      instId: sender.instId,
    },
    serviceNames.SAVE_DETAILS,
  );

/** Tells the service whether most of the customer's income comes from cash-intensive work. */
export const riskRatingLogin = (
  sender: Customer,
  custFlag: 'Y' | 'N',
  login = sender.userId,
): Request =>
  post(
    '/login/riskRatingLogin',
    {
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
    serviceNames.RISK_RATING_LOGIN_SERVICES,
  );

/** Tells the service that the customer accepts the latest terms. */
export const getUpdateTerms = (custId: ServiceId | undefined, email: string): Request =>
  post('/signup/updateTerms', { custId: String(custId ?? ''), loginId: email, termsFlag: 'true' });

interface RepeatTransactionReply extends ApiResponse {
  /** The price of the past transfer. */
  obj?: LandingInfoBean;
  deliverymodeId?: ServiceId;
}

export const repeatTransaction = (
  trackNo: string,
  sender: Customer,
): Request<RepeatTransactionReply> =>
  post(
    'managetransactions/repeatTransaction',
    {
      trackNo,
      custId: sender.custId,
      login: encodeBase64(sender.userId),
      instId: sender.instId,
    },
    serviceNames.FAV_TRANSACTION,
  );

export interface RepeatDetailsReply extends ApiResponse {
  recipientAccount?: RecipientAccount;
  purposeOfTransfer?: PurposeRow;
  subPurposeOfTransfer?: SubPurpose;
  sourceDescription?: { SOURCEDESCRIPTION?: string; sourceFundText?: string };
}

export const repeatTransactionDetails = (
  trackNo: string,
  sender: Customer,
): Request<RepeatDetailsReply> =>
  post(
    'managetransactions/repeatTransactionDetails',
    { trackNo, custId: sender.custId },
    serviceNames.FAV_TRANSACTION,
  );

/** The service's objections to repeating a past transfer; an empty string means none. */
export interface RepeatObjections {
  recipientAccountMessage?: string;
  purposeMessage?: string;
  subPurposeMessage?: string;
  sourceMessage?: string;
  sourceAccountMessage?: string;
}

interface RepeatValidationReply extends ApiResponse {
  /** An object, where other responses have a string. */
  message?: string & RepeatObjections;
}

export const repeatTransactionValidation = (
  trackNo: string,
  sender: Customer,
): Request<RepeatValidationReply> =>
  post(
    'managetransactions/repeatTransactionValidation',
    { trackNo, custId: sender.custId },
    serviceNames.FAV_TRANSACTION,
  );
