import type { AppContextValue } from '#/core/AppContext';
import type { Request, TextField } from '#/core/transport/request';
import { refusesList, rowsOf, type ListReply } from '#/core/transport/rows';
import type { AskOptions } from './ask';
import { Refusal, showFailure } from './failures';
import type { LatestRequest } from './LatestRequest';
import { PageLeftError } from './PageVisits';

/** A page's list, as kept in its state. */
export interface LoadedList<Row> {
  /** Undefined until the first load succeeds. */
  rows?: Row[];
  /** The last load failed; `rows` may still hold those of an earlier one. */
  hasFailed: boolean;
}

interface ListPage {
  lists: LatestRequest;
  context: Pick<AppContextValue, 'ShowToast'>;
}

/**
 * Loads a page's list, reading the fields `texts` of its rows as strings. Returns the update for
 * the page's state, or undefined if a later request has overtaken this one or the page was left.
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
    // The next visit to the page reloads the list.
    if (failure instanceof PageLeftError) return undefined;
    if (!options?.hidesConnectionError) showFailure(context, failure);
    return { hasFailed: true };
  }
}
