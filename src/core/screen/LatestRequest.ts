import type { ApiResponse, MakeAPICall, Request } from '#/core/transport/request';
import { ask, type AskOptions } from './ask';

/**
 * Asks questions of which only the latest counts: the answer to an earlier one, and to any that was
 * asked before `overtake`, is dropped, so that what shows always belongs together.
 */
export class LatestRequest {
  private latest = 0;

  constructor(private readonly makeAPICall: MakeAPICall) {}

  /** What was asked for has changed: no question that is on its way counts any longer. */
  overtake() {
    this.latest += 1;
  }

  /** The answer, or nothing when it came too late; throws a `RequestFailure` when there is none. */
  async ask<Answer extends ApiResponse>(
    request: Request<Answer>,
    options?: AskOptions,
  ): Promise<Answer | undefined> {
    this.overtake();
    const turn = this.latest;
    try {
      const answer = await ask(this.makeAPICall, request, options);
      return turn === this.latest ? answer : undefined;
    } catch (failure) {
      if (turn === this.latest) throw failure;
      return undefined;
    }
  }
}
