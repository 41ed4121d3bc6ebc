import { isProduct } from '#/core/transfer/landingInfoBean';
import { rowsOf } from '#/core/transport/rows';
import { AFTER_FUNDING, hasDeliveryDate } from '#/receipts/receiptFacts';
import type { TrackingResult } from './trackRequests';

/** Returns the response, or undefined if it doesn't describe a transfer. */
export function readTracking(trackData?: TrackingResult): TrackingResult | undefined {
  const [result] = rowsOf(trackData && [trackData], [
    ...(['TRACKNO', 'STATDESC', 'STATCODE', 'STATUSDESCRIPTION'] as const),
    ...(['estiDays', 'PICTOGRAPH'] as const),
  ]);
  const isFound = result?.message !== 'Invalid Track No' && (result?.STATDESC ?? result?.estiDays);
  return isFound ? result : undefined;
}

/** Returns how many of the five steps a transfer has reached. */
export function stepsReached({ PICTOGRAPH = '' }: TrackingResult): number {
  if (PICTOGRAPH === 'EXCEPTION_ICON') return 0;
  return Number(/^ICON_([1-5])$/.exec(PICTOGRAPH)?.[1] ?? 1);
}

/** Returns when the money arrives, as far as that is known. */
export function deliveryOf({ STATCODE, TVOPRODID, estiDays = '' }: TrackingResult): string {
  if (!hasDeliveryDate(STATCODE)) return 'Not Applicable';
  if (isProduct(TVOPRODID, 'tidal')) return AFTER_FUNDING;
  return estiDays.split('-').slice(0, 3).join(' ');
}

/** Removes the quotation marks that the service puts around some descriptions. */
export const descriptionOf = ({ STATUSDESCRIPTION = '' }: TrackingResult) =>
  STATUSDESCRIPTION.replaceAll('"', '').trim();
