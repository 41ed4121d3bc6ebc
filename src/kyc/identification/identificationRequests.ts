import type { VideoIdentification } from '#/core/platform/videoCall';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post, type ApiResponse } from '#/core/transport/request';

interface KycDataReply extends ApiResponse {
  /** A row for each way that is open to the customer. */
  result?: { STATUS?: string }[];
}

/** Asks in which ways the customer may be identified. */
export const getKycData = (userId: string) =>
  post<KycDataReply>(
    '/commons/getKycData',
    { loginId: encodeBase64(userId) },
    serviceNames.EST_DELIVERY_DATE,
  );

interface IdentStartReply extends ApiResponse, VideoIdentification {}

/** Begins an identification by video. */
export const getIDNowUrl = (loginId?: string) =>
  post<IdentStartReply>('/signup/IDNowPostResp', { loginId }, serviceNames.GET_ID_NOW_URL);
