import type { ImageSourcePropType } from 'react-native';
import idealPicture from '#/assets/images/ideal.png';
import sofortPicture from '#/assets/images/sofort.png';
import trustlyPicture from '#/assets/images/trustly.png';
import { ask } from '#/core/screen/ask';
import type { ServiceId } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse, type MakeAPICall } from '#/core/transport/request';
import { isProduct, type LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { allGateways, type Gateway } from '#/payment/payments';
import {
  getPaymentGateway,
  getPaymentModes,
  type PaymentGatewayReply,
} from '#/payment/paymentRequests';
import type { DraftTransfer } from '#/sendmoney/details/transferDetails';
import { getLimit } from '#/sendmoney/sendMoneyRequests';

/** A gateway, at the fixed rate, or payment by hand, at the floating rate. */
export type PaymentMethod = Gateway | 'manual';

/** The field of the service's response that tells whether a gateway is available. */
type GatewayOffer = Exclude<keyof PaymentGatewayReply, keyof ApiResponse>;

export const gatewayOptions: Record<
  Gateway,
  { offer: GatewayOffer; description: string; icon: ImageSourcePropType }
> = {
  sofort: { offer: 'SOFORT', description: messages.PAY_USING_SOFORT, icon: sofortPicture },
  trustly: { offer: 'TRUSTLY', description: messages.PAY_USING_TRUSTLY, icon: trustlyPicture },
  ideal: { offer: 'IDEAL', description: messages.PAY_USING_IDEAL, icon: idealPicture },
};

export interface PaymentMethods {
  gateways: Gateway[];
  /** Whether the amount may be sent at the fixed rate. */
  fixedAllowed: boolean;
  showFloating: boolean;
  /** Whether everything is known; undefined while responses are pending, false if one was lost. */
  isComplete?: boolean;
}

export const noMethods: PaymentMethods = { gateways: [], fixedAllowed: false, showFloating: false };

export const hasGateway = ({ gateways, fixedAllowed }: PaymentMethods) =>
  fixedAllowed && gateways.length > 0;

/** Whether the methods are loading, and none is known from before. */
export const isPending = ({ isComplete, gateways, showFloating }: PaymentMethods) =>
  isComplete === undefined && !gateways.length && !showFloating;

/** Whether the bank is known to offer no payment method at all. */
export const hasNoWay = (methods: PaymentMethods) =>
  methods.isComplete === true && !methods.showFloating && !hasGateway(methods);

/** Returns the methods for a transfer that was sent, which can only be paid at its own rate. */
export const methodsAtRateOf = (
  { l_prodID: product }: LandingInfoBean,
  methods: PaymentMethods,
): PaymentMethods => ({
  ...methods,
  fixedAllowed: methods.fixedAllowed && !isProduct(product, 'floating'),
  showFloating: methods.showFloating && !isProduct(product, 'fixed'),
});

const gatewaysOf = (reply: PaymentGatewayReply) =>
  isSuccess(reply.status)
    ? allGateways.filter((gateway) => reply[gatewayOptions[gateway].offer] === 'Y')
    : [];

const FLOATING_ONLY = 'A floating rate will be applied to the transfer. To opt for a Fixed rate';

/** The response is the list itself, or has the list in one of its fields. */
export const hasQuickwire = (reply: ApiResponse) =>
  Object.values(reply)
    .flat()
    .some((mode: { PRODUCTDESC?: unknown } | null) => mode?.PRODUCTDESC === 'Quickwire');

/** Requests a transfer's payment methods. For fields missing in the result, keep the old values. */
export async function fetchPaymentMethods(
  makeAPICall: MakeAPICall,
  { sender, bean, deliveryMode }: DraftTransfer & { deliveryMode?: ServiceId },
): Promise<Partial<PaymentMethods>> {
  const countryId = sender.resCountryId;
  // The amount that the customer typed on the home page, which checks it with `getLimit` too.
  const { l_ccyID: currencyId, l_fcyAmtWtChrgs: amount } = bean;
  const offer = await ask(makeAPICall, getPaymentGateway(countryId));
  const [limit, modes] = await Promise.allSettled([
    isSuccess(offer.status) ? ask(makeAPICall, getLimit(sender, currencyId, amount)) : undefined,
    ask(makeAPICall, getPaymentModes({ countryId, currencyId, deliveryMode })),
  ]);
  const isComplete = limit.status === 'fulfilled' && modes.status === 'fulfilled';
  const methods: Partial<PaymentMethods> = { gateways: gatewaysOf(offer), isComplete };
  if (limit.status === 'fulfilled' && isSuccess(limit.value?.status)) {
    methods.fixedAllowed = !limit.value?.message?.startsWith(FLOATING_ONLY);
  }
  if (modes.status === 'fulfilled' && hasQuickwire(modes.value)) methods.showFloating = true;
  return methods;
}
