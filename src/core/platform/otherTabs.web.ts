/** Older versions of Safari lack it; there, a tab sees changes when it next loads its list. */
const changes = 'BroadcastChannel' in window ? new BroadcastChannel('changes') : undefined;

/** Tells other browser tabs that the customer's records have changed. */
export const tellOtherTabs = () => changes?.postMessage('');

/** Calls back when another tab calls `tellOtherTabs`. */
export function followOtherTabs(onChange: () => void) {
  if (changes) changes.onmessage = onChange;
}
