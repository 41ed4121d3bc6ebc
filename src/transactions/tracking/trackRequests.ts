import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post, postAs, type ApiResponse, type Request } from '#/core/transport/request';

/** Where a transfer stands. */
export interface TrackingResult extends ApiResponse {
  TRACKNO?: string;
  STATDESC?: string;
  STATCODE?: string;
  STATUSDESCRIPTION?: string;
  /** The day of delivery, such as "05-Mar-2024". */
  estiDays?: string;
  /** How far the transfer has come: "ICON_1" to "ICON_5", or "EXCEPTION_ICON". */
  PICTOGRAPH?: string;
  TVOPRODID?: ServiceId;
}

/** Succeeds when the transfer is one of this customer's. */
export const trackPreStatus = (trackNo: string, userId: string) =>
  postAs(
    encodeBase64(trackNo),
    'tracking/TrackPreStatus',
    { trackNo, email: encodeBase64(userId) },
    serviceNames.TRACK_PRE_STATUS,
  );

/** An ordinary request of a signed-in customer, unless it comes before the login. */
export function trackPostStatus(
  trackNo: string,
  encodedUserId = '',
  isBeforeLogin = false,
): Request<TrackingResult> {
  const query = ['tracking/TrackPostStatus', { trackNo }, serviceNames.TRACK_POST_STATUS] as const;
  return isBeforeLogin ? postAs(encodedUserId, ...query) : post(...query);
}
