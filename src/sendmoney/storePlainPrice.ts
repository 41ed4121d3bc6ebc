/*
 * Replaces the stored promo detail, amount and snapshot together, so that none remains from an
 * earlier price.
 */
import { storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { plainPromoDetail } from './promoDetail';

/** Stores a price without a benefit for the later steps. */
export function storePlainPrice(bean: LandingInfoBean, onlyPromo: boolean): void {
  storePrefData(StorageKey.PROMO_DETAIL, plainPromoDetail(onlyPromo));
  // Without a benefit in the price, the bean's amount can be stored as it is.
  storePrefData(StorageKey.AMOUNT_WITHOUT_PROMO, bean.l_fcyAmt);
  storePrefData(StorageKey.PREF_CURRENCY_CON, snapshotOf(bean));
}
