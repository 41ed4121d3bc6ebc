import { PageLeft } from './PageVisits';

/** Does one thing at a time, however often its button is pressed. One whose page was left ends quietly. */
export function oneAtATime() {
  let isBusy = false;
  return async (action: () => Promise<unknown>) => {
    if (isBusy) return;
    isBusy = true;
    try {
      await action();
    } catch (failure) {
      if (!(failure instanceof PageLeft)) throw failure;
    } finally {
      isBusy = false;
    }
  };
}
