import { tabSession } from '#/core/store/tabSession';
import type { ApiError, ApiResponse, MakeAPICall, Request } from '#/core/transport/request';
import { PageLeftError } from './PageVisits';

/** A request without a response. Unless it was silent, a toast reports it. */
export class RequestFailure extends Error {
  constructor(readonly error: ApiError) {
    super(error.message);
  }
}

export interface AskOptions {
  /** Shows neither the app-wide loader nor the fallback toast for an unexplained failure. */
  isSilent?: boolean;
  /** Continues after the page is left: for signing out, moving money or registering something. */
  outlivesPage?: boolean;
  /** Shows no toast for a server error or a lost connection either. Use with `isSilent`. */
  hidesConnectionError?: boolean;
}

const signedInAs = () => tabSession.isSignedIn && tabSession.authToken;

/**
 * Sends one request of a chain of steps; throws a `RequestFailure` if there is no response. The
 * chain stops when the customer leaves the page that began it, and in any case when they sign out.
 */
export function ask<Answer extends ApiResponse>(
  makeAPICall: MakeAPICall,
  request: Request<Answer>,
  { isSilent = false, outlivesPage = false, hidesConnectionError = false }: AskOptions = {},
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const visits = outlivesPage ? undefined : makeAPICall.visits;
    const session = signedInAs();
    const end = () => reject(new PageLeftError());
    const onVisit = visits?.begin(end) ?? ((goOn) => goOn());
    const settle = (goOn: () => void) => onVisit(() => (signedInAs() === session ? goOn() : end()));
    if (visits?.isAway) {
      settle(() => {});
      return;
    }
    makeAPICall(
      hidesConnectionError ? { ...request, textIfLost: '' } : request,
      (answer) => settle(() => resolve(answer)),
      (error) => settle(() => reject(new RequestFailure(error))),
      isSilent ? () => {} : undefined,
      () => (visits ? visits.endOnReturn(end) : end()),
    );
  });
}

/**
 * Like `ask`, but the chain continues without a response: resolves to undefined on any failure. If
 * the page was left, it continues when the customer is back; with `ignoreRequestFailure` it stops.
 */
export const tryAsk = <Answer extends ApiResponse>(
  makeAPICall: MakeAPICall,
  request: Request<Answer>,
  options?: AskOptions,
): Promise<Answer | undefined> => ask(makeAPICall, request, options).catch(() => undefined);

/**
 * Resolves to undefined if there was no response. Unlike with `tryAsk`, the chain stops if
 * its page was left.
 */
export async function ignoreRequestFailure<Answer>(
  answer: Promise<Answer>,
): Promise<Answer | undefined> {
  try {
    return await answer;
  } catch (failure) {
    if (failure instanceof RequestFailure) return undefined;
    throw failure;
  }
}

/** Awaits work that runs by itself as a step of a chain, which stops if the page is left. */
export function whileOnPage<Value>(
  { visits }: Pick<MakeAPICall, 'visits'>,
  step: Promise<Value>,
): Promise<Value> {
  return new Promise((resolve, reject) => {
    const settle = visits?.begin(() => reject(new PageLeftError())) ?? ((goOn) => goOn());
    step.then(
      (value) => settle(() => resolve(value)),
      (failure) => settle(() => reject(failure)),
    );
  });
}
