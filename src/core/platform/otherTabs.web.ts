/** Older versions of Safari lack it; there, a tab sees changes when it next loads its list. */
const changes = 'BroadcastChannel' in window ? new BroadcastChannel('changes') : undefined;

/** Tells other browser tabs that the customer's records have changed. */
export const notifyOtherTabs = () => changes?.postMessage('');

/** Calls back when another tab calls `notifyOtherTabs`. */
export function subscribeToOtherTabs(onChange: () => void) {
  if (changes) changes.onmessage = onChange;
}
