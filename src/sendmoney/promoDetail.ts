import type { ServiceId } from '#/core/store/deviceStore';
import type { CategoryBenefitReply } from './currencyConverter';

/** The benefit in the last price, as the device store keeps it for the payment step. */
export interface PromoDetail {
  promoApplied: boolean;
  promoCode: '';
  promoCodeRate?: string;
  promoReceiverDiscount: '';
  promoRemitterDiscount: '';
  /** The better rate in paise, or "0". */
  prefRateFlag?: ServiceId;
  rateApplBasis?: string;
  prefRateAppFlag?: string;
  /** "CATEGORY" if the benefit of the customer's category applies. */
  checkPromo?: string;
  selectedRadioBtnState?: number;
  onlyPromo?: boolean;
}

const noPromo: PromoDetail = {
  promoApplied: false,
  promoCode: '',
  promoCodeRate: '',
  promoReceiverDiscount: '',
  promoRemitterDiscount: '',
  prefRateFlag: '0',
  rateApplBasis: '',
  prefRateAppFlag: '',
  checkPromo: '',
};

/** For a price without a benefit. */
export const plainPromoDetail = (onlyPromo: boolean): PromoDetail => ({
  ...noPromo,
  selectedRadioBtnState: 2,
  onlyPromo,
});

/** For a price whose benefit was removed to make room for a promo code. */
export const resetPromoDetail = (onlyPromo: boolean): PromoDetail => ({
  ...noPromo,
  selectedRadioBtnState: -1,
  onlyPromo,
});

export const benefitPromoDetail = (
  reply: CategoryBenefitReply,
  onlyPromo: boolean,
): PromoDetail => ({
  promoApplied: true,
  promoRemitterDiscount: '',
  promoReceiverDiscount: '',
  promoCode: '',
  prefRateFlag: reply.catgbenefit,
  rateApplBasis: reply.rateApplBasis,
  prefRateAppFlag: reply.prefRateFlag,
  checkPromo: reply.checkPromo,
  selectedRadioBtnState: 0,
  onlyPromo,
});

export const repeatPromoDetail: PromoDetail = { ...noPromo, promoCodeRate: '0' };
