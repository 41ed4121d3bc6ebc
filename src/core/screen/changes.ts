import { subscribeToOtherTabs, notifyOtherTabs } from '#/core/platform/otherTabs';
import type { ApiResponse, MakeAPICall, Request } from '#/core/transport/request';
import { ask, type AskOptions } from './ask';

const lists = new Set<() => void>();

const notifyLists = () => lists.forEach((onChange) => onChange());
subscribeToOtherTabs(notifyLists);

/**
 * Calls `onChange` after a change in another tab, or by a page that was left before the response
 * came. Returns the function that unsubscribes.
 */
export function subscribeToInvalidation(onChange: () => void) {
  lists.add(onChange);
  return () => void lists.delete(onChange);
}

/** Reloads the lists on screen, here and in other tabs, as they may lack a change. */
export function invalidateLists() {
  notifyLists();
  notifyOtherTabs();
}

/**
 * For a reload in the background after a change: the customer can carry on meanwhile, and a failed
 * reload isn't mistaken for a failed change.
 */
export const silentReload: AskOptions = { isSilent: true, hidesConnectionError: true };

/**
 * Reloads a list after a change. If the response to the change was lost, only the list can tell
 * whether it worked, so this waits for it and keeps everything else disabled.
 */
export async function reloadAfterChange(
  reply: ApiResponse | undefined,
  load: (options?: AskOptions) => Promise<void>,
): Promise<void> {
  if (reply) void load(silentReload);
  else await load();
}

/**
 * Sends a change to the customer's records. It completes even if the page is left; the list that
 * the customer sees by then reloads (`onInvalidate` of `subscribeToVisits`), as do those in other
 * tabs. Fails like `ask`.
 */
export async function sendChange<Answer extends ApiResponse>(
  makeAPICall: MakeAPICall,
  request: Request<Answer>,
): Promise<Answer> {
  try {
    return await ask(makeAPICall, request, { outlivesPage: true });
  } finally {
    if (makeAPICall.visits?.isAway) notifyLists();
    notifyOtherTabs();
  }
}
