import { daysAfter, today as currentDay } from '#/ui/dateFormat';
import type { ListEntry, TransferSchedule } from '#/sendmoney/sendMoneyContext';

/** When a transfer is sent. Values that aren't chosen are empty strings, also for the next step. */
export type Schedule = Required<TransferSchedule>;

const entryOf = (label: string): ListEntry => ({ key: label, value: label });

export const frequencies = [
  'Daily',
  'Weekly (every 7 days)',
  'Fortnightly (every 15 days)',
  'Monthly ( same day of every Month)',
].map(entryOf);

const DATE_RANGE = 'Date Range';
const NUMBER_OF_TRANSACTIONS = 'Number of Transactions';

/** The ways to define when recurring transfers end. */
export const methods = [DATE_RANGE, NUMBER_OF_TRANSACTIONS].map(entryOf);

const usesMethod = (method: string) => (schedule: Schedule) =>
  schedule.selectedRecurringTab &&
  schedule.selectedMethod !== '' &&
  schedule.selectedMethod.value === method;

export const endsOnDate = usesMethod(DATE_RANGE);
export const endsAfterCount = usesMethod(NUMBER_OF_TRANSACTIONS);

/** The values that are reset when the customer switches to another kind of schedule. */
export const emptySchedule = {
  selectedFrequency: '',
  selectedMethod: '',
  startDate: '',
  endDate: '',
  noOfTrans: '',
} as const;

/** A single transfer, sent immediately. */
export const sendNow: Schedule = {
  ...emptySchedule,
  selectedRecurringTab: false,
  selectedSendLaterTab: false,
};

/** Returns the schedule that the customer chose on an earlier visit. */
export function restoreSchedule(earlier: TransferSchedule): Schedule {
  const { selectedFrequency, selectedMethod, startDate = '', endDate = '' } = earlier;
  const { selectedSendLaterTab = false, noOfTrans = '' } = earlier;
  if (earlier.selectedRecurringTab && selectedFrequency && selectedMethod) {
    const recurring = { selectedFrequency, selectedMethod, startDate, endDate, noOfTrans };
    return { selectedRecurringTab: true, selectedSendLaterTab, ...recurring };
  }
  return selectedSendLaterTab ? { ...sendNow, selectedSendLaterTab, startDate } : sendNow;
}

/** Returns the earliest end date for recurring transfers. */
export const firstEndDate = ({ startDate }: Schedule, today = currentDay()) =>
  daysAfter(startDate || today, 1);

const DAYS_AHEAD = 5;
const noDate = 'Please select the date';
const tooSoon =
  'To set a scheduled transfer, please ensure that your start date is at least 5 calendar days after today`s date';
const tooFew =
  'Recurring transaction should occur at least twice, please enter 2 or more. If you wish to initiate one future dated transaction then select "One time" and "Send later" options';

export function startDateError(startDate: string, today = currentDay()): string | undefined {
  if (!startDate) return noDate;
  return startDate < daysAfter(today, DAYS_AHEAD) ? tooSoon : undefined;
}

export interface ScheduleErrors {
  frequency?: string;
  method?: string;
  startDate?: string;
  endDate?: string;
  noOfTrans?: string;
}

export const noScheduleErrors: ScheduleErrors = {
  frequency: undefined,
  method: undefined,
  startDate: undefined,
  endDate: undefined,
  noOfTrans: undefined,
};

function rangeErrors({ startDate, endDate }: Schedule, today: string): ScheduleErrors {
  if (startDate && endDate && endDate <= startDate)
    return { endDate: 'End date should be greater' };
  return {
    startDate: startDateError(startDate, today),
    endDate: endDate ? undefined : noDate,
  };
}

function countErrors({ startDate, noOfTrans }: Schedule, today: string): ScheduleErrors {
  if (Number(noOfTrans) >= 2) return { startDate: startDateError(startDate, today) };
  if (!startDate) return { startDate: noDate, noOfTrans: tooFew };
  return { noOfTrans: noOfTrans === '0' ? `${tooFew}.` : tooFew };
}

function recurringErrors(schedule: Schedule, today: string): ScheduleErrors {
  const frequency = schedule.selectedFrequency ? undefined : 'Please select the frequency';
  if (endsOnDate(schedule)) return { frequency, ...rangeErrors(schedule, today) };
  if (endsAfterCount(schedule)) return { frequency, ...countErrors(schedule, today) };
  const startDate = startDateError(schedule.startDate, today);
  return { frequency, method: 'Please select the method', startDate };
}

export function scheduleErrors(schedule: Schedule, today = currentDay()): ScheduleErrors {
  const { selectedSendLaterTab, selectedRecurringTab, startDate } = schedule;
  const startError = selectedSendLaterTab ? startDateError(startDate, today) : undefined;
  if (startError) return { startDate: startError };
  return { ...noScheduleErrors, ...(selectedRecurringTab && recurringErrors(schedule, today)) };
}
