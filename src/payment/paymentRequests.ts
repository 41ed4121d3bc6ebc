import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { type ApiResponse, type Request, post } from '#/core/transport/request';
import type { CodeConfirmRequest } from './confirm/codeTransferObjects';
import type { ConfirmTransactionRequest } from './confirmTransactionObject';
import type { ConfirmTransactionAnswer } from './confirmTransactionAnswer';
import type { PaymentUrlRequest, TrustlyPaymentUrlRequest } from './paymentUrlObjects';

export interface PaymentGatewayReply extends ApiResponse {
  /** "Y" for a gateway that is on offer. */
  SOFORT?: string;
  TRUSTLY?: string;
  IDEAL?: string;
}

/** Asks which payment gateways are on offer in a country. */
export const getPaymentGateway = (countryId: ServiceId | undefined): Request<PaymentGatewayReply> =>
  post('/paymentGateway/getPaymentGateway', { countryId }, serviceNames.GET_PAYMENT_MODE);

/** Asks in which other ways a transfer can be paid. The answer is a list; see `hasQuickwire`. */
export const getPaymentModes = (payload: {
  countryId?: ServiceId;
  currencyId?: ServiceId;
  deliveryMode?: ServiceId;
}): Request => post('/commons/getPaymentModes', payload, serviceNames.NORDIC_PAYMENT_MODE);

/** What a gateway charges. No page asks for it: the price of a transfer says so. */
export const processingFee = (payload: object) =>
  post('/paymentGateway/getProcessingFee', payload, serviceNames.PROCESSING_FEE);

/** Registers a transfer that the service has checked. */
export const confirmTransaction = (
  payload: ConfirmTransactionRequest | CodeConfirmRequest,
): Request<ConfirmTransactionAnswer> =>
  post('/signup/confirmTransaction', payload, serviceNames.CONFIRM_POST_TRANSACTION, ['trackNo']);

export interface PaymentUrlReply extends ApiResponse {
  /** The gateway's script. */
  url?: string;
  /** What the script finds in the form that it fills. */
  redirectValue?: string;
  checkoutid?: string;
}

export const getPaymentUrl = (payload: PaymentUrlRequest): Request<PaymentUrlReply> =>
  post('/paymentGateway/getPaymentUrl', payload, serviceNames.GET_PAYMENT_URL);

export interface TrustlyPaymentUrlReply extends ApiResponse {
  redirectTrustlyUrl?: string;
}

export const getTrustlyPaymentUrl = (
  payload: TrustlyPaymentUrlRequest,
): Request<TrustlyPaymentUrlReply> =>
  post('/paymentGateway/getTrustlyPaymentUrl', payload, serviceNames.GET_TRUSTLY_PAYMENT_URL);

export interface IdealPaymentUrlReply extends ApiResponse {
  redirectIdealUrl?: string;
}

export const getIdealPaymentUrl = (
  payload: TrustlyPaymentUrlRequest,
): Request<IdealPaymentUrlReply> =>
  post('/paymentGateway/getIdealPaymentUrl', payload, serviceNames.GET_IDEAL_PAYMENT_URL);
