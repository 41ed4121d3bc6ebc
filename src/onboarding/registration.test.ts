import AsyncStorage from '@react-native-async-storage/async-storage';
import { beginSession } from '#/core/store/clearStorage';
import { getPrefData, storeValues } from '#/core/store/deviceStore';
import { keepRegistration } from './registration';

test.each([
  ['97', '751480', '97'],
  [undefined, '751480', '751480'],
  ['', undefined, '77'],
])('of the residences %j and %j the device keeps %s', async (told, known, kept) => {
  await AsyncStorage.clear();
  storeValues({ RESCOUNTRYID: known, sso_reg_data: { city: 'Cork' }, Mpin_status_Check: true });
  const answer = { CUSTID: 5, LOGIN: 'imran', lead_countryres: told, lead_fname: 'Imran' };
  const registered = keepRegistration({ accountType: 'INDIVIDUAL', resCountryId: known }, answer);
  expect(registered).toEqual({ custId: 5, login: 'imran', resCountryId: kept });
  expect(await getPrefData('RESCOUNTRYID')).toBe(kept);
  expect(await getPrefData('user_detail')).toEqual({ firstName: 'Imran' });
  expect(await getPrefData('sso_reg_data')).toBeUndefined();
  expect(await getPrefData('Mpin_status_Check')).toBeUndefined();
  expect(await getPrefData('signin_otp_verified')).toBe(true);

  // What the customer sets from now on is there at the next sign-in.
  storeValues({ Mpin_status_Check: true });
  beginSession({ auth_token: 'next', cust_id: 5 });
  await new Promise(setImmediate);
  expect(await getPrefData('Mpin_status_Check')).toBe(true);
});
