/*
 * Draws one row of the history and turns presses into calls of the handlers it is given. It keeps
 * no state: the star, the summary and the choice of menu actions follow from the record, so a
 * change shows once the parent passes an updated one. The handlers come from the history screen
 * through the list, and each receives the record of its row.
 */
import { StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { Icon } from '#/ui/Icon';
import { RowMenu, type RowAction } from '#/ui/RowMenu';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { TransactionRecord } from './historyRequests';
import { mayCancel, summaryOf } from './transactionRows';

type Action = (transaction: TransactionRecord) => void;

/**
 * The list passes these on untouched, so an action added here must be supplied by the screen that
 * renders the list.
 */
export interface TransactionActions {
  onPressCancel: Action;
  doRepeatTransaction: Action;
  onClickReceipt: Action;
  addRemoveFavourite: Action;
}

interface Props extends TransactionActions {
  item: TransactionRecord;
  isFirst: boolean;
  isLast: boolean;
}

/** A transfer with its favourite button and its menu. */
export function TransactionListItem({ item, isFirst, isLast, ...on }: Props) {
  const { TRACKNO, NAME, FAVOURITETXN } = item;
  // Only Y counts; N and a missing value both show the empty star.
  const isFavourite = FAVOURITETXN === 'Y';
  // Built for every row but put into the menu only if mayCancel accepts the transfer.
  const cancel: RowAction = {
    label: 'Cancel Transaction',
    glyph: 'cancel-border',
    // Hands over the record itself, not a copy, because the screen later finds the row to update
    // by identity.
    onPress: () => on.onPressCancel(item),
  };
  return (
    <View style={[styles.row, isFirst && styles.first, isLast && styles.last]}>
      <AnalyticsTouchable
        accessibilityRole="button"
        accessibilityLabel={`Favourite ${TRACKNO ?? ''}`}
        aria-pressed={isFavourite}
        style={styles.star}
        onPress={() => on.addRemoveFavourite(item)}
      >
        <Icon
          name={isFavourite ? 'star_filled' : 'star'}
          size={20}
          color={isFavourite ? palette.orange : palette.secondaryText}
        />
      </AnalyticsTouchable>
      <View style={styles.facts}>
        <AppText style={styles.number}>{TRACKNO}</AppText>
        <AppText style={styles.fact}>{summaryOf(item)}</AppText>
        <AppText style={styles.fact}>{NAME}</AppText>
      </View>
      <RowMenu
        accessibilityLabel={`Actions for ${TRACKNO ?? 'this transaction'}`}
        actions={[
          ...(mayCancel(item) ? [cancel] : []),
          {
            label: 'Repeat Transaction',
            glyph: 'repeat',
            // The menu closes only if the customer may repeat the transfer; if not, a toast says
            // why.
            keepsOpen: true,
            onPress: () => on.doRepeatTransaction(item),
          },
          {
            label: messages.Thankyoupage.viewReciept,
            glyph: 'file',
            // Has no keepsOpen, unlike repeating, because this action doesn't depend on the menu
            // staying open.
            onPress: () => on.onClickReceipt(item),
          },
        ]}
      />
    </View>
  );
}

const rule = '#e9e9e9';

/**
 * Each row draws the line below it, and the first also the one above. A single row is both first
 * and last, so it has a line above and none below. The star's area of 44 by 44 makes its icon of
 * 20 easier to press.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    borderBottomWidth: 2,
    borderColor: rule,
  },
  first: { borderTopWidth: 2 },
  // Leaves room for the menu of this row.
  last: { borderBottomWidth: 0, marginBottom: 100 },
  star: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  facts: { flex: 1, gap: 4 },
  number: { fontSize: fontSizes.body, color: palette.orange },
  fact: { fontSize: fontSizes.note, color: palette.noteText },
});
