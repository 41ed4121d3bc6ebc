import type { AppContextValue } from '#/core/AppContext';
import type { Request, TextField } from '#/core/transport/request';
import { refusesList, rowsOf, type ListReply } from '#/core/transport/rows';
import type { AskOptions } from './ask';
import { Refusal, showFailure } from './failures';
import type { LatestRequest } from './LatestRequest';
import { PageLeft } from './PageVisits';

/** The list of a page, as its state holds it. */
export interface LoadedList<Row> {
  /** Absent until they have come. */
  rows?: Row[];
  /** The last attempt to load them has failed. */
  hasFailed: boolean;
}

interface ListPage {
  lists: LatestRequest;
  context: Pick<AppContextValue, 'ShowToast'>;
}

/**
 * Loads a page's list, whose rows have `texts`. Gives what changes in the page's state; nothing when a later
 * question has overtaken this one, or the page was left.
 */
export async function loadList<Row extends object>(
  { lists, context }: ListPage,
  request: Request<ListReply<Row>>,
  texts: readonly TextField<Row>[],
  options?: AskOptions,
): Promise<LoadedList<Row> | undefined> {
  try {
    const reply = await lists.ask(request, options);
    if (!reply) return undefined;
    if (refusesList(reply)) throw new Refusal(reply.message);
    return { rows: rowsOf(reply.result, texts), hasFailed: false };
  } catch (failure) {
    // The next visit to the page loads the list anew.
    if (failure instanceof PageLeft) return undefined;
    if (!options?.isUntold) showFailure(context, failure);
    return { hasFailed: true };
  }
}
