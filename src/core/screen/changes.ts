import { followOtherTabs, tellOtherTabs } from '#/core/platform/otherTabs';
import type { ApiResponse, MakeAPICall, Request } from '#/core/transport/request';
import { ask, type AskOptions } from './ask';

const lists = new Set<() => void>();

const tellLists = () => lists.forEach((onChange) => onChange());
followOtherTabs(tellLists);

/** Hears when something is changed by a page that was left meanwhile, or in another tab. The result stops it. */
export function followLateChanges(onChange: () => void) {
  lists.add(onChange);
  return () => void lists.delete(onChange);
}

/** Has the lists load again that show by now, here and in other tabs: of a change that they may lack. */
export function tellLateChange() {
  tellLists();
  tellOtherTabs();
}

/**
 * How a list is loaded again that shows a change already: beside its work the customer goes on, and a list that
 * gets lost does not pass for a change that has failed.
 */
export const afterChange: AskOptions = { isSilent: true, isUntold: true };

/**
 * Loads a list after a change. The list alone tells what became of one whose answer was lost: the change goes on
 * until it is there, so that nothing else can be pressed.
 */
export async function loadAfter(
  reply: ApiResponse | undefined,
  load: (options?: AskOptions) => Promise<void>,
): Promise<void> {
  if (reply) void load(afterChange);
  else await load();
}

/**
 * Sends what changes the customer's records. It goes on when the page is left, and then the list that the
 * customer has gone on to loads again (`onLateChange` of `followVisits`), as those of other tabs do. Fails as
 * `ask` does.
 */
export async function sendChange<Answer extends ApiResponse>(
  makeAPICall: MakeAPICall,
  request: Request<Answer>,
): Promise<Answer> {
  try {
    return await ask(makeAPICall, request, { runsToEnd: true });
  } finally {
    if (makeAPICall.visits?.isAway) tellLists();
    tellOtherTabs();
  }
}
