import { twoDecimals } from '#/core/amounts';
import { safeAddress } from '#/core/address';
import type { AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import { ask, orNothing, whileOnPage } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { confirm, confirmationOf, contentOf } from '#/payment/confirmation';
import { findPayment, leaveForPayment, type Gateway } from '#/payment/payments';
import { getIdealPaymentUrl, getPaymentUrl, getTrustlyPaymentUrl } from '#/payment/paymentRequests';
import {
  getPaymentUrlObject,
  getTrustlyPaymentUrlObject,
  type TransferToPay,
} from '#/payment/paymentUrlObjects';
import { wasSent } from '#/payment/sentTransfers';
import { getPaymentPaybackObject } from '#/payment/result/paymentCallback';
import { declarationIn } from '#/sendmoney/details/purposeDeclaration';
import { preOneTimeConfirmTransaction } from '#/sendmoney/details/transactionDetailsRequests';
import { checkRequest, priceByCheck } from '#/sendmoney/details/transferDetails';
import type { PaymentMethod } from './paymentMethods';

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
  /** The service's check has given it another price. */
  | { is: 'repriced'; bean: LandingInfoBean }
  /** The customer pays by hand. Without the number, only the transfer's receipt tells how. */
  | { is: 'byHand'; trackNo?: string }
  | { is: 'atGateway'; trackNo: string; visit: GatewayVisit }
  /** It is registered, and the gateway takes no payment now. */
  | { is: 'unpaid' }
  /** It was sent before, by another way than this page. */
  | { is: 'sentBefore' }
  /** It is registered, and the customer has been at a gateway, and may have paid there. */
  | { is: 'registered'; hasNoAnswer: boolean }
  /** Nobody knows whether it is registered. */
  | { is: 'unknown' };

export interface TransferToSend {
  sender: Customer;
  context: AppContextValue;
  /** The price that the customer has seen for this method. */
  bean: LandingInfoBean;
  method: PaymentMethod;
  /** The gateway that was chosen last. */
  gateway?: Gateway;
}

export const CHECK_FAILED = 'Some problem while transactions please try again.';
export const CONFIRMATION_REFUSED = 'Transaction Failed';

/**
 * Has a transfer checked, confirms it unless that was done before, and finds out where to pay. Throws a
 * `Refusal` when nothing is sent.
 */
export async function sendTransfer(
  makeAPICall: MakeAPICall,
  transfer: TransferToSend,
): Promise<Outcome> {
  const { context, method } = transfer;
  let confirmation = confirmationOf(context);
  if (!confirmation) {
    const checked = await check(makeAPICall, transfer);
    const bean = priceByCheck(transfer.bean, checked);
    if (!isSamePrice(bean, transfer.bean)) return { is: 'repriced', bean };
    if (await wasSent(contentOf(transfer))) return { is: 'sentBefore' };
    confirmation = await confirm(makeAPICall, { ...transfer, checked });
  }
  const confirmed = await orNothing(whileOnPage(makeAPICall, confirmation.answer));
  if (!confirmed) return { is: 'unknown' };
  if (!isSuccess(confirmed.status)) throw new Refusal(confirmed.message || CONFIRMATION_REFUSED);
  const { trackNo } = confirmed;
  if (method === 'manual') return { is: 'byHand', trackNo };
  if (!trackNo) return { is: 'unpaid' };
  const { sender, bean } = confirmation.transfer;
  const question = askAddress(makeAPICall, method, { ...confirmation.transfer, confirmed });
  const reply = await orNothing(question);
  const visit = reply && visitOf(method, reply);
  if (!visit) {
    const payment = await findPayment();
    if (payment?.trackNo !== trackNo) return { is: 'unpaid' };
    return { is: 'registered', hasNoAnswer: !reply };
  }
  // In the browser the app starts anew when the customer comes back.
  const { custId = '', instId } = sender;
  const { checkoutId } = visit;
  await leaveForPayment({
    custId,
    trackNo,
    gateway: method,
    question: getPaymentPaybackObject({ instId, confirmed, bean, checkoutId }),
    declaration: declarationIn(context),
  });
  return { is: 'atGateway', trackNo, visit };
}

async function check(makeAPICall: MakeAPICall, { sender, context, bean }: TransferToSend) {
  const recipient = context.selectedRecipientAccount;
  // The service knows the name with the blank that stands between it and the account.
  const request = checkRequest(
    { sender, bean },
    { ...recipient, BENENAME: recipient?.BENENAME?.split('A/c No.')[0] },
  );
  const checked = await orNothing(
    ask(makeAPICall, preOneTimeConfirmTransaction({ ...request, promoCode: '' }), {
      isSilent: true,
    }),
  );
  if (!isSuccess(checked?.status) || !checked) throw new Refusal(checked?.message || CHECK_FAILED);
  return checked;
}

const isSamePrice = (one: LandingInfoBean, other: LandingInfoBean) =>
  twoDecimals(one.l_fcyAmtWtChrgs) === twoDecimals(other.l_fcyAmtWtChrgs) &&
  twoDecimals(one.l_lcyAmtWtChrgs) === twoDecimals(other.l_lcyAmtWtChrgs);

interface AddressReply {
  status?: string;
  address?: string;
  redirectValue?: string;
  checkoutId?: string;
}

/** Nothing when the customer cannot be sent there. */
function visitOf(gateway: Gateway, reply: AddressReply): GatewayVisit | undefined {
  const { status, address = '', redirectValue = '', checkoutId = '' } = reply;
  const paymentURL = safeAddress(address);
  if (!isSuccess(status) || !paymentURL) return undefined;
  return { gateway, paymentURL, redirectValue, checkoutId };
}

/** Asks where a confirmed transfer is paid. */
async function askAddress(
  makeAPICall: MakeAPICall,
  gateway: Gateway,
  transfer: TransferToPay,
): Promise<AddressReply> {
  const options = { isSilent: true };
  switch (gateway) {
    case 'sofort': {
      const request = getPaymentUrl(getPaymentUrlObject({ ...transfer, gateway }));
      const { status, url, redirectValue, checkoutid } = await ask(makeAPICall, request, options);
      return { status, address: url, redirectValue, checkoutId: checkoutid };
    }
    case 'trustly': {
      const request = getTrustlyPaymentUrl(getTrustlyPaymentUrlObject(transfer));
      const { status, redirectTrustlyUrl } = await ask(makeAPICall, request, options);
      return { status, address: redirectTrustlyUrl };
    }
    case 'ideal': {
      const request = getIdealPaymentUrl(getTrustlyPaymentUrlObject(transfer));
      const { status, redirectIdealUrl } = await ask(makeAPICall, request, options);
      return { status, address: redirectIdealUrl };
    }
  }
}
