/*
 * Tests the rules and readers behind the tracking screens without rendering them: the checks of
 * the entries, the reading of a response, and the country stored for a visitor. The form cases
 * pass through `changeField` first, so that the strict check runs on the value that typing would
 * have left.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { changeField, newForm } from '#/core/screen/form';
import { getPrefData, storeValues } from '#/core/store/deviceStore';
import { checkEntries, typingRules } from './trackForm';
import { deliveryOf, descriptionOf, readTracking, stepsReached } from './trackingFacts';
import { storeVisitorCountry } from './visitorCountry';

const invalid = 'Please enter valid transaction ID';
const special = 'All special characters are not allowed in this field';

// Each row holds the entry, the error while typing and the error on the button. Ten digits are
// merely unfinished while typing, but ten zeros are refused at once.
it.each([
  ['', 'Please enter transaction ID', 'Please enter transaction ID'],
  ['G2N12345678', undefined, undefined],
  ['ABCDEFGHIJK', invalid, invalid],
  ['abcdefghijk', invalid, undefined],
  ['12345678901', invalid, invalid],
  ['1234567890', undefined, 'Please enter 11 digit transaction ID'],
  ['0000000000', invalid, 'Please enter 11 digit transaction ID'],
  [' G2N12345678 ', undefined, undefined],
  ['G2N_2345678', undefined, invalid],
  ['G2N-2345678', invalid, invalid],
])(
  'the tracking number "%s" gets "%s" while typing and "%s" on Track',
  (trackId, typed, pressed) => {
    // The stored value is already trimmed, which is why the entry with outer spaces passes the
    // exact length check.
    const form = changeField(
      newForm({ trackId: '', userId: 'asha' }),
      typingRules,
      'trackId',
      trackId,
    );
    expect(form.errors.trackId).toBe(typed);
    expect(checkEntries(form)).toEqual({ trackId: pressed, userId: undefined });
  },
);

// A space inside the id is accepted while typing and refused on the button; a plus sign is refused
// both times.
it.each([
  ['', 'Please enter userID', 'Please enter user id'],
  ['asha.rao-1_x@example.com', undefined, undefined],
  ['asha rao', undefined, special],
  ['asha+rao', special, special],
])('the user ID "%s" gets "%s" while typing and "%s" on Track', (userId, typed, pressed) => {
  const empty = newForm({ trackId: 'G2N12345678', userId: '' });
  const form = changeField(empty, typingRules, 'userId', userId);
  expect(form.errors.userId).toBe(typed);
  expect(checkEntries(form).userId).toBe(pressed);
});

it('accepts a transfer with a status or a delivery date', () => {
  expect(readTracking({ STATDESC: 'Request Cancelled', STATCODE: 'ONCANCEL' })).toBeDefined();
  expect(readTracking({ estiDays: '05-Mar-2024' })).toBeDefined();
  // The message outweighs the status, so this response counts as not found although it has a
  // `STATDESC`.
  expect(readTracking({ STATDESC: 'Paid', message: 'Invalid Track No' })).toBeUndefined();
  expect(readTracking({})).toBeUndefined();
  expect(readTracking(undefined)).toBeUndefined();
});

it('reads the progress, delivery date and description', () => {
  const reached = ['ICON_1', 'ICON_3', 'ICON_5', 'EXCEPTION_ICON', 'ICON_9', undefined];
  // "EXCEPTION_ICON" gives 0. "ICON_9" is outside the range and a missing value becomes an empty
  // string, so both fall back to 1.
  expect(reached.map((PICTOGRAPH) => stepsReached({ PICTOGRAPH }))).toEqual([1, 3, 5, 0, 1, 1]);

  const estiDays = '05-Mar-2024';
  expect(deliveryOf({ estiDays })).toBe('05 Mar 2024');
  expect(deliveryOf({ estiDays: 'Soon' })).toBe('Soon');
  expect(deliveryOf({})).toBe('');
  // For this product the arrival depends on the funding, so the date from the service is not
  // shown.
  expect(deliveryOf({ estiDays, TVOPRODID: 100001 })).toMatch(/^Post funding/);
  // The status is checked before the product, so a returned transfer gets this text even for the
  // same product.
  expect(deliveryOf({ estiDays, TVOPRODID: 100001, STATCODE: 'ONRETURN' })).toBe('Not Applicable');
  // Quotation marks inside the text go too, and trimming comes last, so the spaces outside the
  // marks disappear as well.
  expect(descriptionOf({ STATUSDESCRIPTION: ' "On its "way" ' })).toBe('On its way');
});

describe('the country of a visitor', () => {
  // Storage outlives a single case, so a country left by one row could otherwise satisfy the next.
  beforeEach(() => AsyncStorage.clear());
  // Stores the given values, runs the function and returns the country id that is stored
  // afterwards.
  const countryAfter = async (stored: Parameters<typeof storeValues>[0]) => {
    storeValues(stored);
    await storeVisitorCountry();
    return getPrefData('RESCOUNTRYID');
  };

  // Greece is found through `resCountryCode`, as its `countryCode` differs from the location "GR".
  it.each([
    ['DE', 80],
    ['GR', 751462],
    ['IN', 89],
  ])('in %s is %s', async (user_current_location, id) => {
    expect(await countryAfter({ user_current_location })).toBe(id);
  });

  it('does not change for a signed-in customer, or if it is unknown', async () => {
    // Without a location the function returns before it stores anything, so it doesn't fall back
    // to the first country in the table.
    expect(await countryAfter({})).toBeUndefined();
    // The customer id ends the function before the location is read, so "DE" doesn't replace the
    // stored 97.
    const customer = { cust_id: '700101', RESCOUNTRYID: '97', user_current_location: 'DE' };
    expect(await countryAfter(customer)).toBe('97');
  });
});
