/** The first and the last day of a statement, as YYYY-MM-DD, as far as they are chosen. */
export interface StatementDates {
  from?: string;
  to?: string;
}

/** What is wrong with two days that the customer has chosen. */
export const orderError = ({ from, to }: StatementDates) =>
  from && to && from > to ? 'To date should be greater' : undefined;

/** Why the statement cannot be ordered. */
export function statementError(dates: StatementDates): string | undefined {
  const { from, to } = dates;
  if (!from && !to) return 'Please select from date and to date';
  if (!from) return 'Please select from date';
  if (!to) return 'Please select to date';
  return orderError(dates);
}
