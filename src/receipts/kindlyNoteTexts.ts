// No receipt shows these notes yet.

/**
 * Adds bullets to the points of a note. Keys that end in "B" or "C" continue a point after a link
 * or a value; a key such as "POINT5_2" is a sub-point of point 5.
 */
function note<Points extends Record<string, string>>(points: Points): Points;
/**
 * The implementation works with plain string keys, while the signature above hands callers the
 * exact keys of their note, so a mistyped key fails to compile. It builds a new object and leaves
 * the given one unchanged.
 */
function note(points: Record<string, string>) {
  // Takes the leading capitals and digits: "POINT5_4A" gives "POINT5", "POINT4_NEFT" gives
  // "POINT4" and "RECURR_CONTENT" gives "RECURR". The digits are matched as a whole, so "POINT1"
  // and "POINT10" stay apart. The default covers a note without keys.
  const pointOf = (key = '') => /^[A-Z]+\d*/.exec(key)?.[0];
  // Relies on objects keeping their keys in the order written, so the opening point has to be
  // listed first.
  const first = pointOf(Object.keys(points)[0]);
  const markOf = (key: string) => {
    // Has to come before the test for sub-points. "POINT5_4B" matches both, and would otherwise
    // get a bullet in the middle of its sentence.
    if (/[_\d][BC]$/.test(key)) return '';
    // Needs a digit after the underscore, so "POINT5_4A" is indented but "POINT4_AT" is an
    // ordinary point.
    if (/^POINT\d+_\d/.test(key)) return '\n  • ';
    // Compares points rather than keys, so all variants of the opening point go without a line
    // break. In `KN_CANADA_EXPRESS_REG` both "POINT1_AT" and "POINT1_NEFT" get "• ", and "POINT2"
    // gets "\n• ".
    return pointOf(key) === first ? '• ' : '\n• ';
  };
  return Object.fromEntries(Object.entries(points).map(([key, text]) => [key, markOf(key) + text]));
}

/**
 * The sentences from here on have no bullets, unlike those of `disclosureTexts`, because `note`
 * adds them according to the key. A bullet typed here would appear twice.
 */
const recurringRate = 'A recurring transfer uses the exchange rate of the day it is processed.';
const noChanges = 'No changes can be made once the transaction is confirmed.';
/**
 * Same wording as `funds` in `disclosureTexts`, which has its bullet built in. Keep the two in
 * step.
 */
const funded =
  'Please keep sufficient funds in your account for the transfer amount, the fees and the taxes.';
const verify = 'Please verify the details of the recipient again before you confirm.';

const tax =
  'The service tax on currency conversion is taken from the amount in INR that is paid to the recipient.';
/**
 * "It" is the service tax, so this must directly follow `tax`, whether as a point of its own or
 * within `taxStart`.
 */
const taxSlabs = 'It is charged in slabs on the converted value in INR.';
/**
 * Puts both tax sentences into one point and ends with a space for the link that `taxEnd`
 * continues. Use the pair under keys ending in "_A" and "_B".
 */
const taxStart = `${tax} ${taxSlabs} `;
const taxEnd = ' to view the slabs.';

/**
 * Names no country, so only the link to the list has to be inserted, before `holidaysEnd`.
 */
const holidaysStart =
  'Timelines exclude weekends and banking holidays in the remitting country and in India. ';
/**
 * The variant that names the country, in three pieces: this one, the country, `holidaysAnd`, the
 * link and `holidaysEnd`. With Canada it reads "banking holidays in Canada and in India." Here
 * `holidaysEnd` needs a key ending in "_C", not "_B".
 */
const holidaysOf = 'Timelines exclude weekends and banking holidays in ';
const holidaysAnd = ' and in India. ';
const holidaysEnd = ' to view the list of banking holidays.';
/**
 * Ends in a comma, so the caller has to complete the sentence before `dateEnd` closes it.
 */
const dateStart = 'For the indicative date on which your transfer is processed, ';
const dateEnd = '.';

/**
 * Credit times come in pairs: keys with "AT" hold the text for Quorlan Bank accounts, and those
 * with "NEFT" the one for other banks.
 */
const etransferAt = 'Accounts with Quorlan Bank are credited within 4 international working days.';
const etransferNeft = 'Accounts with other banks are credited within 5 international working days.';
/**
 * Introduces the dated steps. In the notes that use it, the steps have keys from "POINT5_1" on
 * although this is "POINT4"; there is no plain "POINT5", so they appear indented below this line.
 */
const timeline = 'The transfer proceeds as follows:';
/**
 * The base for the day numbers in the next texts. A transfer initiated on a Saturday has Monday as
 * Day 0 if that is a working day; with weekends left out, clearing then runs from Tuesday to
 * Friday, and the funds or the notice arrive on Friday or the Monday after.
 */
const day0 =
  'Day 0: the day on which the transfer is initiated if it is a working day, otherwise the next working day.';
const clearingAt = 'Days 1 to 4: the funds pass the Canadian clearing cycle (ACSS) of three days.';
const clearingNeft = 'Days 1 to 4: the funds pass the Canadian clearing cycle (ACH) of three days.';
const arrival = 'Days 4 to 5: we receive the funds, or a notice that they are rejected.';
/**
 * Counts on from the receipt of the funds, so it comes after `arrival` and applies to other banks
 * only.
 */
const otherBank =
  'We need 1 more working day to send the funds to the other bank, which takes its usual 1 to 3 working days.';

const within24Hours = 'The recipient is credited within 24 hours.';
const within2Days = 'Accounts with other banks are credited within 1 to 2 working days.';
/**
 * Repeats the wording and the INR 20000 limit of `expressCredit` in `disclosureTexts`, so a new
 * limit has to be entered in both.
 */
const within1Hour =
  'The recipient is credited within 1 hour, around the clock. It takes 1 working day if the recipient’s bank does not accept IMPS payments or if the amount exceeds INR 20000.';
const guaranteeStart =
  'Service guarantee: your money is transferred within 2 days, or the service charge is refunded. ';
const guaranteeEnd = ' to view the terms.';

/**
 * An alternative to `pay`: a note asks either for a wire transfer or for a payment by internet
 * banking, never for both.
 */
const wire =
  'Please instruct your local bank to send a wire transfer to our correspondent account.';
const wireArrival = 'The correspondent account is credited within 1 to 3 working days.';
const pay =
  'Please use your local bank’s internet banking to pay into our correspondent account, which typically receives the funds within 1 working day.';
const limit =
  'The amount must equal the confirmed amount and stay within your local bank’s transfer limit.';
/**
 * A complete sentence for notes that don't show the number. The receipt notes that quote it use
 * `numberStart` and `numberEnd` around it instead.
 */
const numberOnly = 'Please give the tracking number without any comment before it.';
const numberStart = 'Please quote the tracking number ';
const numberEnd = ' in your transfer, without any comment before it.';

/**
 * Takes two insertions, the amount before `exactUntil` and the date before `exactEnd`, as in
 * "exactly 100.00 GBP within the validity date, 07 Jan 2024."
 */
const exactStart = 'The confirmed exchange rate applies only if we receive exactly ';
const exactUntil = ' within the validity date, ';
const exactEnd = '.';
/**
 * "Otherwise" refers to the condition that ends with `exactEnd`, so in the notes with a confirmed
 * rate it has to stay right behind it.
 */
const otherwiseRegular =
  'Otherwise your request is handled as a regular one, at the exchange rate of the day the funds are converted.';

const wiredAt =
  'Accounts with Quorlan Bank are credited within 1 working day of receipt of the funds.';
const wiredNeft =
  'Funds for accounts with other banks are sent within 1 to 2 working days of their receipt. The other bank takes its usual 1 to 3 working days.';
/**
 * Takes the place of `wiredAt` in the UAE quickwire notes.
 */
const nextDay =
  'Accounts with Quorlan Bank are credited by the end of the working day after we receive the funds.';
/**
 * The number of days is inserted between this and `daysEnd`, which also completes `daysNeft`. The
 * plural is fixed in `daysEnd`, whatever number is inserted.
 */
const daysAt = 'Accounts with Quorlan Bank are credited within ';
const daysNeft = 'Accounts with other banks are credited within ';
const daysEnd = ' working days of receipt of the funds.';

/**
 * One object that three entries share, for Canada, the UK and the UAE. A point changed here
 * changes for all three; to vary one country, give it a `note` of its own.
 */
const regularWire = note({
  POINT1: verify,
  POINT2: wire,
  POINT3: wireArrival,
  POINT4_AT: wiredAt,
  POINT4_NEFT: wiredNeft,
  POINT5_A: holidaysStart,
  POINT5_B: holidaysEnd,
  POINT6: numberOnly,
});

/**
 * Shared by the note before confirmation and the one on the receipt, `KN_RECEIPT_CAN_EXPTRANS`, so
 * both have the same keys and wording.
 */
const fixedExpress = note({
  POINT1: within1Hour,
  POINT2_A: taxStart,
  POINT2_B: taxEnd,
  POINT3: funded,
  POINT4_A: holidaysStart,
  POINT4_B: holidaysEnd,
  POINT5: noChanges,
});

/**
 * The points of `fixedExpress` moved down by one behind `recurringRate`. The same text therefore
 * has another key, for example "POINT3_A" instead of "POINT2_A" for the tax, and code that reads
 * both notes can't share its keys.
 */
const recurringFixedExpress = note({
  POINT1: recurringRate,
  POINT2: within1Hour,
  POINT3_A: taxStart,
  POINT3_B: taxEnd,
  POINT4: funded,
  POINT5_A: holidaysStart,
  POINT5_B: holidaysEnd,
  POINT6: noChanges,
});

/** The notes for senders in Canada, the UK and the UAE, split like `disclosureTexts`. */
export const KindlyNoteTexts = {
  KN_CANADA_ETRANS_AT: note({
    RECURR_CONTENT: recurringRate,
    POINT1: tax,
    POINT2: taxSlabs,
    POINT3: etransferAt,
    POINT4: timeline,
    POINT5_1: day0,
    POINT5_2: clearingAt,
    POINT5_3: arrival,
    POINT5_4A: holidaysStart,
    POINT5_4B: holidaysEnd,
    POINT5_5A: dateStart,
    POINT5_5B: dateEnd,
    POINT6: funded,
    POINT7: noChanges,
  }),
  KN_CANADA_ETRANS_NEFT: note({
    RECURR_CONTENT: recurringRate,
    POINT1: tax,
    POINT2: taxSlabs,
    POINT3: etransferNeft,
    POINT4: timeline,
    POINT5_1: day0,
    POINT5_2: clearingNeft,
    POINT5_3: arrival,
    POINT5_4: otherBank,
    POINT5_5A: holidaysStart,
    POINT5_5B: holidaysEnd,
    POINT5_6A: dateStart,
    POINT5_6B: dateEnd,
    POINT6: funded,
    POINT7: noChanges,
  }),
  KN_CANADA_EXPRESS_REG: note({
    POINT1_AT: within24Hours,
    POINT1_NEFT: within24Hours,
    POINT2: tax,
    POINT3_A: holidaysStart,
    POINT3_B: holidaysEnd,
    POINT4: funded,
    POINT5_A: guaranteeStart,
    POINT5_B: guaranteeEnd,
    POINT6: noChanges,
  }),
  KN_CANADA_EXPRESS_FIX: fixedExpress,
  KN_CANADA_EXPRESS_REG_RECURR: note({
    POINT1: recurringRate,
    POINT2_NEFT: within2Days,
    POINT2: within24Hours,
    POINT3: tax,
    POINT4: funded,
    POINT5_A: guaranteeStart,
    POINT5_B: guaranteeEnd,
    POINT6: noChanges,
  }),
  KN_CANADA_EXPRESS_FIX_RECURR: recurringFixedExpress,
  KN_CANADA_TIDAL_REG: regularWire,
  KN_CANADA_TIDAL_FIX: note({
    POINT1: verify,
    POINT2_A: exactStart,
    POINT2_B: exactUntil,
    POINT2_C: exactEnd,
    POINT3: otherwiseRegular,
    POINT4: wire,
    POINT5: wireArrival,
    POINT6: numberOnly,
    POINT7: tax,
    POINT8_AT: wiredAt,
    POINT8_NEFT: wiredNeft,
    POINT9_A: holidaysStart,
    POINT9_B: holidaysEnd,
    POINT10: noChanges,
  }),
  KN_UK_QUICKWIRE_FIX: note({
    POINT1: verify,
    POINT2_A: exactStart,
    POINT2_B: exactUntil,
    POINT2_C: exactEnd,
    POINT3: otherwiseRegular,
    POINT4: pay,
    POINT5: limit,
    POINT6_AT: wiredAt,
    POINT6_NEFT: wiredNeft,
    POINT7_A: holidaysStart,
    POINT7_B: holidaysEnd,
    POINT8: numberOnly,
    POINT9_A: taxStart,
    POINT9_B: taxEnd,
    POINT10: noChanges,
  }),
  KN_UK_QUICKWIRE_REG: note({
    POINT1: verify,
    POINT2: pay,
    POINT3_AT: wiredAt,
    POINT3_NEFT: wiredNeft,
    POINT4_A: holidaysStart,
    POINT4_B: holidaysEnd,
    POINT5: numberOnly,
    POINT6_A: taxStart,
    POINT6_B: taxEnd,
    POINT7: noChanges,
  }),
  KN_UK_TIDALTRANS_REG: regularWire,
  KN_UAE_TIDALTRANS_REG: regularWire,
  KN_UAE_QUICKWIRE_FIX: note({
    POINT1: verify,
    POINT2_A: exactStart,
    POINT2_B: exactUntil,
    POINT2_C: exactEnd,
    POINT3: otherwiseRegular,
    POINT4: pay,
    POINT5: limit,
    POINT6: numberOnly,
    POINT7: tax,
    POINT8_AT: nextDay,
    POINT8_NEFT: wiredNeft,
    POINT9_A: holidaysStart,
    POINT9_B: holidaysEnd,
  }),
  KN_UAE_QUICKWIRE_REG: note({
    POINT1: verify,
    POINT2: pay,
    POINT3_AT: nextDay,
    POINT3_NEFT: wiredNeft,
    POINT4_A: holidaysStart,
    POINT4_B: holidaysEnd,
  }),
  KN_RECEIPT_UK_QUICKWIRE_FIX: note({
    POINT1_A: exactStart,
    POINT1_B: exactUntil,
    POINT1_C: exactEnd,
    POINT2: otherwiseRegular,
    POINT3: pay,
    POINT4_A: numberStart,
    POINT4_B: numberEnd,
    POINT5: limit,
    POINT6: wireArrival,
    POINT7_AT_A: daysAt,
    POINT7_AT_B: daysEnd,
    POINT7_NEFT: wiredNeft,
    POINT8_A: holidaysStart,
    POINT8_B: holidaysEnd,
    POINT9: noChanges,
    POINT10_A: taxStart,
    POINT10_B: taxEnd,
  }),
  KN_RECEIPT_UK_QUICKWIRE_REG: note({
    POINT1_A: numberStart,
    POINT1_B: numberEnd,
    POINT2: pay,
    POINT3_A: 'Please transfer exactly ',
    POINT3_B: ', within the transfer limit of your local bank.',
    POINT4_AT_A: daysAt,
    POINT4_AT_B: daysEnd,
    POINT4_NEFT_A: daysNeft,
    POINT4_NEFT_B: daysEnd,
    POINT5_A: holidaysStart,
    POINT5_B: holidaysEnd,
    POINT6: noChanges,
    POINT7_A: taxStart,
    POINT7_B: taxEnd,
  }),
  KN_RECEIPT_UAE_QUICKWIRE_FIX: note({
    POINT1_A: exactStart,
    POINT1_B: exactUntil,
    POINT1_C: exactEnd,
    POINT2: otherwiseRegular,
    POINT3: pay,
    POINT4: limit,
    POINT5_A: numberStart,
    POINT5_B: numberEnd,
    POINT6: noChanges,
    POINT7: tax,
    POINT8_AT: nextDay,
    POINT8_NEFT: wiredNeft,
    POINT9_A: holidaysStart,
    POINT9_B: holidaysEnd,
  }),
  KN_RECEIPT_UAE_QUICKWIRE_REG: note({
    POINT1_A: numberStart,
    POINT1_B: numberEnd,
    POINT2: pay,
    POINT3: limit,
    POINT4_AT: nextDay,
    POINT4_NEFT: wiredNeft,
    POINT5_A: holidaysStart,
    POINT5_B: holidaysEnd,
  }),
  KN_RECEIPT_CAN_ETRANS: note({
    POINT1_AT: tax,
    POINT2_AT_A: `${taxSlabs} `,
    POINT2_AT_B: taxEnd,
    POINT3_AT: etransferAt,
    POINT3_NEFT: etransferNeft,
    POINT3_1: day0,
    POINT3_2: clearingAt,
    POINT3_3_AT: arrival,
    POINT3_3_NEFT: arrival,
    POINT3_4_NEFT: otherBank,
    POINT3_5A: holidaysStart,
    POINT3_5B: holidaysEnd,
    POINT3_6A: dateStart,
    POINT3_6B: dateEnd,
    POINT4: funded,
    POINT5_NEFT: noChanges,
    POINT6_FIX_NEFT: otherwiseRegular,
  }),
  KN_RECEIPT_CAN_ETRANS_RECUR: note({
    POINT1: recurringRate,
    POINT2: tax,
    POINT3_A: `${taxSlabs} `,
    POINT3_B: taxEnd,
    POINT4_AT: etransferAt,
    POINT4_NEFT: etransferNeft,
    POINT5: day0,
    POINT6: clearingAt,
    POINT7_AT: arrival,
    POINT7_NEFT: arrival,
    POINT8_NEFT: otherBank,
    POINT9_A: holidaysStart,
    POINT9_B: holidaysEnd,
    POINT10_NEFT_A: dateStart,
    POINT10_NEFT_B: dateEnd,
    POINT11: funded,
    POINT12: noChanges,
  }),
  KN_RECEIPT_CAN_EXPTRANS: fixedExpress,
  KN_RECEIPT_CAN_EXPTRANS_REG: note({
    POINT1: within24Hours,
    POINT2_A: taxStart,
    POINT2_B: taxEnd,
    POINT3: funded,
    POINT4_A: guaranteeStart,
    POINT4_B: guaranteeEnd,
  }),
  KN_RECEIPT_CAN_EXPTRANS_RECUR: recurringFixedExpress,
  KN_RECEIPT_CAN_EXPTRANS_RECUR_REG: note({
    POINT1: recurringRate,
    POINT2: within24Hours,
    POINT3: tax,
    POINT4: funded,
    POINT5_A: guaranteeStart,
    POINT5_B: guaranteeEnd,
  }),
  KN_RECEIPT_CAN_TIDAL_FIX: note({
    POINT1_A: exactStart,
    POINT1_B: exactUntil,
    POINT1_C: exactEnd,
    POINT2: otherwiseRegular,
    POINT3: wire,
    POINT4: wireArrival,
    POINT5_A: numberStart,
    POINT5_B: numberEnd,
    POINT6: noChanges,
    POINT7: tax,
    POINT8_AT: wiredAt,
    POINT8_NEFT: wiredNeft,
    POINT9_A: holidaysOf,
    POINT9_B: holidaysAnd,
    POINT9_C: holidaysEnd,
  }),
  KN_RECEIPT_CAN_TIDAL_REG: note({
    POINT1_A: numberStart,
    POINT1_B: numberEnd,
    POINT2: wire,
    POINT3: wireArrival,
    POINT4_AT: wiredAt,
    POINT4_NEFT: wiredNeft,
    POINT5_A: holidaysOf,
    POINT5_B: holidaysAnd,
    POINT5_C: holidaysEnd,
  }),
};
