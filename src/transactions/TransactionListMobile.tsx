import type { ReactElement } from 'react';
import { GrowingList } from '#/ui/GrowingList';
import type { TransactionRecord } from './historyRequests';
import { TransactionListItem, type TransactionActions } from './TransactionListItem';

interface Props extends TransactionActions {
  transactions: TransactionRecord[];
  /** What the customer has asked for. The list starts again when it changes, not when a transfer does. */
  source: string;
  /** Stands in the place of the list when there is nothing to list. */
  empty?: ReactElement;
}

/** So many transfers show at first, and so many follow when the end comes near. */
const STEP = 4;

/** The customer's transfers, on the phone and in the browser. */
export const TransactionListMobile = ({ transactions, source, empty, ...actions }: Props) => (
  <GrowingList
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
