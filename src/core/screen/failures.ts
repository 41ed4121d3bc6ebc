import type { AppContextValue, ToastRequest } from '#/core/AppContext';
import { PageLeft } from './PageVisits';

/** What a customer reads of a failure that has no message of its own. */
export const USUAL_FAILURE = 'Unable to process the request, please try after some time';

/** What a customer reads whose session has ended by itself. */
export const IDLE_SIGN_OUT = 'Logged out due to inactivity';

/** What the pages about accounts, payments and receipts say instead. */
export const TECHNICAL_FAILURE = 'There are some technical issue';

/** The service refused a step; its message, if it gave one, is for the customer. */
export class Refusal extends Error {
  constructor(message?: string | null) {
    // An error would make the text "null" of it.
    super(message ?? undefined);
  }
}

/** Why an attempt has ended: the service's own words, or the page's for a failure without any. */
export const failureText = (failure: unknown, usualText = USUAL_FAILURE): string =>
  (failure instanceof Refusal && failure.message) || usualText;

/** Tells of a failure; without a message the toast shows the usual text. */
export const errorToast = (message?: string): ToastRequest => ({
  message: message || undefined,
  errortype: 'error',
  align: 'center',
});

/**
 * Tells the customer why an attempt has ended. Most lost answers are told by their request already, and that
 * message stays. An attempt whose page was left ends without a word.
 */
export function showFailure(
  { ShowToast }: Pick<AppContextValue, 'ShowToast'>,
  failure: unknown,
  usualText?: string,
): void {
  if (failure instanceof PageLeft) return;
  ShowToast(errorToast(failureText(failure, usualText)));
}
