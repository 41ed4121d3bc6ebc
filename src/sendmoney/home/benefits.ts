import { gainIn, type LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import type { CustCategoryReply } from '#/sendmoney/sendMoneyRequests';
import { hasCurrentPrice, type BetterRate, type TransferPrice } from './transferPrice';

/** A promo code, which the service gets only when the customer proceeds. */
export interface PromoCode {
  kind: 'promoCode';
  /** As typed; in capitals once saved. */
  code: string;
  isSaved: boolean;
  error?: string;
}

export type Benefit = BetterRate | PromoCode;

/** The benefits that the customer can choose from. */
export interface BenefitOffer {
  /** The amount that the offer is for. */
  amount: number | string;
  options: { label: string; value: Benefit['kind'] }[];
  /** The minimum amount for the better rate. */
  lowerSlab?: number;
}

/** Everything that the price section of the home page shows. */
export interface HomeTransfer extends TransferPrice {
  offer?: BenefitOffer;
  /** The customer's latest choice; its price may still be loading. */
  benefit?: Benefit;
}

/** Returns the benefit in the last price. A chosen better rate that isn't in it wasn't applied. */
export const pricedBenefit = ({ benefit, betterRate }: HomeTransfer): Benefit | undefined =>
  betterRate ?? (benefit?.kind === 'promoCode' ? benefit : undefined);

/** Returns the benefits on offer for an amount, depending on the customer's category. */
export function offerBenefits(
  { status, diffrate, custCatgCode, lowerSlab, upperSlab }: CustCategoryReply,
  amount: number | string,
): BenefitOffer {
  const hasBenefit = isSuccess(status) && custCatgCode != null && Number(diffrate) !== 0;
  const isInReach = Number(amount) <= wholeNumber(upperSlab);
  const promoCode = { label: 'Apply Promo Code', value: 'promoCode' } as const;
  if (!hasBenefit || diffrate == null || !isInReach) return { amount, options: [promoCode] };
  const betterRate = {
    label: `Get extra ${diffrate} paise pref rate`,
    value: 'betterRate',
  } as const;
  return { amount, options: [betterRate, promoCode], lowerSlab: wholeNumber(lowerSlab) };
}

const wholeNumber = (value: number | string | undefined) => parseInt(String(value), 10);

/** Whether a promo code is the only option. */
export const isOnlyPromo = (offer?: BenefitOffer) => offer?.options.length === 1;

/** Whether the offer is for the current amount, so that its options can be applied. */
export const hasCurrentOffer = ({ offer, ...price }: HomeTransfer) =>
  hasCurrentPrice(price) && Number(offer?.amount) === Number(price.landingObj?.l_fcyAmtWtChrgs);

/** What the service has to do when an option is pressed; see `priceBenefit`. */
export type BenefitQuestion = 'applyBenefit' | 'giveUpBenefit' | 'startPromoCode';

interface OptionPress {
  benefit?: Benefit;
  /** Undefined if the last price still holds. */
  question?: BenefitQuestion;
}

/** Selects an option, or deselects the selected one. */
export function pressOption({ benefit }: HomeTransfer, kind: Benefit['kind']): OptionPress {
  if (benefit?.kind === kind) return kind === 'betterRate' ? { question: 'giveUpBenefit' } : {};
  return kind === 'betterRate'
    ? { benefit: { kind }, question: 'applyBenefit' }
    : { benefit: { kind, code: '', isSaved: false }, question: 'startPromoCode' };
}

const PROMO_CODE_LENGTH = 7;

/** Returns what typing in the promo code field changes. Spaces around a pasted code don't count. */
export function typePromoCode(text: string): Partial<PromoCode> {
  const code = text.trim().slice(0, PROMO_CODE_LENGTH);
  return /^[0-9a-zA-Z]+$/.test(code)
    ? { code, error: undefined }
    : { code: '', error: 'Invalid promo code' };
}

/** Returns what the button next to the promo code changes: it saves the code or removes it. */
export function pressPromoCode({ code, isSaved }: PromoCode): Partial<PromoCode> {
  if (isSaved) return { code: '', error: undefined, isSaved: false };
  if (code === '' || code === '0') return { error: messages.PROMO_CODE_EMPTY };
  return { code: code.toUpperCase(), error: undefined, isSaved: true };
}

/** Returns the notice below the better rate: the extra rupees, or the minimum amount for them. */
export function benefitNotice(home: HomeTransfer): { extra?: string; leastAmount?: number } {
  const { benefit, betterRate, landingObj, offer } = home;
  // The notice is about the last price, so it goes when the customer types another amount or
  // deselects the option.
  if (!hasCurrentPrice(home) || !betterRate || benefit?.kind !== 'betterRate') return {};
  const leastAmount = offer?.lowerSlab ?? 0;
  if (Number(home.sendMoneyAmount) < leastAmount) return { leastAmount };
  return gainIn(landingObj) ? { extra: `INR ${landingObj?.categoryRate}` } : {};
}

/** Returns the recipient's extra rupees for a request. A promo code is sent in its own field. */
export const gainOf = (benefit: Benefit | undefined, bean: LandingInfoBean): number | string => {
  if (!benefit) return '';
  return benefit.kind === 'betterRate' ? bean.categoryRate || 0 : 0;
};
