import { sayLoading } from './sayLoading';

/** Milliseconds. Shorter waits aren't announced, and shorter pauses don't end one. */
const MOMENT = 1000;

let loaders = 0;
let told: ReturnType<typeof setTimeout> | undefined;
let over: ReturnType<typeof setTimeout> | undefined;

/**
 * Tells screen readers, once, that something is taking a while. Returns the function to call when
 * the loader disappears.
 */
export function announceSlowLoading(): () => void {
  loaders++;
  clearTimeout(over);
  // In the browser, screen readers report changes only in an element that they already know.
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
