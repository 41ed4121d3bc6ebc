/** The first and the last day of a statement, as YYYY-MM-DD; undefined until chosen. */
export interface StatementDates {
  from?: string;
  to?: string;
}

/** Returns an error if the days are in the wrong order. */
export const orderError = ({ from, to }: StatementDates) =>
  from && to && from > to ? 'To date should be greater' : undefined;

/** Returns why the statement can't be ordered, or undefined if it can. */
export function statementError(dates: StatementDates): string | undefined {
  const { from, to } = dates;
  if (!from && !to) return 'Please select from date and to date';
  if (!from) return 'Please select from date';
  if (!to) return 'Please select to date';
  return orderError(dates);
}
