import type { ToastRequest } from '#/core/AppContext';
import { errorToast } from '#/core/screen/failures';
import { isSuccess, type ApiResponse } from '#/core/transport/request';

export const INVALID_AMOUNT = 'Please enter a valid amount';

/** The result of the service's check of an amount. */
interface LimitOutcome {
  /** Only an allowed amount is priced. */
  isAllowed: boolean;
  /** The error below the send field; an empty string if there is none. */
  error: string;
  /** Why the amount is refused; shown in a popup. */
  notice?: string;
  toast?: ToastRequest;
}

export function readLimit({ status, message }: ApiResponse): LimitOutcome {
  if (!isSuccess(status)) {
    return { isAllowed: false, error: INVALID_AMOUNT, notice: message || INVALID_AMOUNT };
  }
  if (message?.includes('Transfer amount cannot be less than')) {
    // The message names the minimum amount, so it stays below the field when the toast has gone.
    return {
      isAllowed: true,
      error: `${INVALID_AMOUNT}. ${message}`,
      toast: { ...errorToast(message), isToldByField: true },
    };
  }
  const isPlain = !message || message === 'Amount is valid';
  return { isAllowed: true, error: '', toast: isPlain ? undefined : { message, align: 'center' } };
}
