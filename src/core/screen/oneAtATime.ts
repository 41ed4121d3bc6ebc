import { PageLeftError } from './PageVisits';

/** Runs one action at a time and ignores presses meanwhile. Ends quietly if the page was left. */
export function oneAtATime() {
  let isBusy = false;
  return async (action: () => Promise<unknown>) => {
    if (isBusy) return;
    isBusy = true;
    try {
      await action();
    } catch (failure) {
      if (!(failure instanceof PageLeftError)) throw failure;
    } finally {
      isBusy = false;
    }
  };
}
