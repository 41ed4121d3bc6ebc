import { useEffect, useEffectEvent, useState, type ReactElement, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface InfiniteListProps<Row> {
  rows: readonly Row[];
  renderRow: (row: Row, index: number) => ReactNode;
  /** Identifies a row; by default, its index. */
  keyOf?: (row: Row, index: number) => string | number;
  /** How many rows show at first, and how many are added near the end. */
  first?: number;
  step?: number;
  /**
   * The list returns to its first rows when this changes, for example the response that they came
   * from. By default, it does so when it gets different rows.
   */
  source?: unknown;
  /** Called with the number of rows shown, at first and whenever it changes. */
  onShown?: (count: number) => void;
  /** These scroll with the rows: above them, below them, and in their place if there are none. */
  header?: ReactElement;
  footer?: ReactElement;
  empty?: ReactElement;
  /** For the box around header, rows and footer. */
  style?: StyleProp<ViewStyle>;
}

/** The rows to show, and functions that add the next ones or all. */
export function useInfiniteRows<Row>({
  rows,
  first = 20,
  step = 20,
  source = rows,
  onShown,
}: Omit<InfiniteListProps<Row>, 'renderRow'>) {
  const [state, setState] = useState({ source, count: first });
  const isNew = !isSame(state.source, source);
  if (isNew) setState({ source, count: first });

  const shown = rows.slice(0, isNew ? first : state.count);
  const tell = useEffectEvent((count: number) => onShown?.(count));
  useEffect(() => tell(shown.length), [shown.length]);

  const showMore = (by: number) => {
    if (shown.length < rows.length) setState({ source, count: shown.length + by });
  };
  return { shown, grow: () => showMore(step), showAll: () => showMore(rows.length) };
}

/** A screen that filters its rows creates a new array on each render, often with the same rows. */
function isSame(before: unknown, now: unknown) {
  if (!Array.isArray(before) || !Array.isArray(now)) return Object.is(before, now);
  return before.length === now.length && before.every((row, index) => row === now[index]);
}
