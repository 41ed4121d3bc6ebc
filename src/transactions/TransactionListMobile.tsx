import type { ReactElement } from 'react';
import { InfiniteList } from '#/ui/InfiniteList';
import type { TransactionRecord } from './historyRequests';
import { TransactionListItem, type TransactionActions } from './TransactionListItem';

interface Props extends TransactionActions {
  transactions: TransactionRecord[];
  /** The view and the search. The list restarts when they change, but not when a transfer does. */
  source: string;
  /** Shown if there are no transfers. */
  empty?: ReactElement;
}

/** How many transfers show at first, and how many are added near the end of the list. */
const STEP = 4;

/** The list of transfers in the phone app and, despite its name, in the browser. */
export const TransactionListMobile = ({ transactions, source, empty, ...actions }: Props) => (
  <InfiniteList
    rows={transactions}
    source={source}
    first={STEP}
    step={STEP}
    empty={empty}
    keyOf={({ TRACKNO }, index) => TRACKNO ?? index}
    renderRow={(transaction, index) => (
      <TransactionListItem
        {...actions}
        item={transaction}
        isFirst={index === 0}
        isLast={index === transactions.length - 1}
      />
    )}
  />
);
