/*
 * Lays out a table from plain views, with roles that tell screen readers about its rows and cells.
 * The head and the rows go through the same `columns` with the same `flex` values, which is what
 * lines their cells up.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { fontSizes, palette } from './styles/palette';

/**
 * Widths count only relative to each other: with 2, 1 and 1, the first column gets about half of
 * the row.
 */
export interface Column<Row> {
  head: string;
  /** The column's share of the width. */
  width: number;
  cell: (row: Row) => ReactNode;
}

interface Props<Row> {
  accessibilityLabel: string;
  columns: readonly Column<Row>[];
  rows: readonly Row[];
  /**
   * Must return a different key for each row. Use the index only if rows keep their order, as
   * React matches rows by key between renders.
   */
  keyOf: (row: Row, index: number) => string | number;
}

/** For wide windows only: narrow ones need a line for each fact. */
export const Table = <Row,>({ accessibilityLabel, columns, rows, keyOf }: Props<Row>) => (
  <View role="table" aria-label={accessibilityLabel}>
    <View role="row" style={[styles.row, styles.heads]}>
      {columns.map(({ head, width }, index) => (
        <View key={index} role="columnheader" style={[styles.cell, { flex: width }]}>
          <AppText style={styles.head}>{head}</AppText>
        </View>
      ))}
    </View>
    {rows.map((row, index) => (
      <View key={keyOf(row, index)} role="row" style={styles.row}>
        {columns.map(({ width, cell }, column) => {
          // Elements, arrays and null are all of type "object" and go into the cell as they are.
          // Strings and numbers get an `AppText`, since React Native allows text only inside a
          // text component.
          const content = cell(row);
          return (
            <View key={column} role="cell" style={[styles.cell, { flex: width }]}>
              {typeof content === 'object' ? (
                content
              ) : (
                <AppText style={styles.text}>{content}</AppText>
              )}
            </View>
          );
        })}
      </View>
    ))}
  </View>
);

/**
 * `minWidth: 0` lets a cell become narrower than its content in the browser; otherwise a long word
 * could widen it and shift it away from its head. `heads` is applied after `row`, so 48 replaces
 * the minimum height of 72.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 72,
    borderBottomWidth: 1,
    borderBottomColor: palette.optionBorder,
  },
  heads: { minHeight: 48 },
  cell: { minWidth: 0, paddingHorizontal: 6, paddingVertical: 6 },
  head: { fontSize: fontSizes.information, fontWeight: 'bold' },
  text: { fontSize: fontSizes.information },
});
