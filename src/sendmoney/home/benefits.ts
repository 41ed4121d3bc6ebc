import { appConstants } from '#/core/tables/appConstants';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import type { CustCategoryReply } from '#/sendmoney/sendMoneyRequests';
import { hasCurrentPrice, showWithoutBenefit, type TransferPrice } from './transferPrice';

const { LOYALTY_REWARDS, PROMO_CODE_SELECTION, ONLY_PROMO_CODE_SELECTION } = appConstants;

/** No option is chosen. */
const NONE = -1;

/** The customer's choice of a benefit: the better rate of the category, or a promo code. */
export interface BenefitChoice {
  radioProps: { label: string; value: number }[];
  /** A promo code is the only option. It then has the value that the better rate has otherwise. */
  onlyPromoButton: boolean;
  /** The option shown as chosen. */
  selectedRadioBtnState: number;
  /** What the choice means: 0 the better rate, 1 a promo code, whose field then shows. */
  selectedLoyaltyButton: number;
  /** 1 while the customer has the option taken by a press, else 0. */
  categoryRadioButtonClickCount: number;
  promoRadioButtonClickCount: number;
  /** As typed; in capitals once applied. */
  promoCode: string;
  promoCodeError?: string;
  /** The better rate or the promo code is applied. */
  promoApplied: boolean;
  /** What the recipient gets on top by the last price with a benefit, in rupees. */
  promoCodeRate: number | string;
  /** The same, as the service takes it when the transfer is registered. */
  promoReceiverDiscount: number | string;
  /** The amounts between which the better rate holds. */
  lowerSlab?: number;
  upperSlab?: number;
}

/** Everything that the price section of the home shows. */
export type HomeTransfer = TransferPrice & BenefitChoice;

const nothingApplied = {
  promoCode: '',
  promoCodeError: undefined,
  promoApplied: false,
  promoCodeRate: '',
  promoReceiverDiscount: '',
} satisfies Partial<BenefitChoice>;

/** Every new price of an amount starts without a benefit. */
export const noChoice = {
  ...nothingApplied,
  selectedRadioBtnState: NONE,
  selectedLoyaltyButton: NONE,
  categoryRadioButtonClickCount: 0,
  promoRadioButtonClickCount: 0,
} satisfies Partial<BenefitChoice>;

export const noOffer: BenefitChoice = { ...noChoice, radioProps: [], onlyPromoButton: false };

const promoOption = (value: number) => ({ label: 'Apply Promo Code', value });

/** The options for an amount, by what the service says of the customer's category. */
export function offerBenefits(
  { status, diffrate, custCatgCode, upperSlab }: CustCategoryReply,
  amount: number | string,
): Pick<BenefitChoice, 'radioProps' | 'onlyPromoButton'> {
  const hasBenefit = isSuccess(status) && custCatgCode != null && Number(diffrate) !== 0;
  const isInReach = Number(amount) <= wholeNumber(upperSlab);
  if (!hasBenefit || diffrate == null || !isInReach) {
    return { radioProps: [promoOption(ONLY_PROMO_CODE_SELECTION)], onlyPromoButton: true };
  }
  const betterRate = { label: `Get extra ${diffrate} paise pref rate`, value: LOYALTY_REWARDS };
  return { radioProps: [betterRate, promoOption(PROMO_CODE_SELECTION)], onlyPromoButton: false };
}

export const wholeNumber = (value: number | string | undefined) => parseInt(String(value), 10);

/** What a pressed option asks of the service; see `priceBenefit`. */
export type BenefitQuestion = 'applyBenefit' | 'giveUpBenefit' | 'startPromoCode';

interface OptionPress {
  change: Partial<HomeTransfer>;
  question?: BenefitQuestion;
}

/** An option is taken by one press and given up by the next. */
export function pressOption(home: HomeTransfer, value: number): OptionPress {
  if (Number(home.sendMoneyAmount) === 0) {
    return { change: { selectedRadioBtnState: value, selectedLoyaltyButton: value } };
  }
  const isPromo = home.onlyPromoButton || value === PROMO_CODE_SELECTION;
  const isTaken = isPromo
    ? home.promoRadioButtonClickCount > 0
    : home.categoryRadioButtonClickCount > 0 || home.selectedLoyaltyButton === LOYALTY_REWARDS;
  const press = isTaken ? giveUp(isPromo) : take(isPromo, value);
  // An edited amount has no price yet. Its price comes without a benefit, and must not be lost.
  if (home.disableSendMoneyButton) return { ...press, question: undefined };
  if (press.question === 'applyBenefit') return press;
  return { ...press, change: { ...press.change, ...showWithoutBenefit(home.landingObj) } };
}

const take = (isPromo: boolean, value: number): OptionPress => ({
  change: {
    ...nothingApplied,
    selectedRadioBtnState: value,
    selectedLoyaltyButton: isPromo ? PROMO_CODE_SELECTION : LOYALTY_REWARDS,
    categoryRadioButtonClickCount: isPromo ? 0 : 1,
    promoRadioButtonClickCount: isPromo ? 1 : 0,
  },
  question: isPromo ? 'startPromoCode' : 'applyBenefit',
});

const giveUp = (isPromo: boolean): OptionPress => ({
  change: noChoice,
  question: isPromo ? undefined : 'giveUpBenefit',
});

/** What a key in the promo-code field changes. */
export function typePromoCode(text: string): Partial<BenefitChoice> {
  const promoCode = text.trim();
  return /^[0-9a-zA-Z]+$/.test(promoCode)
    ? { promoCode, promoCodeError: undefined }
    : { promoCode: '', promoCodeError: 'Invalid promo code' };
}

/** What the button beside the promo-code field changes: it applies the code, or removes it. */
export function pressPromoCode({ promoCode, promoApplied }: BenefitChoice): Partial<BenefitChoice> {
  if (promoApplied) return { promoCode: '', promoCodeError: undefined, promoApplied: false };
  if (promoCode === '' || promoCode === '0') return { promoCodeError: messages.PROMO_CODE_EMPTY };
  return { promoCode: promoCode.toUpperCase(), promoApplied: true };
}

/** What shows under the better rate: the rupees on top, or the least amount that earns them. */
export function benefitNotice(home: HomeTransfer): { extra?: string; leastAmount?: number } {
  const { promoCodeRate, promoApplied, lowerSlab = 0 } = home;
  // It speaks of the last price, and goes as soon as another amount is typed.
  if (!hasCurrentPrice(home)) return {};
  if (home.selectedLoyaltyButton !== LOYALTY_REWARDS || promoCodeRate === '') return {};
  const hasRate = Number(promoCodeRate) !== 0;
  if (Number(home.sendMoneyAmount) < lowerSlab) {
    return !hasRate || promoApplied ? { leastAmount: lowerSlab } : {};
  }
  return promoApplied && hasRate ? { extra: `INR ${promoCodeRate}` } : {};
}

/** The choice as the customer left it with Proceed. The home takes it up again on the way back. */
export interface PromoCodeData {
  promoCode: string;
  promoApplied: boolean;
  selectedRadioBtnState: number;
  selectedLoyaltyButton: number;
  onlyPromoButton: boolean;
  landingObj?: LandingInfoBean;
  categoryRadioButtonClickCount: number;
}

export const promoCodeDataOf = (home: HomeTransfer): PromoCodeData => ({
  promoCode: home.promoCode,
  promoApplied: home.promoApplied,
  selectedRadioBtnState: home.selectedRadioBtnState,
  selectedLoyaltyButton: home.selectedLoyaltyButton,
  onlyPromoButton: home.onlyPromoButton,
  landingObj: home.landingObj,
  categoryRadioButtonClickCount: home.categoryRadioButtonClickCount,
});

/**
 * Takes an earlier choice up again once the amount has its price. The better rate is for the service
 * to apply afresh, so its option comes back as one to press.
 */
export function restoreChoice(data: PromoCodeData): {
  change: Partial<BenefitChoice>;
  pressAgain?: number;
} {
  const { promoCode, promoApplied, selectedRadioBtnState, selectedLoyaltyButton } = data;
  const { onlyPromoButton } = data;
  if (selectedRadioBtnState === LOYALTY_REWARDS && !onlyPromoButton) {
    return { change: { onlyPromoButton }, pressAgain: selectedLoyaltyButton };
  }
  if (selectedRadioBtnState !== LOYALTY_REWARDS && selectedRadioBtnState !== PROMO_CODE_SELECTION) {
    return { change: {} };
  }
  return {
    change: {
      promoApplied,
      promoCode,
      selectedRadioBtnState,
      selectedLoyaltyButton,
      // The next press gives the option up.
      promoRadioButtonClickCount: 1,
    },
  };
}
