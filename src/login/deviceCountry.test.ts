/*
 * Checks when the country lookup goes out to the network, with `fetch` replaced by a spy and the
 * storage emptied before each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { settings } from '#/core/settings';
import { getPrefData } from '#/core/store/deviceStore';
import { onLoadCountryInfo } from './deviceCountry';

const fetch = jest.spyOn(globalThis, 'fetch');
const lookUp = async () => {
  await onLoadCountryInfo();
  return getPrefData('user_current_location');
};

beforeEach(async () => {
  fetch.mockReset();
  await AsyncStorage.clear();
  // Set again each time because one test blanks it.
  settings.countryLookupUrl = 'https://country.test/';
});

test('the country is looked up until a lookup succeeds', async () => {
  // One lookup fails, one answers without a country and one succeeds. The fourth finds the stored
  // country, hence three requests.
  fetch.mockRejectedValueOnce(new TypeError('Network request failed'));
  fetch.mockResolvedValueOnce(Response.json({ error: 'Too many requests' }));
  fetch.mockResolvedValueOnce(Response.json({ country: 'UK' }));
  expect([await lookUp(), await lookUp(), await lookUp(), await lookUp()]).toEqual([
    undefined,
    undefined,
    'UK',
    'UK',
  ]);
  expect(fetch).toHaveBeenCalledTimes(3);
});

test('no request is sent without a lookup address', async () => {
  settings.countryLookupUrl = '';
  await lookUp();
  expect(fetch).not.toHaveBeenCalled();
});
