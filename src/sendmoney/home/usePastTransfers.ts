import { useCallback, useEffect, useState } from 'react';
import { readCustomer } from '#/core/customer';
import { tryAsk, type AskOptions } from '#/core/screen/ask';
import { silentReload, subscribeToInvalidation } from '#/core/screen/changes';
import type { MakeAPICall } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import {
  getFavouriteTransactionListService,
  getLastFiveTransactionList,
  type PastTransfer,
} from '#/sendmoney/sendMoneyRequests';
import { shownTransfers, type PastTransferList } from './pastTransferRows';

/** A list is undefined while loading, and null if it failed to load. */
export type PastTransferLists = { [List in PastTransferList]?: PastTransfer[] | null };

const requests = {
  recent: getLastFiveTransactionList,
  favourite: getFavouriteTransactionListService,
};

/** Returns the rows of a list, or undefined if the request failed. */
async function fetchTransfers(
  makeAPICall: MakeAPICall,
  list: PastTransferList,
  options: AskOptions = { isSilent: true },
) {
  const request = requests[list](await readCustomer());
  const reply = await tryAsk(makeAPICall, request, options);
  return reply && rowsOf(reply.result, ['NAME', 'ACTDATE', 'PAYMENTNAME', 'TRACKNO', 'STATDESC']);
}

/**
 * The customer's recent and favourite transfers. They load on each visit, and again after a change
 * in another tab, or by a page that was left before the response came.
 */
export function usePastTransfers(makeAPICall: MakeAPICall, isInFront: boolean) {
  const [lists, setLists] = useState<PastTransferLists>({});

  const load = useCallback(
    (list: PastTransferList, options?: AskOptions) =>
      fetchTransfers(makeAPICall, list, options).then((rows) =>
        setLists(({ [list]: earlier, ...others }) => ({
          ...others,
          [list]: rows ? shownTransfers(list, rows, earlier) : (earlier ?? null),
        })),
      ),
    [makeAPICall],
  );
  useEffect(() => {
    if (!isInFront) return undefined;
    const loadAll = (options?: AskOptions) => {
      void load('recent', options);
      void load('favourite', options);
    };
    loadAll();
    return subscribeToInvalidation(() => loadAll(silentReload));
  }, [isInFront, load]);

  const tryAgain = (list: PastTransferList) => {
    setLists((last) => ({ ...last, [list]: undefined }));
    void load(list);
  };
  return { lists, tryAgain };
}
