/*
 * Runs both request builders of a transfer confirmed by password over small variations of one base
 * transfer and compares a part of each result. The first table varies the schedule and shows where
 * the check and the confirmation describe the same choice differently. The remaining tests vary
 * the customer, the product and the recipient's request for money. Since the comparisons use
 * `toMatchObject`, fields that a case doesn't list can change without failing it.
 */
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import { priceOf, sender } from '#/sendmoney/transferForTests';
import type { OtpTransfer, ConfirmParams } from './codeTransfer';
import { codeCheckObject, codeConfirmObject } from './codeTransferObjects';

/**
 * The purpose is stored as text here, so that the tests also cover its conversion to the number 3.
 * There is no promo, declaration or fee override, which makes the default values show up in the
 * requests.
 */
const transfer: OtpTransfer = {
  sender: { ...sender, userId: 'Anna', sessionId: 's1' },
  snapshot: { ...snapshotOf(priceOf(1005)), oldExchangeRate: 90 },
  recipientId: 'P12',
  custType: 'INDIVIDUAL',
  purposeId: '3',
  chosen: {},
};
const checked = { productId: '100005', cardId: 1 };

/**
 * The dates are 21 days apart. A weekly transfer therefore falls on the 5th, 12th, 19th and 26th,
 * which gives the 4 times expected below.
 */
const [from, to] = ['2026-03-05', '2026-03-26'];
const range = { startDate: from, endDate: to };
/**
 * `as const` keeps `transType` a literal type; otherwise it would widen to `string`.
 */
const recurring = { transType: 'selectedRecurringTab', ...range } as const;
const every = (value: string) => ({ selectedFrequency: { value } });

// The month counts from zero, so today is 1 March 2026 in local time. The expected '1-Mar-2026'
// depends on it.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 1) }));
afterEach(() => jest.useRealTimers());

// A row holds the case's name, the page's parameters, then the expected parts of the check and of
// the confirmation. A later transfer isn't recurring in the check but is in the confirmation. Over
// 22 days, a fortnightly transfer fits twice, on days 0 and 15. From 5 March to 4 June there are
// 91 days but only 3 monthly dates, as 5 June is too late, while 31 March to 30 April counts as 2.
test.each<[string, ConfirmParams, object, object]>([
  [
    'now',
    {},
    { isRecurring: 'N', frequency: '', noOfTime: '1', fromdatepicker1: '', todatepicker1: '' },
    { isRecurring: 'N', frequency: '', noOfTime: 1, noOfReq: '1', actDate: '1-Mar-2026' },
  ],
  [
    'later',
    { selectedSendLaterTab: true, startDate: from, noOfTrans: '' },
    { isRecurring: 'N', fromdatepicker1: '05-Mar-2026', todatepicker1: 'null' },
    {
      ...{ isRecurring: 'Y', frequency: 'one', noOfTime: 1 },
      ...{ actDate: '05-Mar-2026', fromdatepickerPopup5: '05-Mar-2026' },
    },
  ],
  [
    'weekly until a date',
    { ...recurring, ...every('Weekly (every 7 days)') },
    { isRecurring: 'Y', frequency: 'weekly', noOfTime: '21', todatepicker1: '26-Mar-2026' },
    { isRecurring: 'Y', frequency: 'weekly', noOfTime: 4, noOfReq: '2', isOrlo: null },
  ],
  [
    'fortnightly over 22 days',
    { ...recurring, ...every('Fortnightly (every 15 days)'), endDate: '2026-03-27' },
    { frequency: 'fifteenth', isExpress: 'NONE' },
    { noOfTime: 2, noOfReq: '3' },
  ],
  [
    'monthly across the start of summer time',
    { ...recurring, ...every('Monthly ( same day of every Month)'), endDate: '2026-06-04' },
    { frequency: 'monthly', noOfTime: '91' },
    { noOfTime: 3, noOfReq: '4' },
  ],
  [
    'monthly from the end of a long month to the end of a short one',
    {
      ...{ ...recurring, ...every('Monthly ( same day of every Month)') },
      ...{ startDate: '2026-03-31', endDate: '2026-04-30' },
    },
    { noOfTime: '30' },
    { noOfTime: 2, actDate: '31-Mar-2026' },
  ],
  [
    'six times',
    { ...recurring, noOfTrans: '6' },
    { frequency: 'daily', noOfTime: '6', todatepicker1: '' },
    { noOfTime: '6', noOfReq: '1' },
  ],
  [
    'daily between two dates from the scheduling page',
    { ...recurring, noOfTrans: '' },
    { noOfTime: '21' },
    { noOfTime: '21' },
  ],
])('builds the requests for a transfer sent %s', (_case, chosen, check, confirmation) => {
  expect(codeCheckObject({ ...transfer, chosen })).toMatchObject(check);
  expect(codeConfirmObject({ ...transfer, chosen }, checked)).toMatchObject(confirmation);
});

test('includes the customer, the recipient and the displayed price in both requests', () => {
  // The fee is part of the amount with charges: 1000 + 5 = 1005. The recipient's amount is 1000 at
  // the rate of 90.
  const price = { l_fcyAmtWtChrgs: 1005, l_fcyAmt: 1000, l_lcyAmt: 90000, l_commissionVal: 5 };
  expect(codeCheckObject(transfer)).toMatchObject({
    ...{ instId: '1771601921', beneficiaryId: 'P12', commission: '5', txnInrAmount: '90000' },
    landingInfoBeanDto: { ...price, checkPromo: 'CATEGORYRESET', l_transferAmt: 1005 },
  });
  // The confirmation adds up amount and fee itself and sends the sum as text with two decimals,
  // where the check sends the number 1005.
  expect(codeConfirmObject(transfer, checked)).toMatchObject({
    ...{
      txnInrAmount: '90000',
      inrAmountStep6: 90000,
      commissionStep6: '5 USD',
      beneAmount: 90000,
    },
    ...{ purposeId: 3, purposeId2: 0, purposeId3: 0, tvoribBeneid: 'null', tvoRibID: 'null' },
    landingInfoBeanObj: { ...price, l_transferAmt: '1005.00', l_prodID: '100005', cardID: 1 },
    product: { mlngStatusId: 1131, diffRate: null },
  });
});

// A row changes the transfer, then the answer to the check. The express row gives the product as a
// number, to show that it's recognised in either form.
test.each<[string, Partial<OtpTransfer>, object, object]>([
  [
    'express',
    {},
    { productId: 100013, clearingCode: 'c', corrBankaccNumber: 'a', swiftCode: 's' },
    {
      ...{ purposeId3: 3, clearingCode: 'c', corrBankaccNumber: 'a', swiftCode: 's' },
      product: { mlngStatusId: 1205 },
    },
  ],
  ['product 100002', {}, { productId: '100002' }, { product: { mlngStatusId: 1001 } }],
  ['a business', { custType: 'BUSINESS' }, {}, { purposeId2: 3, custtype: 'BUSINESS' }],
  [
    "a recipient's request",
    { chosen: { acceptReqAmount: '500' }, requestId: 9 },
    {},
    { tvoribBeneid: '12', tvoRibID: 9 },
  ],
])('builds the confirmation for %s', (_case, change, answer, expected) => {
  const request = codeConfirmObject({ ...transfer, ...change }, { ...checked, ...answer });
  expect(request).toMatchObject(expected);
});
