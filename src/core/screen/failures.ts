import type { AppContextValue, ToastRequest } from '#/core/AppContext';
import { RequestFailure } from './ask';
import { PageLeft } from './PageVisits';

/** What a customer reads of a failure that has no message of its own. */
export const USUAL_FAILURE = 'Unable to process the request, please try after some time';

/** What the pages about accounts, payments and receipts say instead. */
export const TECHNICAL_FAILURE = 'There are some technical issue';

/** The service refused a step; its message, if it gave one, is for the customer. */
export class Refusal extends Error {
  constructor(message?: string | null) {
    // An error would make the text "null" of it.
    super(message ?? undefined);
  }
}

/** Why an attempt has ended. */
export const failureText = (failure: unknown): string =>
  (failure instanceof Refusal && failure.message) || USUAL_FAILURE;

/** Tells of a failure; without a message the toast shows the usual text. */
export const errorToast = (message?: string): ToastRequest => ({
  message: message || undefined,
  errortype: 'error',
  align: 'center',
});

/**
 * Tells the customer why an attempt has ended, and of a lost answer in the page's own words, if it has any and
 * the usual ones are not up by then; a request's `textIfLost` always takes their place. An attempt whose page was
 * left ends without a word.
 */
export function showFailure(
  { ShowToast }: Pick<AppContextValue, 'ShowToast'>,
  failure: unknown,
  textIfLost?: string,
): void {
  if (failure instanceof PageLeft) return;
  const lost = failure instanceof RequestFailure ? textIfLost : undefined;
  ShowToast(errorToast(lost ?? failureText(failure)));
}
