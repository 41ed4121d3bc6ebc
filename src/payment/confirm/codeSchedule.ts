import type { TransferDetailsParams } from '#/sendmoney/sendMoneyContext';
import { getParsedDate } from '#/ui/dateFormat';

/** The schedule of a transfer, as the scheduling page passes it on. */
export type ChosenSchedule = Pick<
  TransferDetailsParams,
  'transType' | 'selectedSendLaterTab' | 'selectedFrequency' | 'startDate' | 'endDate' | 'noOfTrans'
>;

type Days = [start?: string, end?: string];

const DAY = 24 * 60 * 60 * 1000;

/** In UTC, which has no daylight saving time. */
const daysBetween = ([start, end]: Days) =>
  start && end ? (Date.parse(end) - Date.parse(start)) / DAY : 0;

/** A month that starts on the 31st ends on the last day of a shorter month. */
function monthsBetween([start, end]: Days) {
  if (!start || !end) return 0;
  const [from, to] = [new Date(start), new Date(end)];
  const year = to.getUTCFullYear();
  const months = (year - from.getUTCFullYear()) * 12 + to.getUTCMonth() - from.getUTCMonth();
  const lastDay = new Date(Date.UTC(year, to.getUTCMonth() + 1, 0)).getUTCDate();
  return to.getUTCDate() < Math.min(from.getUTCDate(), lastDay) ? months - 1 : months;
}

interface Frequency {
  word: string;
  code: string;
  /** Returns how many times the interval between two transfers fits between two days. */
  fits: (days: Days) => number;
}

const daily: Frequency = { word: 'daily', code: '1', fits: daysBetween };

const frequencies: Record<string, Frequency | undefined> = {
  'Weekly (every 7 days)': {
    word: 'weekly',
    code: '2',
    fits: (days) => Math.trunc(daysBetween(days) / 7),
  },
  'Fortnightly (every 15 days)': {
    word: 'fifteenth',
    code: '3',
    fits: (days) => Math.round(daysBetween(days) / 15),
  },
  'Monthly ( same day of every Month)': { word: 'monthly', code: '4', fits: monthsBetween },
};

/** Converts a schedule to the service's terms. Without a `transType`, the transfer is sent once. */
export function readSchedule(chosen: ChosenSchedule) {
  const { transType, selectedSendLaterTab, startDate, endDate, noOfTrans } = chosen;
  const isRecurring = transType === 'selectedRecurringTab';
  const isLater = !isRecurring && selectedSendLaterTab === true;
  const frequency = chosen.selectedFrequency ? chosen.selectedFrequency.value : undefined;
  const { word, code, fits } = (isRecurring && frequencies[frequency ?? '']) || daily;
  const days: Days = [startDate, endDate];
  const count = noOfTrans || String(daysBetween(days) || 1);
  return {
    isRecurring,
    isLater,
    hasFrequency: Boolean(frequency),
    word: isRecurring ? word : '',
    code,
    start: getParsedDate(startDate),
    end: isRecurring && noOfTrans === undefined ? getParsedDate(endDate) : '',
    /** The number of transfers, as the check and the confirmation expect it. */
    checkedCount: count,
    confirmedCount: isLater ? 1 : noOfTrans === undefined ? fits(days) + 1 : count,
  };
}
