import type { ToastRequest } from '#/core/AppContext';

/** Tells why the service refused something; without its message the toast shows the usual text. */
export const errorToast = (message?: string): ToastRequest => ({
  message: message || undefined,
  errortype: 'error',
  align: 'center',
});
