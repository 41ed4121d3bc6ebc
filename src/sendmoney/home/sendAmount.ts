import type { ToastRequest } from '#/core/AppContext';
import { errorToast } from '#/core/screen/failures';
import { isSuccess, type ApiResponse } from '#/core/transport/request';

export const INVALID_AMOUNT = 'Please enter a valid amount';

/** What the service says of an amount. */
interface LimitOutcome {
  /** The amount is priced only when it is allowed. */
  isAllowed: boolean;
  /** The error under the send field; empty when there is none. */
  error: string;
  /** Why the amount is refused, for the notice. */
  notice?: string;
  toast?: ToastRequest;
}

export function readLimit({ status, message }: ApiResponse): LimitOutcome {
  if (!isSuccess(status)) {
    return { isAllowed: false, error: INVALID_AMOUNT, notice: message || INVALID_AMOUNT };
  }
  if (message?.includes('Transfer amount cannot be less than')) {
    // It names the least amount, which stays in sight when the toast has gone.
    return {
      isAllowed: true,
      error: `${INVALID_AMOUNT}. ${message}`,
      toast: { ...errorToast(message), isToldByField: true },
    };
  }
  const isPlain = !message || message === 'Amount is valid';
  return { isAllowed: true, error: '', toast: isPlain ? undefined : { message, align: 'center' } };
}
