import type { ServiceId } from '#/core/store/deviceStore';
import type { CategoryBenefitReply } from './currencyConverter';

/** The benefit of the last price, as the payment step reads it from the device store. */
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
  /** "CATEGORY" when the benefit of the customer's category applies. */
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

/** The amount was priced, and nothing is applied to it. */
export const plainPromoDetail = (onlyPromo: boolean): PromoDetail => ({
  ...noPromo,
  selectedRadioBtnState: 2,
  onlyPromo,
});

/** The customer's benefit was taken off again, to make room for a promo code. */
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
