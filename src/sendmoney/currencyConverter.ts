import type { ServiceId } from '#/core/store/deviceStore';
import { appConstants } from '#/core/tables/appConstants';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { type ApiResponse, type Request, post } from '#/core/transport/request';
import { priceFields, products, type LandingInfoBean } from '#/core/transfer/landingInfoBean';
import type { Customer } from '#/core/customer';

export type Rate = 'floating' | 'fixed';

export interface Conversion {
  /** The amount to price, in the sending currency; 235 by default. */
  amount?: number | string;
  /** The transfer to price again. It's modified: it gets the requested rate and benefit. */
  landingBean?: LandingInfoBean;
  /** The floating rate by default. */
  rate?: Rate;
  /** Set for the amount that the service itself proposes, and on the payment page. */
  isDirect?: boolean;
  dualFlag?: boolean;
  couponCodeReset?: string;
  /** The benefit to apply, from the response to `applyCategoryBenifit`. */
  exchangeRatePromo?: number;
  couponPaise?: number;
  checkPromo?: string;
  prefRateFlag?: 'Y' | 'N';
}

export interface ConversionReply extends ApiResponse {
  obj?: LandingInfoBean;
}

/** Requests a price: what a transfer costs and what the recipient gets. */
export const currencyConverter = (
  sender: Pick<Customer, 'userId' | 'resCountryCode' | 'custcatgid'>,
  conversion: Conversion,
): Request<ConversionReply> => {
  const {
    amount = 235,
    landingBean,
    rate = 'floating',
    isDirect,
    couponCodeReset = '',
  } = conversion;
  if (landingBean) adjustBean(landingBean, conversion);
  return post(
    '/moneytransfer/IPBasedCountryService',
    {
      mode: '1',
      couponCodeReset,
      custcatgid: sender.custcatgid ?? null,
      checkBoxVal: rateValue(rate, isDirect),
      txnAmount: amount,
      txnFixedAmount: 0,
      country: sender.resCountryCode,
      countryFlag: 'false',
      taxFlag: 'true',
      inrValue: 'false',
      // Copied, so that later changes don't affect a pending request.
      obj: landingBean ? { ...landingBean } : emptyBean(sender.resCountryCode, conversion.dualFlag),
      login: sender.userId && encodeBase64(sender.userId),
      direct: isDirect ? 'direct' : '',
    },
    serviceNames.CURRENCY_CONVERTER,
  );
};

/** The fixed rate has two values: one for the payment page, one for the pages before it. */
const rateValue = (rate: Rate, isDirect?: boolean) => {
  if (rate === 'floating') return appConstants.FLOATING_RATE_VALUE;
  return isDirect ? appConstants.GUARANTEED_FIXED_RATE_VALUE : '1';
};

/** Modifies the bean itself. Callers that still need the old price pass a copy. */
function adjustBean(bean: LandingInfoBean, conversion: Conversion) {
  const {
    rate = 'floating',
    exchangeRatePromo,
    couponPaise,
    checkPromo,
    prefRateFlag,
  } = conversion;
  bean.l_prodID = products[rate];
  if (exchangeRatePromo) bean.exchangeRatePromo = exchangeRatePromo;
  if (couponPaise) bean.couponPaise = couponPaise;
  if (checkPromo) bean.checkPromo = checkPromo;
  bean.prefRateFlag = prefRateFlag ?? 'N';
  bean.categoryRate ||= '0.00';
}

const emptyBean = (country = '', dualFlag = false): LandingInfoBean => ({
  categoryMsg: '',
  categoryRate: 0,
  checkPromo: '',
  exchangeRatePromo: 0,
  commPromo: 0,
  oldExchangeRate: 0,
  l_fcyAmt: 0,
  l_lcyAmt: 0,
  l_fcyAmtWtChrgs: 0,
  l_lcyAmtWtChrgs: 0,
  l_countryID: 77,
  l_transferAmt: 0,
  l_remitamoutwithoutcommision: 0,
  l_country: country,
  l_countryNew: country,
  l_ccyID: 0,
  l_countryCcyID: 0,
  l_remType: 1,
  l_prodID: 0,
  l_dualFlag: dualFlag,
  l_serviceTax: 0,
  l_fccServiceTax: 0,
  l_commissionVal: 0,
  l_exchangeRt: 0,
  couponPaise: 0,
});

interface CategoryBenefit {
  /** "diffValue" applies the benefit of the customer's category, "diffValueReset" removes it. */
  diffRate: 'diffValue' | 'diffValueReset';
  landingBean: LandingInfoBean;
  dualFlag?: boolean;
  rate?: Rate;
}

export interface CategoryBenefitReply extends ApiResponse {
  couponPaise?: number;
  exchangeRatePromo?: number;
  checkPromoVal?: string;
  checkPromo?: string;
  /** The extra amount that the recipient gets, such as "250 INR". */
  finalSavedAmountCurrency?: string;
  catgbenefit?: ServiceId;
  rateApplBasis?: string;
  prefRateFlag?: string;
}

/** Applies the benefit of the customer's category to a transfer, or removes it. */
export const applyCategoryBenifit = (
  sender: Pick<Customer, 'userId' | 'resCountryId' | 'resCountryCode'>,
  { diffRate, landingBean: bean, dualFlag = false, rate }: CategoryBenefit,
): Request<CategoryBenefitReply> => {
  if (rate) bean.l_prodID = products[rate];
  return post(
    '/signup/applyCategoryBenifit',
    {
      diffRate,
      resCounrtyId: sender.resCountryId,
      resCurrency: bean.l_ccyID,
      // The service expects the user id unencoded in one request and encoded in the other.
      login: diffRate === 'diffValue' ? sender.userId : encodeBase64(sender.userId),
      resCurrencyCode: sender.resCountryCode,
      landingInfoBeanDTO: {
        checkPromo: '',
        exchangeRatePromo: 0,
        commPromo: 0,
        oldExchangeRate: 0,
        promoCode: null,
        custId: null,
        fname: null,
        lname: null,
        mobileccode: null,
        mobile: null,
        email: null,
        prefRateFlag: 'Y',
        couponComm: null,
        ...priceFields(bean),
        l_country: String(sender.resCountryId ?? ''),
        l_countryNew: sender.resCountryCode ?? '',
        l_dualFlag: dualFlag,
        categoryRate: '',
        categoryMsg: '',
      },
    },
    serviceNames.APPLY_GOLD_MEMBERSHIP,
  );
};
