import { useRef, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { InfiniteList } from './InfiniteList';
import type { InfiniteListProps } from './infiniteRows';
import { Pager } from './Pager';
import { Table, type Column } from './Table';

interface Props<Row> extends Omit<InfiniteListProps<Row>, 'first' | 'step'> {
  accessibilityLabel: string;
  keyOf: (row: Row, index: number) => string | number;
  /** Shown if there is room for a table. */
  columns: readonly Column<Row>[];
}

const PAGE_SIZE = 10;
/** The minimum window width for a readable table, in points. */
const TABLE_WIDTH = 1280;

/**
 * The customer's records of one kind. On phones, more rows appear as the list is scrolled. In the
 * browser there are pages of ten, shown as a table if there is room.
 */
export function RecordList<Row>({ accessibilityLabel, columns, ...list }: Props<Row>) {
  const { rows, renderRow, keyOf, header, footer, empty, source } = list;
  const { width } = useWindowDimensions();
  const [wanted, setWanted] = useState({ source, page: 0 });
  if (wanted.source !== source) setWanted({ source, page: 0 });
  const box = useRef<View>(null);
  const style = [list.style, styles.list];
  if (Platform.OS !== 'web') return <InfiniteList {...list} first={8} step={4} style={style} />;

  // The only row of the last page may have disappeared.
  const page = Math.max(Math.min(wanted.page, Math.ceil(rows.length / PAGE_SIZE) - 1), 0);
  const shown = rows.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE);
  const hasTable = width >= TABLE_WIDTH;
  const turnTo = (next: number) => {
    setWanted({ source, page: next });
    // The pager is below the rows, but reading starts at the first one.
    const start: unknown = box.current;
    if (start instanceof HTMLElement && start.getBoundingClientRect().top < 0) {
      start.scrollIntoView();
    }
  };
  return (
    <View ref={box} style={style}>
      {header}
      {rows.length === 0 && empty}
      {rows.length > 0 && hasTable && (
        <Table
          accessibilityLabel={accessibilityLabel}
          columns={columns}
          rows={shown}
          keyOf={keyOf}
        />
      )}
      {rows.length > 0 && !hasTable && (
        <View role="list" aria-label={accessibilityLabel}>
          {shown.map((row, index) => (
            <View key={keyOf(row, index)} role="listitem">
              {renderRow(row, index)}
            </View>
          ))}
        </View>
      )}
      {rows.length > PAGE_SIZE && (
        <Pager page={page} pageSize={PAGE_SIZE} total={rows.length} onChange={turnTo} />
      )}
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 16 } });
