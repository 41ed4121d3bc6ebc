import { daysAfter } from '#/ui/dateFormat';
import {
  firstEndDate,
  frequencies,
  methods,
  scheduleErrors,
  sendNow,
  startDateError,
  type Schedule,
  type ScheduleErrors,
} from './schedule';

// Daylight saving time starts between this day and the earliest possible start date.
const today = '2024-03-28';
const inDays = (days: number) => daysAfter(today, days);

const noDate = 'Please select the date';
const tooSoon = expect.stringMatching(/^To set a scheduled transfer.*5 calendar days/);
const tooFew = expect.stringMatching(/^Recurring transaction should occur.*options$/);

test.each([
  [inDays(4), tooSoon],
  [inDays(5), undefined],
  ['2024-04-02', undefined],
  ['', noDate],
] as const)('checks the start date "%s"', (startDate, error) => {
  expect(startDateError(startDate, today)).toEqual(error);
});

const [monthly = ''] = frequencies.slice(-1);
const [range = '', count = ''] = methods;

const recurring = (more: Partial<Schedule>): Schedule => ({
  ...sendNow,
  selectedRecurringTab: true,
  selectedFrequency: monthly,
  ...more,
});
const until = (startDate: string, endDate: string) =>
  recurring({ selectedMethod: range, startDate, endDate });
const times = (noOfTrans: string, startDate: string = inDays(5)) =>
  recurring({ selectedMethod: count, startDate, noOfTrans });

const cases: [string, Schedule, ScheduleErrors][] = [
  ['at once', sendNow, {}],
  ['later, no date', { ...sendNow, selectedSendLaterTab: true }, { startDate: noDate }],
  ['later', { ...sendNow, selectedSendLaterTab: true, startDate: inDays(5) }, {}],

  [
    'no method',
    recurring({ startDate: inDays(1) }),
    { method: expect.any(String), startDate: tooSoon },
  ],
  ['no frequency', { ...times('2'), selectedFrequency: '' }, { frequency: expect.any(String) }],

  ['a range', until(inDays(5), inDays(6)), {}],
  ['a range without dates', until('', ''), { startDate: noDate, endDate: noDate }],
  ['a range without start', until('', inDays(6)), { startDate: noDate }],
  ['a range without end', until(inDays(4), ''), { startDate: tooSoon, endDate: noDate }],
  ['a range of one day', until(inDays(4), inDays(4)), { endDate: 'End date should be greater' }],
  ['a range too soon', until(inDays(4), inDays(9)), { startDate: tooSoon }],

  ...['2', '02', '10', '99'].map((typed): (typeof cases)[0] => [typed, times(typed), {}]),
  ...['', '1', '00', '01'].map((typed): (typeof cases)[0] => [
    `"${typed}" times`,
    times(typed),
    { noOfTrans: tooFew },
  ]),
  ['0 times', times('0'), { noOfTrans: expect.stringMatching(/options\.$/) }],
  ['10 times without start', times('10', ''), { startDate: noDate }],
  ['once without start', times('1', ''), { startDate: noDate, noOfTrans: tooFew }],
  ['10 times, too soon', times('10', inDays(4)), { startDate: tooSoon }],
];

test.each(cases)('checks the schedule: %s', (_case, schedule, errors) => {
  expect(scheduleErrors(schedule, today)).toEqual(errors);
});

test('returns the day after the start date as the earliest end date', () => {
  expect(firstEndDate({ ...sendNow, startDate: '2024-12-31' })).toEqual('2025-01-01');
  expect(firstEndDate(sendNow, today)).toEqual('2024-03-29');
});
