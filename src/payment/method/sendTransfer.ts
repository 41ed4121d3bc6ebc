import { safeAddress } from '#/core/address';
import type { AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import { ask, RequestFailure, whileOnPage } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import type { ConversionSnapshot } from '#/core/transfer/conversionSnapshot';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import type { ConfirmTransactionAnswer } from '#/payment/confirmTransactionAnswer';
import {
  confirmTransactionObject,
  type TransferToConfirm,
} from '#/payment/confirmTransactionObject';
import { forgetPayment, type Gateway } from '#/payment/paymentContext';
import {
  confirmTransaction,
  getIdealPaymentUrl,
  getPaymentUrl,
  getTrustlyPaymentUrl,
} from '#/payment/paymentRequests';
import {
  getPaymentUrlObject,
  getTrustlyPaymentUrlObject,
  type TransferToPay,
} from '#/payment/paymentUrlObjects';
import {
  preOneTimeConfirmTransaction,
  preTransaction,
  recipientId,
} from '#/sendmoney/details/transactionDetailsRequests';
import type { PaymentMethod } from './paymentMethods';

/**
 * A transfer whose confirmation has gone out. Whatever becomes of the answer, the transfer is not
 * confirmed again.
 */
export interface Confirmation {
  transfer: TransferToConfirm;
  /** Fails when it got lost. */
  answer: Promise<ConfirmTransactionAnswer>;
}

/** Where the customer pays. */
export interface GatewayVisit {
  gateway: Gateway;
  /** Sofort's script, or the gateway's own page. */
  paymentURL: string;
  /** What Sofort's script finds in the form that it fills. */
  redirectValue: string;
  checkoutId: string;
}

/** How far a transfer has come. */
export type Outcome =
  /** The customer pays by hand. */
  | { is: 'byHand'; confirmed: ConfirmTransactionAnswer }
  | { is: 'atGateway'; confirmed: ConfirmTransactionAnswer; visit: GatewayVisit }
  /** It is registered, and the customer cannot pay it from here. */
  | { is: 'unpaid'; confirmed: ConfirmTransactionAnswer }
  /** Nobody knows whether it is registered. */
  | { is: 'unknown' };

export interface TransferToSend {
  sender: Customer;
  context: AppContextValue;
  snapshot: ConversionSnapshot;
  /** The price that the customer has seen for this method. */
  bean: LandingInfoBean;
  method: PaymentMethod;
  /** The gateway that was chosen last. */
  gateway?: Gateway;
}

export const CHECK_FAILED = 'Some problem while transactions please try again.';
export const CONFIRMATION_REFUSED = 'Transaction Failed';

/** Has a transfer checked, confirms it, and finds out where to pay. Throws a `Refusal` when nothing is sent. */
export async function sendTransfer(
  makeAPICall: MakeAPICall,
  transfer: TransferToSend,
): Promise<Outcome> {
  const { context, method } = transfer;
  const confirmation = sentBefore(transfer) ?? (await confirm(makeAPICall, transfer));
  const confirmed = await answerOf(makeAPICall, confirmation);
  if (!confirmed) return { is: 'unknown' };
  if (!isSuccess(confirmed.status)) {
    context.setContext({ confirmation: undefined });
    throw new Refusal(confirmed.message || CONFIRMATION_REFUSED);
  }
  // Back from another page, the customer may have chosen another way to pay.
  const isAsShown = isSamePrice(confirmation.transfer.bean, transfer.bean);
  if (!confirmed.trackNo || !isAsShown) return { is: 'unpaid', confirmed };
  if (method === 'manual') return { is: 'byHand', confirmed };
  const visit = await askGateway(makeAPICall, method, { ...confirmation.transfer, confirmed });
  return visit ? { is: 'atGateway', confirmed, visit } : { is: 'unpaid', confirmed };
}

/** The confirmation that went out when the customer was here before, unless it is of another transfer. */
function sentBefore({ context, bean }: TransferToSend): Confirmation | undefined {
  const { confirmation } = context;
  const sent = confirmation?.transfer;
  const isSame =
    sent?.context.selectedRecipientAccount?.BENEID === context.selectedRecipientAccount?.BENEID &&
    sent?.context.purposeId === context.purposeId &&
    sent?.bean.l_fcyAmtWtChrgs === bean.l_fcyAmtWtChrgs;
  return isSame ? confirmation : undefined;
}

async function confirm(makeAPICall: MakeAPICall, transfer: TransferToSend): Promise<Confirmation> {
  const { sender, context, snapshot, gateway } = transfer;
  const bean = { ...transfer.bean, promoCode: context.userPromoCodes };
  const recipient = context.selectedRecipientAccount;
  const check = preTransaction(sender, {
    currencyId: snapshot.currencyId,
    currencyCode: snapshot.currencyode,
    beneId: recipientId(recipient?.BENEID),
    receName: recipient?.BENENAME?.split('A/c No.')[0] ?? '',
    landingBean: bean,
  });
  const request = preOneTimeConfirmTransaction({ ...check, promoCode: '' });
  const checked = await orNothing(ask(makeAPICall, request, { isSilent: true }));
  if (!isSuccess(checked?.status) || !checked) throw new Refusal(checked?.message || CHECK_FAILED);

  void forgetPayment();
  const toConfirm = { sender, context, bean, checked, gateway };
  const confirmation = {
    transfer: toConfirm,
    answer: ask(makeAPICall, confirmTransaction(confirmTransactionObject(toConfirm)), {
      isSilent: true,
      runsToEnd: true,
    }),
  };
  context.setContext({ confirmation });
  return confirmation;
}

const answerOf = (makeAPICall: MakeAPICall, { answer }: Confirmation) =>
  orNothing(whileOnPage(makeAPICall, answer));

/** The answer, or nothing when it got lost. */
export async function orNothing<Answer>(answer: Promise<Answer>): Promise<Answer | undefined> {
  try {
    return await answer;
  } catch (failure) {
    if (failure instanceof RequestFailure) return undefined;
    throw failure;
  }
}

const isSamePrice = (one: LandingInfoBean, other: LandingInfoBean) =>
  one.l_prodID === other.l_prodID && one.l_lcyAmtWtChrgs === other.l_lcyAmtWtChrgs;

/** Asks where a confirmed transfer is paid; nothing when the customer cannot be sent there. */
async function askGateway(
  makeAPICall: MakeAPICall,
  gateway: Gateway,
  transfer: TransferToPay,
): Promise<GatewayVisit | undefined> {
  const reply = await orNothing(askAddress(makeAPICall, { ...transfer, gateway }));
  const paymentURL = safeAddress(reply?.address ?? '');
  if (!reply || !isSuccess(reply.status) || !paymentURL) return undefined;
  const { redirectValue = '', checkoutId = '' } = reply;
  return { gateway, paymentURL, redirectValue, checkoutId };
}

interface AddressReply {
  status?: string;
  address?: string;
  redirectValue?: string;
  checkoutId?: string;
}

async function askAddress(
  makeAPICall: MakeAPICall,
  transfer: TransferToPay,
): Promise<AddressReply> {
  const options = { isSilent: true };
  if (transfer.gateway === 'trustly') {
    const request = getTrustlyPaymentUrl(getTrustlyPaymentUrlObject(transfer));
    const { status, redirectTrustlyUrl } = await ask(makeAPICall, request, options);
    return { status, address: redirectTrustlyUrl };
  }
  if (transfer.gateway === 'ideal') {
    const request = getIdealPaymentUrl(getTrustlyPaymentUrlObject(transfer));
    const { status, redirectIdealUrl } = await ask(makeAPICall, request, options);
    return { status, address: redirectIdealUrl };
  }
  const request = getPaymentUrl(getPaymentUrlObject(transfer));
  const { status, url, redirectValue, checkoutid } = await ask(makeAPICall, request, options);
  return { status, address: url, redirectValue, checkoutId: checkoutid };
}
