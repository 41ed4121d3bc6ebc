import { sayLoading } from './sayLoading';

/** Quicker answers go without a word, and a shorter pause is one between two requests of a chain. */
const MOMENT = 1000;

let loaders = 0;
let told: ReturnType<typeof setTimeout> | undefined;
let over: ReturnType<typeof setTimeout> | undefined;

/** Tells those who hear the app, once, that something takes its time. Returns what to do when a loader goes. */
export function tellLoading(): () => void {
  loaders++;
  clearTimeout(over);
  // The browser's screen readers tell only of what changes in a place that they know by then.
  if (!told) sayLoading(false);
  told ??= setTimeout(() => {
    if (loaders) sayLoading(true);
    else told = undefined;
  }, MOMENT);
  return () => {
    loaders--;
    if (loaders) return;
    over = setTimeout(() => {
      clearTimeout(told);
      told = undefined;
      sayLoading(false);
    }, MOMENT);
  };
}
