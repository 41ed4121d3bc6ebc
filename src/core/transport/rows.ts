import { type ApiResponse, isSuccess, type TextField } from './request';

export interface ListReply<Row> extends ApiResponse {
  result?: Row[] | null;
}

/**
 * Returns the rows of a list, as in `rowsOf(result, ['NAME', 'BANK'])`, without entries that are
 * not objects. `texts` names string fields, for which the service can also send a number or null.
 */
export function rowsOf<Row extends object>(
  list: readonly Row[] | null | undefined,
  texts: readonly TextField<Row>[],
): Row[] {
  return itemsOf(list)
    .filter((row) => row !== null && typeof row === 'object')
    .map((row) => withTexts(row, texts));
}

/** Converts text and numbers in the named fields to strings, and anything else to undefined. */
export const withTexts = <Row extends object>(row: Row, names: readonly PropertyKey[]): Row => ({
  ...row,
  ...Object.fromEntries(
    Object.entries(row)
      .filter(([name]) => names.includes(name))
      .map(([name, value]) => [name, textOf(value)]),
  ),
});

/** Like `rowsOf`, for a list of strings. */
export const textsOf = (list: readonly string[] | null | undefined): string[] =>
  itemsOf(list)
    .map(textOf)
    .filter((text) => text !== undefined);

/** Whether a response is a refusal rather than a list. Some lists come without a status. */
export const refusesList = ({ status, result }: ListReply<unknown>): boolean =>
  status != null && !isSuccess(status) && itemsOf(result).length === 0;

const itemsOf = <Item>(list: readonly Item[] | null | undefined): readonly Item[] =>
  Array.isArray(list) ? list : [];

const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
