import type { ApiError, ApiResponse, MakeAPICall, Request } from '#/core/transport/request';

/** A request that got no answer. The usual toast, if there is one for it, is already up. */
export class RequestFailure extends Error {
  constructor(readonly error: ApiError) {
    super(error.message);
  }
}

/**
 * Sends one request of a chain and waits for its answer; throws a `RequestFailure` without one. A
 * chain whose customer is signed out on the way goes no further. A silent request leaves the
 * app-wide loader alone.
 */
export function ask<Answer extends ApiResponse>(
  makeAPICall: MakeAPICall,
  request: Request<Answer>,
  { isSilent = false } = {},
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    makeAPICall(
      request,
      resolve,
      (error) => reject(new RequestFailure(error)),
      isSilent ? () => {} : undefined,
    );
  });
}
