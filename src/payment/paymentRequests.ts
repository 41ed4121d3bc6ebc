import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { type ApiResponse, type Request, post } from '#/core/transport/request';
import type { CodeConfirmRequest } from './confirm/codeTransferObjects';
import type { ConfirmTransactionRequest } from './confirmTransactionObject';
import type { ConfirmTransactionAnswer } from './confirmTransactionAnswer';
import type { PaymentUrlRequest, TrustlyPaymentUrlRequest } from './paymentUrlObjects';

export interface PaymentGatewayReply extends ApiResponse {
  /** "Y" if the gateway is available, as in the fields below. */
  SOFORT?: string;
  TRUSTLY?: string;
  IDEAL?: string;
}

/** Requests the payment gateways available in a country. */
export const getPaymentGateway = (countryId: ServiceId | undefined): Request<PaymentGatewayReply> =>
  post('/paymentGateway/getPaymentGateway', { countryId }, serviceNames.GET_PAYMENT_MODE);

/** Requests the other ways to pay for a transfer. The response is a list; see `hasQuickwire`. */
export const getPaymentModes = (payload: {
  countryId?: ServiceId;
  currencyId?: ServiceId;
  deliveryMode?: ServiceId;
}): Request => post('/commons/getPaymentModes', payload, serviceNames.NORDIC_PAYMENT_MODE);

/** Requests a gateway's fee. Unused, as the price of a transfer includes the fee. */
export const processingFee = (payload: object) =>
  post('/paymentGateway/getProcessingFee', payload, serviceNames.PROCESSING_FEE);

/** Registers a transfer that the service has checked. */
export const confirmTransaction = (
  payload: ConfirmTransactionRequest | CodeConfirmRequest,
): Request<ConfirmTransactionAnswer> => ({
  ...post('/signup/confirmTransaction', payload, serviceNames.CONFIRM_POST_TRANSACTION, [
    'trackNo',
  ]),
  textIfLost:
    'Your transfer may have been registered. Please check My Transactions before you send it again.',
});

export interface PaymentUrlReply extends ApiResponse {
  /** The address of the gateway's script. */
  url?: string;
  /** What the script expects in the form that it fills. */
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
