import type { ServiceId } from '#/core/store/deviceStore';
import type { LandingInfoBean } from './landingInfoBean';

/** A price in the device store, for pages that are opened by their address. */
export interface ConversionSnapshot {
  /** What the customer pays, including the fee. */
  senderAmt?: number | string;
  /** What the recipient gets, in rupees. */
  receiverAmt?: number | string;
  receiverAmtWithoutCharge?: number | string;
  /** What the customer sends, without the fee. */
  sendMoneyAmountWithoutCharge?: number;
  /** The amount that is converted, for the pricing breakup. */
  sendMoneyAmountWithoutChargeViewBreakup?: number;
  oldExchangeRate?: number;
  transferFees?: number;
  exchangeRate?: number;
  promoCode?: number;
  /** The exchange rate with the benefit or promo code applied. */
  exchangeRatePromoVal?: number;
  currencyId?: number;
  cardId?: ServiceId;
  /** Code of the sending currency. */
  currencyode?: string | null;
  /** The payment step stores this amount and the fee as text with two decimals. */
  transferAmt?: number | string;
  remWithoutComm?: number;
  countryName?: string;
  countryCcyId?: number;
  remType?: number;
  dualFlag?: boolean;
  serviceTax?: number;
  fccServiceTax?: number;
  commissionVal?: number | string;
  couponPaiseVal?: number;
  cardIdVal?: ServiceId;
  productId?: ServiceId;
  exchangeRt4deci?: number;
  /** What the recipient gets on top, once a benefit or promo code has been priced. */
  promoReceiverDiscount?: number | string;
  /** The complete price. */
  landingBeanObj?: LandingInfoBean;
}

export const snapshotOf = (bean: LandingInfoBean): ConversionSnapshot => ({
  senderAmt: bean.l_fcyAmtWtChrgs,
  receiverAmt: bean.l_lcyAmtWtChrgs,
  receiverAmtWithoutCharge: bean.l_lcyAmt,
  sendMoneyAmountWithoutCharge: bean.l_fcyAmt,
  sendMoneyAmountWithoutChargeViewBreakup: bean.l_transferAmt,
  oldExchangeRate: bean.oldExchangeRate,
  transferFees: bean.l_commissionVal,
  exchangeRate: bean.l_exchangeRt,
  promoCode: bean.commPromo,
  exchangeRatePromoVal: bean.exchangeRatePromo,
  currencyId: bean.l_ccyID,
  cardId: bean.cardID,
  currencyode: bean.l_currCD,
  transferAmt: bean.l_transferAmt,
  remWithoutComm: bean.l_remitamoutwithoutcommision,
  countryName: bean.l_countryNew,
  countryCcyId: bean.l_countryCcyID,
  remType: bean.l_remType,
  dualFlag: bean.l_dualFlag,
  serviceTax: bean.l_serviceTax,
  fccServiceTax: bean.l_fccServiceTax,
  commissionVal: bean.l_commissionVal,
  couponPaiseVal: bean.couponPaise,
  cardIdVal: bean.cardID,
  productId: bean.l_prodID,
  exchangeRt4deci: bean.exchangeRt4deci,
  landingBeanObj: bean,
});

/** Whether a stored price has both amounts; see `hasPrice`. */
export const isPriced = (snapshot?: ConversionSnapshot | null): snapshot is ConversionSnapshot =>
  Boolean(snapshot?.receiverAmt && snapshot.senderAmt);
