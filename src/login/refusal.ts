import type { AppContextValue } from '#/core/AppContext';

/** The service refused a step of the login; without a message of its own the usual text shows. */
export class Refusal extends Error {}

/** Why an attempt has ended. */
export const failureText = (failure: unknown): string =>
  (failure instanceof Refusal && failure.message) ||
  'Unable to process the request, please try after some time';

/** Tells the customer why an attempt has ended. The toast of a failed request is already up. */
export const showFailure = ({ ShowToast }: Pick<AppContextValue, 'ShowToast'>, failure: unknown) =>
  ShowToast({ message: failureText(failure), align: 'center', errortype: 'error' });
