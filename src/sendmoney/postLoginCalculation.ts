import type { ServiceId } from '#/core/store/deviceStore';
import { visitorServiceNames } from '#/core/tables/visitorServiceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { type ApiResponse, type Request, post } from '#/core/transport/request';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';

export interface PostLoginCalculationReply extends ApiResponse {
  /** Which page of the identity check is due, if any. */
  findForward?: string;
  kycStatus?: string;
  /** The bank employee who registered the customer; null for customers who signed up themselves. */
  executiveId?: ServiceId | null;
  /** The transfer that the service proposes. */
  obj?: LandingInfoBean;
  /** The state of each of a business's documents, in order. */
  docs?: unknown[] | null;
}

/** Whether the customer's identity still has to be verified. */
export const isUnidentified = ({ kycStatus }: PostLoginCalculationReply) =>
  kycStatus === 'kycRedirect';

/** Requests the next step for a customer who has signed in, and the first price. */
export const postLoginCalculation = (
  custId: ServiceId | undefined,
  userId: string | undefined,
  countryResCode: string | undefined,
): Request<PostLoginCalculationReply> =>
  post(
    '/signup/postLoginCalculation',
    {
      landingInfoBeanDTO: null,
      custId,
      login: encodeBase64(userId),
      goToStep1: null,
      countryResCode,
    },
    visitorServiceNames.POST_CALCULATION,
  );
