import AsyncStorage from '@react-native-async-storage/async-storage';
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
});
