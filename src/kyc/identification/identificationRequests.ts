import type { VideoIdentification } from '#/core/platform/videoCall';
import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post, type ApiResponse } from '#/core/transport/request';

interface KycDataReply extends ApiResponse {
  /** A row for each method that is open to the customer. */
  result?: { STATUS?: string }[];
}

/** Requests the methods by which the customer can be identified. */
export const getKycData = (userId: string) =>
  post<KycDataReply>(
    '/commons/getKycData',
    { loginId: encodeBase64(userId) },
    serviceNames.EST_DELIVERY_DATE,
  );

interface IdentStartReply extends ApiResponse, VideoIdentification {}

/** Starts a video identification. */
export const getIDNowUrl = (loginId?: string) =>
  post<IdentStartReply>('/signup/IDNowPostResp', { loginId }, serviceNames.GET_ID_NOW_URL);
