import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { priceFields, type LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { post, type ApiResponse } from '#/core/transport/request';
import type { ConfirmTransactionAnswer } from '#/payment/confirmTransactionAnswer';

/** A transfer for which the customer is leaving for a gateway. */
interface TransferAtGateway {
  instId?: ServiceId;
  /** The service's response to the confirmation; `bean` is the confirmed price. */
  confirmed: ConfirmTransactionAnswer;
  bean: LandingInfoBean;
  /** Sofort's id of the payment; empty for the other gateways. */
  checkoutId: string;
}

const priceOf = (bean: LandingInfoBean) => ({
  categoryMsg: bean.categoryMsg,
  categoryRate: bean.categoryRate,
  checkPromo: bean.checkPromo,
  exchangeRatePromo: bean.exchangeRatePromo,
  commPromo: bean.commPromo,
  oldExchangeRate: bean.oldExchangeRate,
  ...priceFields(bean),
  couponPaise: bean.couponPaise,
});

export const getPaymentPaybackObject = ({
  instId,
  confirmed,
  bean,
  checkoutId,
}: TransferAtGateway) => ({
  instId,
  trackNo: confirmed.trackNo,
  transDate: confirmed.transDate,
  remitAmount: confirmed.remitAmount,
  fCurrency: confirmed.FCurrency,
  processingCharge: 0,
  transferAmount: confirmed.TRNAMTREVAMP,
  categoryMsg: '',
  reciName: '',
  remAccNum: confirmed.remaccnumber,
  remBankName: '',
  remName: confirmed.remName,
  bankName: '',
  accNumber: confirmed.accnumber,
  e_U_DealId: confirmed.e_U_DealId,
  u_I_DealId: confirmed.u_I_DealId,
  checkoutId,
  // The service wants this value for every gateway.
  payOnDirect: 'sofort',
  payOninstId: instId,
  payOnCurrId: confirmed.PayOnCurrId,
  payOnCorrBankId: confirmed.PayOnCorrBankId,
  payOnAmount: confirmed.PayOnAmount,
  payOnRemitxnid: confirmed.PayOnRemitxnid,
  payOnExchRate: confirmed.PayOnExchRate,
  obj: priceOf(bean),
});

export type PaymentPaybackRequest = ReturnType<typeof getPaymentPaybackObject>;

/** Asks the service how the payment of a transfer went. */
export const paymentGatewayCallback = (payload: PaymentPaybackRequest) =>
  post<ApiResponse & { trackNo?: string }>(
    '/paymentGateway/paymentGatewayCallback',
    payload,
    serviceNames.GET_CALLBACK_PAYMENT_URL,
    ['trackNo'],
  );
