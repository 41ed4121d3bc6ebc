import { checkZeroInDecimal } from '#/core/amounts';
import type { ToastRequest } from '#/core/AppContext';
import { pushCustomEvent } from '#/core/platform/dataLayer';
import { RequestFailure } from '#/core/screen/ask';
import { errorToast, Refusal } from '#/core/screen/failures';
import type { LatestRequest } from '#/core/screen/LatestRequest';
import { storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { isSuccess } from '#/core/transport/request';
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import {
  applyCategoryBenifit,
  currencyConverter,
  type Conversion,
  type ConversionReply,
} from '#/sendmoney/currencyConverter';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { benefitPromoDetail, plainPromoDetail, resetPromoDetail } from '#/sendmoney/promoDetail';
import type { Customer } from '#/core/customer';
import { getLimit } from '#/sendmoney/sendMoneyRequests';
import { storePlainPrice } from '#/sendmoney/storePlainPrice';
import { isOnlyPromo, pricedBenefit, type BenefitQuestion, type HomeTransfer } from './benefits';
import { INVALID_AMOUNT, readLimit } from './sendAmount';
import { lastReceived, showPrice, type BetterRate } from './transferPrice';

/** The result of a price request, for the home page to show. */
export interface PriceOutcome {
  change: Partial<HomeTransfer>;
  toast?: ToastRequest;
  /** Why the service refuses the amount; shown in a popup. */
  limitNotice?: string;
  /** The new price; undefined if the last one still holds. */
  bean?: LandingInfoBean;
}

/** What price requests are based on. */
export interface Pricing {
  prices: LatestRequest;
  sender: Customer;
  /** The transfer that the service proposed when the home page loaded. Benefits are based on it. */
  proposal: LandingInfoBean;
}

/** The home page itself shows that a price is loading, or that it failed to load. */
const silent = { isSilent: true };

/** A price without both amounts is damaged, and the customer couldn't proceed with it. */
const hasBothAmounts = (bean?: LandingInfoBean) =>
  bean?.l_fcyAmtWtChrgs != null && bean.l_lcyAmtWtChrgs != null;

/** Prices an amount without a benefit. Returns undefined if the amount has changed since. */
export async function priceAmount(
  { prices, sender }: Pricing,
  home: HomeTransfer,
  conversion: Conversion,
): Promise<PriceOutcome | undefined> {
  // Copied, so that the last price is unchanged if the service refuses.
  const landingBean = conversion.landingBean && { ...conversion.landingBean };
  const request = currencyConverter(sender, { dualFlag: true, ...conversion, landingBean });
  const reply = await prices.ask(request, silent);
  if (!reply) return undefined;
  const bean = isSuccess(reply.status) ? reply.obj : undefined;
  if (!bean) {
    return {
      change: { ...lastReceived(home), sendMoneyError: INVALID_AMOUNT },
      toast: errorToast(reply.message),
    };
  }
  if (!hasBothAmounts(bean)) throw new RequestFailure({});
  storePlainPrice(bean, isOnlyPromo(home.offer));
  return {
    change: { ...showPrice(bean), benefit: undefined, sendMoneyError: '' },
    bean,
  };
}

/** Has the service check the typed amount, and prices it if it's allowed. */
export async function priceTypedAmount(
  pricing: Pricing,
  home: HomeTransfer,
): Promise<PriceOutcome | undefined> {
  const { prices, sender, proposal } = pricing;
  // The service can't read "100.", which customers may leave when there are no cents.
  const typed = String(Number(home.sendMoneyAmount));
  try {
    const answer = await prices.ask(getLimit(sender, proposal.l_ccyID, typed), silent);
    if (!answer) return undefined;
    const { isAllowed, error, notice, toast } = readLimit(answer);
    if (!isAllowed)
      return { change: { ...lastReceived(home), sendMoneyError: error }, limitNotice: notice };
    const outcome = await priceAmount(pricing, home, {
      amount: checkZeroInDecimal(typed),
      landingBean: home.landingObj ?? proposal,
    });
    if (!outcome) return undefined;
    const change = outcome.bean ? { ...outcome.change, sendMoneyError: error } : outcome.change;
    return { ...outcome, change, toast: toast ?? outcome.toast };
  } catch (failure) {
    if (!(failure instanceof RequestFailure)) throw failure;
    // The amount still has no price, so the customer can retry.
    return { change: { ...lastReceived(home), isAmountChanged: true }, toast: errorToast() };
  }
}

/**
 * Has the service apply or remove the better rate, and prices the transfer again. `home` is the
 * state before the option was pressed. If this fails, the benefit in its last price is restored.
 */
export async function priceBenefit(
  pricing: Pricing,
  home: HomeTransfer,
  question: BenefitQuestion,
): Promise<PriceOutcome | undefined> {
  try {
    return await questions[question](pricing, home);
  } catch (failure) {
    const isRefused = failure instanceof Refusal;
    if (!isRefused && !(failure instanceof RequestFailure)) throw failure;
    // A failed request may show its own toast, which then stays.
    return { change: asBefore(home), toast: errorToast(isRefused ? failure.message : undefined) };
  }
}

type Ask = (pricing: Pricing, home: HomeTransfer) => Promise<PriceOutcome | undefined>;

const questions: Record<BenefitQuestion, Ask> = { applyBenefit, giveUpBenefit, startPromoCode };

async function applyBenefit(pricing: Pricing, home: HomeTransfer) {
  const { prices, sender } = pricing;
  const landingBean = home.landingObj ?? {};
  const benefit = await prices.ask(
    applyCategoryBenifit(sender, { diffRate: 'diffValue', landingBean }),
    silent,
  );
  if (!benefit) return undefined;
  checkReply(benefit, Boolean(benefit.finalSavedAmountCurrency));
  const { couponPaise } = benefit;
  const bean = await reprice(pricing, home, {
    couponCodeReset: 'N',
    rate: 'fixed',
    exchangeRatePromo: benefit.exchangeRatePromo,
    couponPaise,
    checkPromo: benefit.checkPromoVal,
    prefRateFlag: 'Y',
  });
  if (!bean) return undefined;
  storePrefData(StorageKey.PROMO_DETAIL, benefitPromoDetail(benefit, isOnlyPromo(home.offer)));
  const applied: BetterRate = { kind: 'betterRate', couponPaise };
  return { bean, change: { ...showPrice(bean, applied), benefit: applied } };
}

/** A promo code is based on the plain rate, so this removes the better one. */
async function startPromoCode(pricing: Pricing, home: HomeTransfer) {
  const { prices, sender } = pricing;
  const landingBean = home.landingObj ?? {};
  const reset = await prices.ask(
    applyCategoryBenifit(sender, { diffRate: 'diffValueReset', landingBean }),
    silent,
  );
  if (!reset) return undefined;
  checkReply(reset);
  pushCustomEvent('send_money', 'apply_promocode_selected');
  const bean = await reprice(pricing, home);
  if (!bean) return undefined;
  storePrefData(StorageKey.PROMO_DETAIL, resetPromoDetail(isOnlyPromo(home.offer)));
  storePrefData(StorageKey.PROMO_CODE, '');
  // No change to the benefit, as the customer may already be typing the code.
  return { bean, change: showPrice(bean) };
}

async function giveUpBenefit(pricing: Pricing, home: HomeTransfer) {
  const bean = await reprice(pricing, home);
  if (!bean) return undefined;
  storePrefData(StorageKey.PROMO_DETAIL, plainPromoDetail(isOnlyPromo(home.offer)));
  return { bean, change: { ...showPrice(bean), benefit: undefined } };
}

async function reprice(
  { prices, sender, proposal }: Pricing,
  home: HomeTransfer,
  benefit?: Conversion,
): Promise<LandingInfoBean | undefined> {
  const amount = home.landingObj?.l_fcyAmtWtChrgs;
  // Copied, so that the benefit of one price doesn't carry over to the next.
  const conversion = { dualFlag: true, amount, landingBean: { ...proposal }, ...benefit };
  const reply = await prices.ask(currencyConverter(sender, conversion), silent);
  if (!reply) return undefined;
  checkReply(reply, hasBothAmounts(reply.obj));
  if (reply.obj) keepBenefitPrice(reply.obj);
  return reply.obj;
}

function keepBenefitPrice(bean: LandingInfoBean) {
  storePrefData(StorageKey.AMOUNT_WITHOUT_PROMO, bean.l_fcyAmt);
  storePrefData(StorageKey.PREF_CURRENCY_CON, {
    ...snapshotOf(bean),
    receiverAmt: Number(bean.l_lcyAmtWtChrgs),
    receiverAmtWithoutCharge: Number(bean.l_lcyAmt),
    promoReceiverDiscount: bean.categoryRate || 0,
  });
}

function checkReply({ status, message }: ConversionReply, isComplete = true) {
  const isRefused = status !== undefined && !isSuccess(status);
  if (isRefused || !isComplete) throw new Refusal(message);
}

/** Returns the amounts and the benefit that match the last price. */
const asBefore = (home: HomeTransfer): Partial<HomeTransfer> => ({
  sendMoneyAmount: home.sendMoneyAmount,
  receivedAmount: home.receivedAmount,
  benefit: pricedBenefit(home),
});
