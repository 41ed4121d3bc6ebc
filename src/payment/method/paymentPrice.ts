import { twoDecimals } from '#/core/amounts';
import type { Customer } from '#/core/customer';
import { Refusal } from '#/core/screen/failures';
import type { LatestRequest } from '#/core/screen/LatestRequest';
import { storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { isSuccess } from '#/core/transport/request';
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import { isProduct, type LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { applyCategoryBenifit, currencyConverter, type Rate } from '#/sendmoney/currencyConverter';
import type { PaymentMethod } from './paymentMethods';

/** Returns the rate of a payment method; until one is chosen, prices are at the floating rate. */
export const rateOf = (method: PaymentMethod = 'manual'): Rate =>
  method === 'manual' ? 'floating' : 'fixed';

/** The fees by rate; `fixed` is undefined until the transfer has been priced at the fixed rate. */
export interface ProcessingFees {
  fixed?: number;
  floating: number;
}

/** Returns the fees to show after a new price. */
export function feesWith(fees: ProcessingFees, bean: LandingInfoBean): ProcessingFees {
  const { l_prodID, l_commissionVal: fee } = bean;
  if (isProduct(l_prodID, 'fixed')) return { ...fees, fixed: fee };
  return isProduct(l_prodID, 'floating') ? { ...fees, floating: fee ?? 0 } : fees;
}

export interface TransferToPrice {
  sender: Customer;
  /** Whether the benefit of the customer's category applies. */
  hasBetterRate: boolean;
  /** What the customer typed on the home page. */
  amount?: number | string;
  /** The last price. */
  bean: LandingInfoBean;
  /** The price when the page opened; benefits start from it. */
  firstBean: LandingInfoBean;
}

/**
 * Prices a transfer at a rate, and stores the price for the other steps. Returns undefined if a
 * later request has overtaken this one.
 */
export async function fetchPrice(
  prices: LatestRequest,
  transfer: TransferToPrice,
  rate: Rate,
  { isChoice }: { isChoice: boolean },
): Promise<LandingInfoBean | undefined> {
  const { sender, amount, hasBetterRate } = transfer;
  // Copied, as requests change the bean they are given, and a shown price must not change.
  const firstBean = { ...transfer.firstBean };
  const benefit =
    isChoice && hasBetterRate
      ? await prices.ask(
          applyCategoryBenifit(sender, {
            diffRate: 'diffValue',
            landingBean: firstBean,
            rate,
          }),
        )
      : {};
  if (!benefit) return undefined;
  const { exchangeRatePromo, couponPaise } = benefit;
  const reply = await prices.ask(
    currencyConverter(sender, {
      amount,
      landingBean: { ...transfer.bean },
      rate,
      isDirect: true,
      couponCodeReset: 'N',
      exchangeRatePromo,
      couponPaise,
      prefRateFlag: hasBetterRate ? 'Y' : 'N',
    }),
  );
  if (!reply) return undefined;
  const { obj: bean, status, message } = reply;
  const isWhole = bean?.l_fcyAmtWtChrgs != null && bean.l_lcyAmtWtChrgs != null;
  if (!isSuccess(status) || !isWhole || isOfOtherRate(bean, rate)) throw new Refusal(message);
  storePrefData(StorageKey.PREF_CURRENCY_CON, {
    ...snapshotOf(bean),
    sendMoneyAmountWithoutChargeViewBreakup: undefined,
    transferAmt: twoDecimals(bean.l_transferAmt),
    commissionVal: twoDecimals(bean.l_commissionVal),
  });
  return bean;
}

const isOfOtherRate = ({ l_prodID }: LandingInfoBean, rate: Rate) =>
  isProduct(l_prodID, rate === 'floating' ? 'fixed' : 'floating');
