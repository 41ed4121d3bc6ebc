/*
 * Turns account rows into a scrolling list, each with a name, the bank and masked number, a status
 * and a menu. It keeps no state: taps go to the parent's callbacks together with the row. The
 * functions of accountStatus.ts decide which action an account needs, and that action can be
 * offered both on the status text and as the first menu entry.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { messages } from '#/core/tables/messages';
import { PersonRow } from '#/recipients/list/PersonRow';
import { AppText } from '#/ui/AppText';
import { InfiniteList } from '#/ui/InfiniteList';
import { isolate } from '#/ui/isolate';
import type { RowAction } from '#/ui/RowMenu';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { SenderAccountRow } from './accountListRequests';
import {
  actionInMenu,
  actionOfStatus,
  getStatus,
  onCheckStatus,
  type StatusAction,
} from './accountStatus';

interface Props {
  rows: readonly SenderAccountRow[];
  /** Shown if there are no rows. */
  empty: ReactElement;
  /**
   * The status is the text belonging to the action; the menu passes `STATUSDESC`, the status line
   * what `getStatus` returned.
   */
  onStatus: (action: StatusAction, account: SenderAccountRow, status?: string) => void;
  onDetails: (account: SenderAccountRow) => void;
  onDelete: (account: SenderAccountRow) => void;
}

/** Renders some of the customer's own accounts, with the actions for each. */
export const AccountRows = ({ rows, empty, ...actions }: Props) => (
  <InfiniteList
    rows={rows}
    empty={empty}
    keyOf={({ ACHACNID }, index) => ACHACNID ?? index}
    renderRow={(account) => (
      <PersonRow
        name={capitalised(account.NICKNAME)}
        facts={[[isolate(account.BANKNAME ?? ''), account.MASKEDACCNO].filter(Boolean).join(' ')]}
        actions={menuOf(account, actions)}
      >
        <Status account={account} onStatus={actions.onStatus} />
      </PersonRow>
    )}
  />
);

/**
 * Returns undefined and empty text unchanged; 'salary' becomes 'Salary'.
 */
export const capitalised = (text?: string) => text && text.charAt(0).toUpperCase() + text.slice(1);

function Status({ account, onStatus }: Pick<Props, 'onStatus'> & { account: SenderAccountRow }) {
  const status = getStatus(account);
  // Without an action, the status is plain text: it gets neither a button role nor a press
  // handler.
  const action = actionOfStatus(account);
  if (!status) return null;
  return (
    <AppText
      accessibilityRole={action && 'button'}
      style={[styles.status, onCheckStatus(status) && styles.highlighted]}
      onPress={action && (() => onStatus(action, account, status))}
    >
      {status}
    </AppText>
  );
}

function menuOf(
  account: SenderAccountRow,
  { onStatus, onDetails, onDelete }: Omit<Props, 'rows' | 'empty'>,
): RowAction[] {
  const due = actionInMenu(account);
  const { VIEW_DETAILS, DELETE } = messages.BUTTON_TITLE;
  const rest: RowAction[] = [
    { label: VIEW_DETAILS, glyph: 'file', onPress: () => onDetails(account) },
    { label: DELETE, glyph: 'delete', onPress: () => onDelete(account) },
  ];
  // Details and deletion are offered for each account; a due action goes in front of them.
  if (!due) return rest;
  const onPress = () => onStatus(due.action, account, account.STATUSDESC);
  return [{ label: due.label, glyph: 'file', onPress }, ...rest];
}

const styles = StyleSheet.create({
  status: { alignSelf: 'flex-start', paddingVertical: 4, fontSize: fontSizes.information },
  highlighted: { color: palette.orange, fontWeight: 'bold' },
});
