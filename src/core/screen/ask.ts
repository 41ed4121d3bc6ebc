import { ownSession } from '#/core/store/ownSession';
import type { ApiError, ApiResponse, MakeAPICall, Request } from '#/core/transport/request';
import { PageLeft } from './PageVisits';

/** A request that got no answer. The usual toast is up, or on its way. */
export class RequestFailure extends Error {
  constructor(readonly error: ApiError) {
    super(error.message);
  }
}

export interface AskOptions {
  /** Leaves the app-wide loader alone, and says nothing when no answer comes. */
  isSilent?: boolean;
  /**
   * Goes on when the customer has left the page: for a sign-out, and for what moves money or
   * registers something.
   */
  runsToEnd?: boolean;
  /** Says nothing of a lost connection either. */
  isUntold?: boolean;
}

const signedInAs = () => ownSession.isSignedIn && ownSession.authToken;

/**
 * Sends one request of a chain and waits for its answer; throws a `RequestFailure` without one. The
 * chain belongs to the page that began it: once the customer has left that page it goes no further, and
 * after a sign-out none does.
 */
export function ask<Answer extends ApiResponse>(
  makeAPICall: MakeAPICall,
  request: Request<Answer>,
  { isSilent = false, runsToEnd = false, isUntold = false }: AskOptions = {},
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const visits = runsToEnd ? undefined : makeAPICall.visits;
    const session = signedInAs();
    const end = () => reject(new PageLeft());
    const onVisit = visits?.begin(end) ?? ((goOn) => goOn());
    const settle = (goOn: () => void) => onVisit(() => (signedInAs() === session ? goOn() : end()));
    if (visits?.isAway) {
      settle(() => {});
      return;
    }
    makeAPICall(
      isUntold ? { ...request, textIfLost: '' } : request,
      (answer) => settle(() => resolve(answer)),
      (error) => settle(() => reject(new RequestFailure(error))),
      isSilent ? () => {} : undefined,
      () => (visits ? visits.endOnReturn(end) : end()),
    );
  });
}

/**
 * Like `ask`, for a step that goes on without an answer: gives nothing when none comes, and also when the page
 * is left. `orNothing` ends the chain then.
 */
export const askOrNothing = <Answer extends ApiResponse>(
  makeAPICall: MakeAPICall,
  request: Request<Answer>,
  options?: AskOptions,
): Promise<Answer | undefined> => ask(makeAPICall, request, options).catch(() => undefined);

/**
 * The answer of a step, or nothing when it got lost. A chain whose page is left ends here, where
 * `askOrNothing` has it go on.
 */
export async function orNothing<Answer>(answer: Promise<Answer>): Promise<Answer | undefined> {
  try {
    return await answer;
  } catch (failure) {
    if (failure instanceof RequestFailure) return undefined;
    throw failure;
  }
}

/**
 * Waits for something that goes on by itself, as a step of a chain: once the customer has left the page,
 * the chain goes no further.
 */
export function whileOnPage<Value>(
  { visits }: Pick<MakeAPICall, 'visits'>,
  step: Promise<Value>,
): Promise<Value> {
  return new Promise((resolve, reject) => {
    const settle = visits?.begin(() => reject(new PageLeft())) ?? ((goOn) => goOn());
    step.then(
      (value) => settle(() => resolve(value)),
      (failure) => settle(() => reject(failure)),
    );
  });
}
