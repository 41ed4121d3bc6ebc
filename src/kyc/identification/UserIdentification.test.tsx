/*
 * Renders the identification page with scripted answers from the service and follows the
 * customer's presses. The tests cover the order of sign-out and video call, the two outcomes of
 * loading without any method to show, and the failures that must leave the customer signed in.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { openScreen } from '#/app/screenForTests';
import { NO_VIDEO_CALL } from '#/core/platform/videoCall';
import { getPrefData } from '#/core/store/deviceStore';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import UserIdentification from './UserIdentification';

const service = serviceForTests();
const start = '/signup/IDNowPostResp';

beforeEach(() => AsyncStorage.clear());

/**
 * Returns right after the press on "OK", while the preparation may still be running, so the tests
 * wait for its effects.
 */
async function askForVideo() {
  signInAsha(service());
  const page = await openScreen((props) => <UserIdentification {...props} />);
  await userEvent.press(await screen.findByText('Online Identification'));
  await userEvent.press(await screen.findByText('OK'));
  return page;
}

test('the video call starts with its identification number after the customer is signed out', async () => {
  // Looks at the storage during the call itself; a check afterwards couldn't tell whether it was
  // cleared before the call or later.
  const startVideoIdent = jest.fn(async () => {
    expect(await getPrefData('cust_id')).toBeUndefined();
    throw new Error('The customer has hung up');
  });
  NativeModules.IDNowModule = { startVideoIdent };
  service().answer(start, { status: 'success', ident_id: 'T-1' });
  const { navigate, toasts } = await askForVideo();
  await waitFor(() => expect(startVideoIdent).toHaveBeenCalledWith({ transactionToken: 'T-1' }));
  expect(toasts()).toEqual([]);
  expect(navigate).not.toHaveBeenCalled();

  // The page is still open, but the stored customer is gone, so the card now leads to `Logout`
  // instead of the popup.
  await userEvent.press(screen.getByText('Online Identification'));
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('Logout'));
});

test('offers a retry if the identification methods fail to load, but not if there are none', async () => {
  signInAsha(service());
  // The refusal applies once, so the retry receives the empty list.
  service().refuse('/commons/getKycData', 500, { times: 1 });
  service().answer('/commons/getKycData', { result: [] });
  await openScreen((props) => <UserIdentification {...props} />);
  await userEvent.press(await screen.findByText('Try again'));
  await screen.findByText(/^No identification method is available/);
  expect(screen.queryByText('Try again')).toBeNull();
});

// The first case fails before the service is asked, the second after its answer. Both come before
// the sign-out, and the popup with "OK" stays open.
test.each<[string, object | undefined, object]>([
  ['no module for video calls', undefined, { ident_id: 'T-1' }],
  ['no identification number', { startVideoIdent: jest.fn() }, { ident_id: null }],
])('with %s, the customer stays signed in', async (_case, module, answer) => {
  NativeModules.IDNowModule = module;
  service().answer(start, { status: 'success', ...answer });
  const { toasts } = await askForVideo();
  await waitFor(() => expect(toasts()).toEqual([NO_VIDEO_CALL]));
  expect(service().requests.map(({ path }) => path)).not.toContain('/signup/logoutApplication');
  screen.getByText('OK');
});
