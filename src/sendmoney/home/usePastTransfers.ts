import { useCallback, useEffect, useState } from 'react';
import { readCustomer } from '#/core/customer';
import { askOrNothing } from '#/core/screen/ask';
import type { MakeAPICall } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import {
  getFavouriteTransactionListService,
  getLastFiveTransactionList,
  type PastTransfer,
} from '#/sendmoney/sendMoneyRequests';
import { shownTransfers, type PastTransferList } from './pastTransferRows';

/** A list that is absent is on its way; one that is null got lost. */
export type PastTransferLists = { [List in PastTransferList]?: PastTransfer[] | null };

const requests = {
  recent: getLastFiveTransactionList,
  favourite: getFavouriteTransactionListService,
};

/** The rows of a list, or nothing when they did not come. */
async function askTransfers(makeAPICall: MakeAPICall, list: PastTransferList) {
  const request = requests[list](await readCustomer());
  const reply = await askOrNothing(makeAPICall, request, { isSilent: true });
  return reply && rowsOf(reply.result, ['NAME', 'ACTDATE', 'PAYMENTNAME', 'TRACKNO', 'STATDESC']);
}

/** The customer's last and favourite transfers. Each visit asks for them anew. */
export function usePastTransfers(makeAPICall: MakeAPICall, isInFront: boolean) {
  const [lists, setLists] = useState<PastTransferLists>({});

  const load = useCallback(
    (list: PastTransferList) =>
      askTransfers(makeAPICall, list).then((rows) =>
        setLists(({ [list]: earlier, ...others }) => ({
          ...others,
          [list]: rows ? shownTransfers(rows, earlier) : (earlier ?? null),
        })),
      ),
    [makeAPICall],
  );
  useEffect(() => {
    if (!isInFront) return;
    void load('recent');
    void load('favourite');
  }, [isInFront, load]);

  const tryAgain = (list: PastTransferList) => {
    setLists((last) => ({ ...last, [list]: undefined }));
    void load(list);
  };
  return { lists, tryAgain };
}
