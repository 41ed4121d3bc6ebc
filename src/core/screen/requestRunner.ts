import type { ToastRequest } from '#/core/AppContext';
import { tabSession } from '#/core/store/tabSession';
import { callApi } from '#/core/transport/callApi';
import {
  INTERNET_NOT_CONNECTED,
  refusals,
  type ApiError,
  type ApiResponse,
  type Request,
} from '#/core/transport/request';
import { createRequestIds, drawPassPhrase, PendingRequests } from '#/core/transport/requestIds';
import { withTexts } from '#/core/transport/rows';
import { errorToast, IDLE_SIGN_OUT, USUAL_FAILURE } from './failures';

/** The screen that sends the requests. Once unmounted, it ignores what no longer concerns it. */
export interface RequestHost {
  setLoading(isLoading: boolean): void;
  /** Stores the outcome of a request that has no callback for it. */
  keep(outcome: { data: ApiResponse } | { error: ApiError }): void;
  ShowToast(request: ToastRequest): void;
  /** Whether the customer has gone on to another page. */
  isLeft(): boolean;
  /** Goes to the sign-out page and hides the screen's loader, whichever requests are pending. */
  signOut(): void;
}

interface Callbacks<Answer> {
  onSuccess?: (answer: Answer) => void;
  onError?: (error: ApiError) => void;
  onLoading?: (isLoading: boolean) => void;
  onSignedOut?: () => void;
}

const messageOf: Record<number, string> = {
  500: USUAL_FAILURE,
  [INTERNET_NOT_CONNECTED]: 'Please check internet connection, we are unable to reach our servers',
};

/** Sends the requests of one screen. Callbacks run even after the screen has unmounted. */
export class RequestRunner {
  private counter = 0;
  private readonly pending = new PendingRequests();

  constructor(private readonly host: RequestHost) {}

  async run<Answer extends ApiResponse>(request: Request<Answer>, callbacks: Callbacks<Answer>) {
    const { onSuccess, onLoading } = callbacks;
    const setLoading = onLoading ?? ((isLoading: boolean) => this.host.setLoading(isLoading));
    const passPhrase = drawPassPhrase();
    const ids = createRequestIds(this.counter++, passPhrase);
    const { requestId } = ids;
    this.pending.add(ids);
    // Changes the caller's own payload. A form is sent without an id.
    if (!(request.payload instanceof FormData)) Object.assign(request.payload, { requestId });
    setLoading(true);

    let answer: Answer;
    try {
      answer = await this.send(request, requestId, passPhrase);
      if (onLoading) onSuccess?.(answer);
    } catch (failure) {
      this.fail(asError(failure), callbacks, request.textIfLost);
      return;
    } finally {
      // Forgets the pass phrase, which an unencrypted or missing response leaves behind.
      this.pending.changeTransactionId(requestId);
    }
    setLoading(false);
    if (!onSuccess) this.host.keep({ data: answer });
    // The loader is already down, so the screen can show it again.
    else if (!onLoading) onSuccess(answer);
  }

  private async send<Answer extends ApiResponse>(
    request: Request<Answer>,
    requestId: string,
    passPhrase: string,
  ) {
    // A response that names another request counts as lost.
    const lookup = (answeredId: string) =>
      answeredId === requestId ? this.pending.changeTransactionId(answeredId) : '';
    const outcome = await callApi(request, lookup, passPhrase);
    if ('code' in outcome) throw new ExchangeFailure(outcome);
    if (!outcome.data) throw new Error('The response cannot be read');
    const { tag } = outcome;
    const data = withTexts(outcome.data, request.texts ?? []);
    return { ...data, status: asText(data.status), message: asText(data.message), tag };
  }

  private fail<Answer>(error: ApiError, callbacks: Callbacks<Answer>, textIfLost?: string) {
    const { onError, onLoading, onSignedOut } = callbacks;
    const { code } = error;
    // Don't bother customers who have left a sign-in page or signed out.
    const isOver = this.host.isLeft() && !tabSession.isSignedIn;
    if (code && refusals.includes(code) && !isOver) {
      if (!onLoading) this.host.setLoading(false);
      this.showError(error.message || IDLE_SIGN_OUT);
      this.host.signOut();
      onSignedOut?.();
      return;
    }
    const usualText = code && messageOf[code];
    const message = textIfLost && error.isUnsent ? usualText : (textIfLost ?? usualText);
    if (message && !isOver) this.showError(message);
    try {
      onError?.(error);
    } finally {
      if (onLoading) onLoading(false);
      else this.host.setLoading(false);
    }
    if (!onError) this.host.keep({ error });
    if (!message && !onLoading) this.explain();
  }

  /** Reports a missing response, unless the page has shown a better message by then. */
  private explain() {
    setTimeout(() => {
      if (!this.host.isLeft()) this.showError(USUAL_FAILURE);
    });
  }

  private showError(message: string) {
    this.host.ShowToast(errorToast(message));
  }
}

/** The service may send a number for a string. One response has an object as its message. */
const asText = (value?: string) => (typeof value === 'number' ? String(value) : value);

/** An error in the app itself has no code. */
const asError = (failure: unknown): ApiError =>
  failure instanceof ExchangeFailure ? failure.error : {};

class ExchangeFailure extends Error {
  constructor(readonly error: ApiError) {
    super(error.message);
  }
}
