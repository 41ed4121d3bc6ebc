import type { ToastRequest } from '#/core/AppContext';
import { callApi } from '#/core/transport/callApi';
import type { ApiError, ApiResponse, Request } from '#/core/transport/request';
import { createRequestIds, drawPassPhrase, PendingRequests } from '#/core/transport/requestIds';

/** What a request changes around it. A host that is gone ignores what no longer concerns it. */
export interface RequestHost {
  setLoading(isLoading: boolean): void;
  /** Keeps what came back of a request without callbacks. */
  keep(outcome: { data: ApiResponse } | { error: ApiError }): void;
  ShowToast(request: ToastRequest): void;
  /** Leaves for the sign-out page. */
  signOut(): void;
}

interface Callbacks<Answer> {
  onSuccess?: (answer: Answer) => void;
  onError?: (error: ApiError) => void;
  onLoading?: (isLoading: boolean) => void;
}

const refusals = [401, 403, 405, 406];

const messageOf: Record<number, string> = {
  500: 'Unable to process the request, please try after some time',
  498: 'Please check internet connection, we are unable to reach our servers',
};

/** Sends the requests of one screen. Answers find their callbacks also when the screen is gone. */
export class RequestRunner {
  private counter = 0;
  private readonly pending = new PendingRequests();

  constructor(private readonly host: RequestHost) {}

  async run<Answer extends ApiResponse>(request: Request<Answer>, callbacks: Callbacks<Answer>) {
    const { onSuccess, onError, onLoading } = callbacks;
    const setLoading = onLoading ?? ((isLoading: boolean) => this.host.setLoading(isLoading));
    const passPhrase = drawPassPhrase();
    const ids = createRequestIds(this.counter++, passPhrase);
    this.pending.add(ids);
    const sent = withRequestId(request, ids.requestId);
    setLoading(true);

    let answer: Answer;
    try {
      answer = await this.send(sent, passPhrase);
      if (onLoading) onSuccess?.(answer);
    } catch (failure) {
      // A request without an answer leaves its pass phrase behind.
      this.pending.changeTransactionId(ids.requestId);
      this.fail(asError(failure), onError, onLoading);
      return;
    }
    setLoading(false);
    if (!onSuccess) this.host.keep({ data: answer });
    // Without `onLoading` the loader is down before the screen goes on, and may go up again.
    else if (!onLoading) onSuccess(answer);
  }

  private async send<Answer extends ApiResponse>(request: Request<Answer>, passPhrase: string) {
    const outcome = await callApi(request, this.pending.changeTransactionId, passPhrase);
    if ('code' in outcome) throw new ExchangeFailure(outcome);
    if (!outcome.data) throw new Error('The answer cannot be read');
    return { ...outcome.data, tag: outcome.tag };
  }

  private fail(
    error: ApiError,
    onError?: (error: ApiError) => void,
    onLoading?: (isLoading: boolean) => void,
  ) {
    const { code } = error;
    if (code && refusals.includes(code)) {
      this.host.setLoading(false);
      this.showError(error.message || 'Logged out due to inactivity');
      this.host.signOut();
      return;
    }
    const message = code && messageOf[code];
    if (message) this.showError(message);
    if (onError) onError(error);
    if (onLoading) onLoading(false);
    else this.host.setLoading(false);
    if (!onError) this.host.keep({ error });
  }

  private showError(message: string) {
    this.host.ShowToast({ message, duration: 6000, align: 'center', errortype: 'error' });
  }
}

/** The id goes into the caller's own payload; a form travels without one. */
function withRequestId<Answer extends ApiResponse>(request: Request<Answer>, requestId: string) {
  if (!(request.payload instanceof FormData)) Object.assign(request.payload, { requestId });
  return request;
}

/** A failure of the app itself has no code, and so no toast. */
const asError = (failure: unknown): ApiError =>
  failure instanceof ExchangeFailure ? failure.error : {};

class ExchangeFailure extends Error {
  constructor(readonly error: ApiError) {
    super(error.message);
  }
}
