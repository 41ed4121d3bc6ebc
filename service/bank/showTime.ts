/** A time as the app shows it, such as "23 Dec 2026, 18:05". */
export const showTime = (moment: Date) =>
  moment.toLocaleString('en-GB', {
    day: '2-digit',
    month: 'short',
    year: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
    timeZone: 'Europe/Berlin',
  });

/** A day in the format of most responses, such as "05-Mar-2024". */
export const showDay = (moment: Date) =>
  moment
    .toLocaleDateString('en-GB', { day: '2-digit', month: 'short', year: 'numeric' })
    .replace(/ /g, '-');
