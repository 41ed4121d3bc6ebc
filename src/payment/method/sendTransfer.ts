import { twoDecimals } from '#/core/amounts';
import { safeUrl } from '#/core/url';
import type { AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import { ask, ignoreRequestFailure, whileOnPage } from '#/core/screen/ask';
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

export interface GatewayVisit {
  gateway: Gateway;
  /** The address of Sofort's script, or of another gateway's own page. */
  paymentURL: string;
  /** What Sofort's script expects in the form that it fills; empty for other gateways. */
  redirectValue: string;
  checkoutId: string;
}

/** How far a transfer has come. */
export type Outcome =
  /** The service's check has changed the price. */
  | { is: 'repriced'; bean: LandingInfoBean }
  /** The customer pays by hand. Without `trackNo`, only the transfer's receipt says how. */
  | { is: 'byHand'; trackNo?: string }
  | { is: 'atGateway'; trackNo: string; visit: GatewayVisit }
  /** The transfer is registered, but the gateway can't take the payment now. */
  | { is: 'unpaid' }
  /** The transfer was already sent, but not from this page. */
  | { is: 'sentBefore' }
  /** The transfer is registered, and the customer may have paid on an earlier gateway visit. */
  | { is: 'registered'; hasNoAnswer: boolean }
  /** Nobody knows whether the transfer is registered. */
  | { is: 'unknown' };

export interface TransferToSend {
  sender: Customer;
  context: AppContextValue;
  /** The price that the customer has seen for this method. */
  bean: LandingInfoBean;
  method: PaymentMethod;
  /** The gateway chosen last, even if the customer now pays by hand. */
  gateway?: Gateway;
}

export const CHECK_FAILED = 'Some problem while transactions please try again.';
export const CONFIRMATION_REFUSED = 'Transaction Failed';

/**
 * Checks a transfer, confirms it unless that was done before, and finds out where to pay. Throws a
 * `Refusal` if the check fails or the service refuses the transfer.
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
  const confirmed = await ignoreRequestFailure(whileOnPage(makeAPICall, confirmation.answer));
  if (!confirmed) return { is: 'unknown' };
  if (!isSuccess(confirmed.status)) throw new Refusal(confirmed.message || CONFIRMATION_REFUSED);
  const { trackNo } = confirmed;
  if (method === 'manual') return { is: 'byHand', trackNo };
  if (!trackNo) return { is: 'unpaid' };
  const { sender, bean } = confirmation.transfer;
  const question = askAddress(makeAPICall, method, { ...confirmation.transfer, confirmed });
  const reply = await ignoreRequestFailure(question);
  const visit = reply && visitOf(method, reply);
  if (!visit) {
    const payment = await findPayment();
    if (payment?.trackNo !== trackNo) return { is: 'unpaid' };
    return { is: 'registered', hasNoAnswer: !reply };
  }
  // Stored, as the browser reloads the app when the customer comes back.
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
  // The service expects the name with the space that separates it from the account.
  const request = checkRequest(
    { sender, bean },
    { ...recipient, BENENAME: recipient?.BENENAME?.split('A/c No.')[0] },
  );
  const checked = await ignoreRequestFailure(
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

/** Returns undefined if the customer can't be sent to the gateway. */
function visitOf(gateway: Gateway, reply: AddressReply): GatewayVisit | undefined {
  const { status, address = '', redirectValue = '', checkoutId = '' } = reply;
  const paymentURL = safeUrl(address);
  if (!isSuccess(status) || !paymentURL) return undefined;
  return { gateway, paymentURL, redirectValue, checkoutId };
}

/** Requests the address where a confirmed transfer is paid. */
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
