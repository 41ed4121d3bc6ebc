import type { AppContextValue, ToastRequest } from '#/core/AppContext';
import { PageLeftError } from './PageVisits';

/** Shown for a failure without a message of its own. */
export const USUAL_FAILURE = 'Unable to process the request, please try after some time';

export const IDLE_SIGN_OUT = 'Logged out due to inactivity';

/** Used in place of `USUAL_FAILURE` by the pages about accounts, payments and receipts. */
export const TECHNICAL_FAILURE = 'There are some technical issue';

/** The service refused a step. Its message, if any, is written for the customer. */
export class Refusal extends Error {
  constructor(message?: string | null) {
    // `Error` would turn null into the message "null".
    super(message ?? undefined);
  }
}

/** The service's message for a refusal, otherwise `usualText`. */
export const failureText = (failure: unknown, usualText = USUAL_FAILURE): string =>
  (failure instanceof Refusal && failure.message) || usualText;

/** Without a message, the toast shows `USUAL_FAILURE`. */
export const errorToast = (message?: string): ToastRequest => ({
  message: message || undefined,
  errortype: 'error',
  align: 'center',
});

/**
 * Shows why an attempt failed, or nothing if its page was left. Most lost responses have already
 * caused a toast, which stays: a second error doesn't replace it.
 */
export function showFailure(
  { ShowToast }: Pick<AppContextValue, 'ShowToast'>,
  failure: unknown,
  usualText?: string,
): void {
  if (failure instanceof PageLeftError) return;
  ShowToast(errorToast(failureText(failure, usualText)));
}
