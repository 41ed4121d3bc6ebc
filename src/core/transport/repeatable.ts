import type { ApiResponse, Request } from './request';

/**
 * Marks a request that does no harm if it arrives twice. If its response is lost, nobody knows
 * whether it arrived, so the customer is told that, and can send it again.
 */
export const repeatable = <Answer extends ApiResponse>(
  what: string,
  request: Request<Answer>,
): Request<Answer> => ({
  ...request,
  textIfLost: `We are not sure we received your ${what}. Please check your connection. You can safely send it again.`,
});
