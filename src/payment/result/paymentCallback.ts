import type { AppContextValue } from '#/core/AppContext';
import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { priceFields, type LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { post, type ApiResponse } from '#/core/transport/request';

/** What the payment step has left in the context. */
type PaidTransfer = Pick<
  AppContextValue,
  'trackNo' | 'checkoutId' | 'transactionResponse' | 'landingInfoBeanObj'
>;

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

/** Nothing without a confirmed transfer and its price: there is nothing to ask about then. */
export function getPaymentPaybackObject(instId: ServiceId | undefined, transfer: PaidTransfer) {
  const { transactionResponse: confirmed, landingInfoBeanObj: bean } = transfer;
  if (!confirmed || !bean) return undefined;
  return {
    instId,
    trackNo: transfer.trackNo,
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
    checkoutId: transfer.checkoutId,
    // The service wants this word for every gateway.
    payOnDirect: 'sofort',
    payOninstId: instId,
    payOnCurrId: confirmed.PayOnCurrId,
    payOnCorrBankId: confirmed.PayOnCorrBankId,
    payOnAmount: confirmed.PayOnAmount,
    payOnRemitxnid: confirmed.PayOnRemitxnid,
    payOnExchRate: confirmed.PayOnExchRate,
    obj: priceOf(bean),
  };
}

type PaymentPaybackRequest = NonNullable<ReturnType<typeof getPaymentPaybackObject>>;

/** Asks how the payment of a transfer went. */
export const paymentGatewayCallback = (payload: PaymentPaybackRequest) =>
  post<ApiResponse & { trackNo?: string }>(
    '/paymentGateway/paymentGatewayCallback',
    payload,
    serviceNames.GET_CALLBACK_PAYMENT_URL,
  );
