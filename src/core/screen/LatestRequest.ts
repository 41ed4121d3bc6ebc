import type { ApiResponse, MakeAPICall, Request } from '#/core/transport/request';
import { ask, type AskOptions } from './ask';

/**
 * Only the latest request counts. Responses to earlier ones, and to any sent before
 * `discardPending()`, are dropped, so that the screen never mixes old and new data.
 */
export class LatestRequest {
  private latest = 0;

  constructor(private readonly makeAPICall: MakeAPICall) {}

  /** Call when pending requests are out of date: drops their responses. */
  discardPending() {
    this.latest += 1;
  }

  /** Resolves to undefined if out of date; throws a `RequestFailure` if there is no response. */
  async ask<Answer extends ApiResponse>(
    request: Request<Answer>,
    options?: AskOptions,
  ): Promise<Answer | undefined> {
    this.discardPending();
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
