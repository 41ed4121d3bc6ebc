import type { AppContextValue } from '#/core/AppContext';
import type { Customer } from '#/core/customer';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import type { ConversionSnapshot } from '#/core/transfer/conversionSnapshot';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { readTransfer } from '#/sendmoney/details/transferDetails';
import type { PricingBreakup } from '#/sendmoney/pricingBreakup';
import type { PromoDetail } from '#/sendmoney/promoDetail';
import type { ShownPrice } from './paymentPrice';

/** A transfer as the earlier steps have left it. */
export interface PaymentTransfer {
  sender: Customer;
  snapshot: ConversionSnapshot;
  /** The price with which the customer came; benefits start from it. */
  firstBean: LandingInfoBean;
  promoDetail?: PromoDetail;
  onlyPromo?: boolean;
}

type Choices = Pick<AppContextValue, 'selectedRecipientAccount' | 'landingInfoBeanObj'>;

/** Reads the transfer that is to be paid; nothing when it has no price or no recipient. */
export async function readPaymentTransfer({
  selectedRecipientAccount,
  landingInfoBeanObj,
}: Choices): Promise<PaymentTransfer | undefined> {
  const transfer = await readTransfer();
  if (!transfer || !selectedRecipientAccount) return undefined;
  const { sender, snapshot } = transfer;
  return {
    sender,
    snapshot,
    firstBean: landingInfoBeanObj ?? snapshot.landingBeanObj ?? {},
    promoDetail: await getPrefData(StorageKey.PROMO_DETAIL),
    onlyPromo: await getPrefData(StorageKey.ONLY_PROMO),
  };
}

/** The pricing breakup of what the page shows. */
export const breakupOfPayment = (
  { sender, snapshot, promoDetail, onlyPromo }: PaymentTransfer,
  price: ShownPrice,
  promoReceiverDiscount: number | string | undefined,
): PricingBreakup => ({
  sendMoney: snapshot.senderAmt ?? 0,
  serviceCharge: price.transferFees ?? 0,
  totalSendingAmount: price.transferAmt ?? 0,
  exchangeRate: price.exchangeRate ?? 0,
  youSendinINR: Number(price.receiverAmt),
  recieverPromoCode: promoReceiverDiscount,
  remitterCurrency: sender.currency ?? '',
  recipientCurrency: 'INR',
  radioBtnState: promoDetail?.selectedRadioBtnState,
  onlyPromo,
  accountType: sender.accountType,
});
