const changes = new BroadcastChannel('changes');

/** Tells the browser's other tabs that the customer's records have changed. */
export const tellOtherTabs = () => changes.postMessage('');

/** Hears it from them. */
export function followOtherTabs(onChange: () => void) {
  changes.onmessage = onChange;
}
