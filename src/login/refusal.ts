import type { AppContextValue } from '#/core/AppContext';

/** The service refused a step of the login; without a message of its own the usual text shows. */
export class Refusal extends Error {}

/** Tells the customer why an attempt has ended. The toast of a failed request is already up. */
export function showFailure({ ShowToast }: Pick<AppContextValue, 'ShowToast'>, failure: unknown) {
  const message = failure instanceof Refusal && failure.message ? failure.message : undefined;
  ShowToast({ message, align: 'center', errortype: 'error' });
}
