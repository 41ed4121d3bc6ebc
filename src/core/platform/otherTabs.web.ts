/** Older Safaris have none; there a tab hears of changes when its list loads the next time. */
const changes = 'BroadcastChannel' in window ? new BroadcastChannel('changes') : undefined;

/** Tells the browser's other tabs that the customer's records have changed. */
export const tellOtherTabs = () => changes?.postMessage('');

/** Hears it from them. */
export function followOtherTabs(onChange: () => void) {
  if (changes) changes.onmessage = onChange;
}
