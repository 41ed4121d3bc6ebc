import { type ApiResponse, isSuccess, type TextField } from './request';

export interface ListReply<Row> extends ApiResponse {
  result?: Row[] | null;
}

/**
 * The rows of a list in an answer, as `rowsOf(result, ['NAME', 'BANK'])`. Rows that are none are left
 * out. The fields named are the texts that the app reads: the service can send a number or null there.
 */
export function rowsOf<Row extends object>(
  list: readonly Row[] | null | undefined,
  texts: readonly TextField<Row>[],
): Row[] {
  return itemsOf(list)
    .filter((row) => row !== null && typeof row === 'object')
    .map((row) => withTexts(row, texts));
}

/** A row, or an answer, whose fields of these names are texts or absent. */
export const withTexts = <Row extends object>(row: Row, names: readonly PropertyKey[]): Row => ({
  ...row,
  ...Object.fromEntries(
    Object.entries(row)
      .filter(([name]) => names.includes(name))
      .map(([name, value]) => [name, textOf(value)]),
  ),
});

/** As `rowsOf`, for a list of plain texts. */
export const textsOf = (list: readonly string[] | null | undefined): string[] =>
  itemsOf(list)
    .map(textOf)
    .filter((text) => text !== undefined);

/** Whether an answer brings a refusal in place of a list. Some lists come without a status. */
export const refusesList = ({ status, result }: ListReply<unknown>): boolean =>
  status != null && !isSuccess(status) && itemsOf(result).length === 0;

const itemsOf = <Item>(list: readonly Item[] | null | undefined): readonly Item[] =>
  Array.isArray(list) ? list : [];

const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
