import { useEffect, useEffectEvent, useState, type ReactElement, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface GrowingListProps<Row> {
  rows: readonly Row[];
  renderRow: (row: Row, index: number) => ReactNode;
  /** What tells a row from the others; its place when absent. */
  keyOf?: (row: Row, index: number) => string | number;
  /** How many rows show at first, and how many follow when the end comes near. */
  first?: number;
  step?: number;
  /**
   * The list starts again with its first rows when this changes, such as the answer that the rows came
   * from. When absent it does so when it gets other rows.
   */
  source?: unknown;
  /** Hears how many rows show, at first and each time the list has grown. */
  onShown?: (count: number) => void;
  /** What scrolls with the rows: above them, below them, and in their place when there are none. */
  header?: ReactElement;
  footer?: ReactElement;
  empty?: ReactElement;
  /** Of the box around header, rows and footer. */
  style?: StyleProp<ViewStyle>;
}

/** The rows that show, and what lets the next ones follow. */
export function useGrowingRows<Row>({
  rows,
  first = 20,
  step = 20,
  source = rows,
  onShown,
}: Omit<GrowingListProps<Row>, 'renderRow'>) {
  const [state, setState] = useState({ source, count: first });
  const isNew = !isSame(state.source, source);
  if (isNew) setState({ source, count: first });

  const shown = rows.slice(0, isNew ? first : state.count);
  const tell = useEffectEvent((count: number) => onShown?.(count));
  useEffect(() => tell(shown.length), [shown.length]);

  const showMore = (by: number) => {
    if (shown.length < rows.length) setState({ source, count: shown.length + by });
  };
  return { shown, grow: () => showMore(step), growWhole: () => showMore(rows.length) };
}

/** A screen that filters its rows makes a new list at each drawing, often of the same rows. */
function isSame(before: unknown, now: unknown) {
  if (!Array.isArray(before) || !Array.isArray(now)) return Object.is(before, now);
  return before.length === now.length && before.every((row, index) => row === now[index]);
}
