import type { ServiceId } from '#/core/store/deviceStore';
import { visitorServiceNames } from '#/core/tables/visitorServiceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { type ApiResponse, type Request, post } from '#/core/transport/request';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';

export interface PostLoginCalculationReply extends ApiResponse {
  /** Where the customer's identity check leads. */
  findForward?: string;
  kycStatus?: string;
  /** Who of the bank's staff has registered the customer; null for those who have signed up themselves. */
  executiveId?: ServiceId | null;
  /** The transfer that the service proposes. */
  obj?: LandingInfoBean;
  /** What it says of each document of a business, in their order. */
  docs?: unknown[] | null;
}

/** Whether the customer's identity is still to be verified. */
export const isUnidentified = ({ kycStatus }: PostLoginCalculationReply) =>
  kycStatus === 'kycRedirect';

/** Asks what comes next for a customer who has signed in, and for the first price. */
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
