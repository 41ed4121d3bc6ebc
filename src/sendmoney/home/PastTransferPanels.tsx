/*
 * Lays out the two lists of past transfers as panels that open and close. The parent owns both the
 * lists and the choice of the open one; a press on a panel goes up through onOpenList and comes
 * back as `openList`. Inside a panel, Rows picks between a retry notice, a loading text, a text
 * for an empty list and the transfers themselves.
 */
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import type { PastTransfer } from '#/sendmoney/sendMoneyRequests';
import { AppText } from '#/ui/AppText';
import { FittedPanel } from '#/ui/FittedPanel';
import { RetryNotice } from '#/ui/RetryNotice';
import { fontSizes, palette } from '#/ui/styles/palette';
import { PastTransferRow } from './PastTransferRow';
import type { PastTransferList } from './pastTransferRows';
import type { PastTransferLists } from './usePastTransfers';

interface Props {
  lists: PastTransferLists;
  /** The code of the sending currency. */
  curVal: string;
  /**
   * Undefined if both panels are closed. As this is a single value, two panels can't be open
   * together.
   */
  openList?: PastTransferList;
  onOpenList: (list?: PastTransferList) => void;
  onPressRepeat: (transfer: PastTransfer, list: PastTransferList) => void;
  /** Retries a list that failed to load. */
  onTryAgain: (list: PastTransferList) => void;
  measure?: Measure;
}

/** The customer's recent and favourite transfers, each with a button that repeats it. */
export function PastTransferPanels({ lists, openList, onOpenList, ...row }: Props) {
  // The props that both panels share. If "recent" is open and the customer opens "favourite",
  // `openList` becomes "favourite", which also collapses "recent". Collapsing the open panel
  // reports undefined.
  const panel = (list: PastTransferList) => ({
    minHeight: 50,
    expanded: openList === list,
    onExpand: (isOpen: boolean) => onOpenList(isOpen ? list : undefined),
  });
  return (
    <View style={styles.panels}>
      <FittedPanel {...panel('recent')} headerIcon="watch" title="Recent Transactions">
        <Rows {...row} list="recent" transfers={lists.recent} none="No transaction" />
      </FittedPanel>
      <FittedPanel {...panel('favourite')} headerIcon="star" title="Recent Favourite">
        <Rows
          {...row}
          list="favourite"
          transfers={lists.favourite}
          none="No transaction set as favourite"
        />
      </FittedPanel>
    </View>
  );
}

interface RowsProps extends Pick<Props, 'curVal' | 'measure' | 'onPressRepeat' | 'onTryAgain'> {
  list: PastTransferList;
  /**
   * Undefined while loading, null after a failure, and an empty array if there are no transfers.
   */
  transfers?: PastTransfer[] | null;
  /** Shown if the list is empty. */
  none: string;
}

function Rows({ list, transfers, none, onPressRepeat, onTryAgain, ...row }: RowsProps) {
  // Has to come before the check of the length, which null would pass too, leaving "Loading…" on
  // the screen with no way to retry.
  if (transfers === null) return <RetryNotice onPress={() => onTryAgain(list)} />;
  if (!transfers?.length) {
    return <AppText style={styles.none}>{transfers ? none : 'Loading…'}</AppText>;
  }
  // A transfer without a tracking number falls back to its position as key. Of three transfers,
  // the one at index 2 is the last.
  return transfers.map((transfer, index) => (
    <PastTransferRow
      {...row}
      key={transfer.TRACKNO ?? index}
      transfer={transfer}
      list={list}
      isLast={index === transfers.length - 1}
      onPressRepeat={() => onPressRepeat(transfer, list)}
    />
  ));
}

const styles = StyleSheet.create({
  panels: { gap: 24 },
  none: { padding: 18, color: palette.text, fontSize: fontSizes.information },
});
