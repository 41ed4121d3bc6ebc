import type { ServiceId } from '#/core/store/deviceStore';

/** The ways to send money, by their `l_prodID`. */
export const products = {
  floating: 100005,
  fixed: 100026,
  tidal: 100001,
  express: 100013,
} as const;

/** The service sends product ids as numbers or as strings of digits. */
export const isProduct = (id: ServiceId | undefined, product: keyof typeof products) =>
  Number(id) === products[product];

/**
 * A priced transfer from the service. The app shows some of its fields, and later requests send it
 * back complete, including fields that are not listed here.
 */
export interface LandingInfoBean {
  categoryMsg?: string;
  /** What the recipient gets on top, in rupees. */
  categoryRate?: number | string;
  checkPromo?: string;
  /** The exchange rate with the promo code or benefit applied. */
  exchangeRatePromo?: number;
  commPromo?: number;
  oldExchangeRate?: number;
  /** The amount in the sending currency, without and with the fee. */
  l_fcyAmt?: number;
  l_fcyAmtWtChrgs?: number;
  /** The amount in rupees, without charges and as the recipient gets it. */
  l_lcyAmt?: number;
  l_lcyAmtWtChrgs?: number;
  l_countryID?: number;
  /** Code of the sending currency. */
  l_currCD?: string | null;
  /** The amount that is converted: what is sent, minus the fee and the benefit. */
  l_transferAmt?: number;
  l_remitamoutwithoutcommision?: number;
  l_country?: string;
  l_countryNew?: string;
  l_ccyID?: number;
  l_countryCcyID?: number;
  l_remType?: number;
  l_prodID?: ServiceId;
  l_dualFlag?: boolean;
  l_serviceTax?: number;
  l_fccServiceTax?: number;
  /** The fee. */
  l_commissionVal?: number;
  l_exchangeRt?: number;
  /** The benefit of the customer's category or promo code, in paise. */
  couponPaise?: number;
  cardID?: ServiceId;
  exchangeRt4deci?: number;
  prefRateFlag?: 'Y' | 'N';
  promoCode?: string | null;
  couponComm?: number | null;
}

/** Without both amounts there is no transfer to continue: the customer returns to the home page. */
export const hasPrice = (bean?: LandingInfoBean): bean is LandingInfoBean =>
  [bean?.l_fcyAmtWtChrgs, bean?.l_lcyAmtWtChrgs].every((amount) => amount && Number(amount) !== 0);

/** What the recipient gets on top, in rupees. */
export const gainIn = (bean?: LandingInfoBean) => Number(bean?.categoryRate) || 0;

/** The fields of the price itself, in the order in which requests send them back. */
export const priceFields = (bean: LandingInfoBean) => ({
  l_fcyAmt: bean.l_fcyAmt,
  l_lcyAmt: bean.l_lcyAmt,
  l_fcyAmtWtChrgs: bean.l_fcyAmtWtChrgs,
  l_lcyAmtWtChrgs: bean.l_lcyAmtWtChrgs,
  l_countryID: bean.l_countryID,
  l_currCD: bean.l_currCD,
  l_transferAmt: bean.l_transferAmt,
  l_remitamoutwithoutcommision: bean.l_remitamoutwithoutcommision,
  l_country: bean.l_country,
  l_countryNew: bean.l_countryNew,
  l_ccyID: bean.l_ccyID,
  l_countryCcyID: bean.l_countryCcyID,
  l_remType: bean.l_remType,
  l_prodID: bean.l_prodID,
  l_dualFlag: bean.l_dualFlag,
  l_serviceTax: bean.l_serviceTax,
  l_fccServiceTax: bean.l_fccServiceTax,
  l_commissionVal: bean.l_commissionVal,
  l_exchangeRt: bean.l_exchangeRt,
});
