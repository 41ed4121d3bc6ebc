import { gainIn, type LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import type { CustCategoryReply } from '#/sendmoney/sendMoneyRequests';
import { hasCurrentPrice, type BetterRate, type TransferPrice } from './transferPrice';

/** A promo code; the service sees it when the customer goes on. */
export interface PromoCode {
  kind: 'promoCode';
  /** As typed; in capitals once saved. */
  code: string;
  isSaved: boolean;
  error?: string;
}

/** What the customer has chosen to get more for the money. */
export type Benefit = BetterRate | PromoCode;

/** The benefits among which the customer can choose. */
export interface BenefitOffer {
  /** The amount for which it was made. */
  amount: number | string;
  options: { label: string; value: Benefit['kind'] }[];
  /** The least amount for which the better rate holds. */
  lowerSlab?: number;
}

/** Everything that the price section of the home shows. */
export interface HomeTransfer extends TransferPrice {
  offer?: BenefitOffer;
  /** As the customer has pressed it last; its price may still be on its way. */
  benefit?: Benefit;
}

/** The benefit that goes with the last price: a better rate without one was not taken. */
export const pricedBenefit = ({ benefit, betterRate }: HomeTransfer): Benefit | undefined =>
  betterRate ?? (benefit?.kind === 'promoCode' ? benefit : undefined);

/** The benefits on offer for an amount, by what the service says of the customer's category. */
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

/** A promo code is all that the customer can choose. */
export const isOnlyPromo = (offer?: BenefitOffer) => offer?.options.length === 1;

/** Whether the offer is for the amount that shows, so that its options can be taken. */
export const hasCurrentOffer = ({ offer, ...price }: HomeTransfer) =>
  hasCurrentPrice(price) && Number(offer?.amount) === Number(price.landingObj?.l_fcyAmtWtChrgs);

/** What a pressed option asks of the service; see `priceBenefit`. */
export type BenefitQuestion = 'applyBenefit' | 'giveUpBenefit' | 'startPromoCode';

interface OptionPress {
  benefit?: Benefit;
  /** Absent when the last price goes on to hold. */
  question?: BenefitQuestion;
}

/** An option is taken by one press and given up by the next. */
export function pressOption({ benefit }: HomeTransfer, kind: Benefit['kind']): OptionPress {
  if (benefit?.kind === kind) return kind === 'betterRate' ? { question: 'giveUpBenefit' } : {};
  return kind === 'betterRate'
    ? { benefit: { kind }, question: 'applyBenefit' }
    : { benefit: { kind, code: '', isSaved: false }, question: 'startPromoCode' };
}

const PROMO_CODE_LENGTH = 7;

/** What a key in the promo-code field changes. Blanks that are pasted along take no place. */
export function typePromoCode(text: string): Partial<PromoCode> {
  const code = text.trim().slice(0, PROMO_CODE_LENGTH);
  return /^[0-9a-zA-Z]+$/.test(code)
    ? { code, error: undefined }
    : { code: '', error: 'Invalid promo code' };
}

/** What the button beside the promo-code field changes: it saves the code, or removes it. */
export function pressPromoCode({ code, isSaved }: PromoCode): Partial<PromoCode> {
  if (isSaved) return { code: '', error: undefined, isSaved: false };
  if (code === '' || code === '0') return { error: messages.PROMO_CODE_EMPTY };
  return { code: code.toUpperCase(), error: undefined, isSaved: true };
}

/** What shows under the better rate: the rupees on top, or the least amount that earns them. */
export function benefitNotice(home: HomeTransfer): { extra?: string; leastAmount?: number } {
  const { benefit, betterRate, landingObj, offer } = home;
  // It speaks of the last price, and goes as soon as another amount is typed or the option is given up.
  if (!hasCurrentPrice(home) || !betterRate || benefit?.kind !== 'betterRate') return {};
  const leastAmount = offer?.lowerSlab ?? 0;
  if (Number(home.sendMoneyAmount) < leastAmount) return { leastAmount };
  return gainIn(landingObj) ? { extra: `INR ${landingObj?.categoryRate}` } : {};
}

/** What requests say that the recipient gets on top by a price; a promo code has its own way to the service. */
export const gainOf = (benefit: Benefit | undefined, bean: LandingInfoBean): number | string => {
  if (!benefit) return '';
  return benefit.kind === 'betterRate' ? bean.categoryRate || 0 : 0;
};
