/*
 * Checks the scheduling page's logic without rendering it. Most cases begin with the filled-in
 * parameters in `complete`, turn them into page details with `restoreDetails`, change a field or
 * two and compare what `review` returns. Others follow the same parameters out through `handedOn`
 * and back, the service's objections into `review`, and the choice of purpose list by customer,
 * recipient and product. The current day is passed in as a fixed date, so results don't depend on
 * the clock.
 */
import type { TransferDetailsParams } from '#/sendmoney/sendMoneyContext';
import { frequencies, methods } from './schedule';
import {
  handedOn,
  reasonObjections,
  restoreDetails,
  review,
  typeSource,
  type ScheduledDetails,
  type ScheduledDetailsErrors,
} from './scheduleDetails';
import { purposeListToSchedule } from './scheduleLists';

const today = '2024-01-10';
const [daily = ''] = frequencies;
const [range = ''] = methods;

const complete: TransferDetailsParams = {
  selectedPurposeForTransfer: { key: '3', value: 'Education' },
  selectedSubPurposeCode: { USSUBPURPOSEDESC: 'School fees' },
  selectedSourceOfFunds: { key: 4, value: 'Other' },
  sourceOfFundText: 'Lottery win',
  selectedRecurringTab: true,
  selectedSendLaterTab: false,
  selectedFrequency: daily,
  selectedMethod: range,
  startDate: '2024-01-15',
  endDate: '2024-01-20',
  noOfTrans: '',
};

/**
 * `restoreDetails` always returns an empty list of sub-purposes, so a case that needs some has to
 * add them after restoring.
 */
const parts = { subPurposeCodeList: [{ USSUBPURPOSEDESC: 'School fees' }] };
const text = expect.any(String);

type Case = [string, Partial<ScheduledDetails>, ScheduledDetailsErrors, boolean?];
/**
 * Two cases also empty the start date but expect no error for it: `review` returns before checking
 * the schedule when the source's description or the sub-purpose is missing.
 */
const cases: Case[] = [
  ['complete', parts, {}],
  ['no purpose', { selectedPurposeForTransfer: undefined }, { purpose: text }],
  ['no source', { selectedSourceOfFunds: undefined }, { source: text }],
  ['no source for a business', { selectedSourceOfFunds: undefined }, {}, false],
  ['an unnamed source', { sourceOfFundText: '', startDate: '' }, { sourceText: text }],
  [
    'no sub-purpose',
    { ...parts, selectedSubPurposeCode: undefined, startDate: '' },
    { subPurpose: text },
  ],
  ['no sub-purpose to choose', { selectedSubPurposeCode: undefined }, {}],
  ['no start', { startDate: '' }, { startDate: 'Please select the date' }],
];

test.each(cases)('checks the details on Review: %s', (_case, change, errors, hasSource = true) => {
  const details = { ...restoreDetails(complete), ...change };
  // `toEqual` ignores keys that are undefined, so the fields that `review` sets to undefined still
  // match `{}`.
  expect(review(details, {}, { hasSource, today }).errors).toEqual(errors);
});

test('clears the end date if the start date is too soon', () => {
  // With today at 10 January, a start on the 15th passes in `complete`, while the 14th is refused.
  // The end date is then emptied as well.
  const details = { ...restoreDetails(complete), startDate: '2024-01-14' };
  const { errors, endDate } = review(details, {}, { hasSource: true, today });
  expect([errors.startDate, endDate]).toEqual([text, '']);
});

test("blocks Review for the service's objections to fields that are shown", () => {
  const objections = reasonObjections({
    purposeMessage: 'Please select a valid Purpose of Transfer.',
    sourceMessage: '',
    subPurposeMessage: 'Please select a valid Sub-Purpose of Transfer.',
  });
  const details = restoreDetails(complete);
  // Without sub-purposes there is no field for the second objection.
  const { errors } = review(details, objections, { hasSource: true, today });
  expect(errors).toEqual({ purpose: 'Please select a valid Purpose of Transfer.' });
});

test('restores the choices as they were passed on', () => {
  // `handedOn` copies named fields only, so `from` is dropped while `senderAmt` survives. The
  // missing promo code becomes an empty string.
  const opened = { ...complete, senderAmt: 100, from: 'elsewhere' };
  const next = handedOn(opened, restoreDetails(opened));
  expect(next).toEqual({ ...complete, senderAmt: 100, promoCodeData: '' });
  expect(restoreDetails(next)).toEqual(restoreDetails(complete));
});

test.each([
  ['Lottery win', 'Lottery win'],
  ['A1', ''],
  [' win', ''],
  ['', ''],
])('reads the source "%s" as "%s"', (typed, sourceOfFundText) => {
  const error = sourceOfFundText ? undefined : 'Field can contain only alphabets';
  expect(typeSource(typed)).toEqual({ sourceOfFundText, error });
});

test.each([
  ['INDIVIDUAL', 'Individual', 100013, 'Express'],
  ['INDIVIDUAL', 'INDIVIDUAL', '100013', 'Express'],
  ['INDIVIDUAL', 'INDIVIDUAL', 100005, ''],
  [undefined, 'INDIVIDUAL', 100013, ''],
  ['BUSINESS', 'INDIVIDUAL', 100013, 'Business'],
  ['INDIVIDUAL', 'business', 100005, 'Business'],
] as const)(
  'selects the list of purposes: %s pays %s by %s',
  (custType, recipientType, productId, list) => {
    // The purpose list doesn't depend on `recipientId` or `hasSource`; they are here to complete
    // the type.
    const ids = { instId: 1, resCountryId: 80, recipientId: '', hasSource: true };
    const { url } = purposeListToSchedule({ ...ids, custType, recipientType, productId });
    expect(url).toBe(`/commons/PurposeOfTransfer${list}List`);
  },
);
