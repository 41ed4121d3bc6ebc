import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post, postAs, type ApiResponse, type Request } from '#/core/transport/request';

/** The status of a transfer. */
export interface TrackingResult extends ApiResponse {
  TRACKNO?: string;
  STATDESC?: string;
  STATCODE?: string;
  STATUSDESCRIPTION?: string;
  /** The delivery date, such as "05-Mar-2024". */
  estiDays?: string;
  /** The transfer's progress: "ICON_1" to "ICON_5", or "EXCEPTION_ICON". */
  PICTOGRAPH?: string;
  TVOPRODID?: ServiceId;
}

/** Succeeds if the transfer belongs to this user. */
export const trackPreStatus = (trackNo: string, userId: string) =>
  postAs(
    encodeBase64(trackNo),
    'tracking/TrackPreStatus',
    { trackNo, email: encodeBase64(userId) },
    serviceNames.TRACK_PRE_STATUS,
  );

/** Requests a transfer's status, for a signed-in customer unless `isBeforeLogin` is set. */
export function trackPostStatus(
  trackNo: string,
  encodedUserId = '',
  isBeforeLogin = false,
): Request<TrackingResult> {
  const query = ['tracking/TrackPostStatus', { trackNo }, serviceNames.TRACK_POST_STATUS] as const;
  return isBeforeLogin ? postAs(encodedUserId, ...query) : post(...query);
}
