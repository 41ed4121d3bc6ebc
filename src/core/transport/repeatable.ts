import type { ApiResponse, Request } from './request';

/**
 * A request that does no harm when it arrives twice. Nobody can say what became of it when its answer gets lost, so
 * the customer reads that, and decides.
 */
export const repeatable = <Answer extends ApiResponse>(
  what: string,
  request: Request<Answer>,
): Request<Answer> => ({
  ...request,
  textIfLost: `We cannot tell if your ${what} has arrived. Please check your connection; you can send it again.`,
});
