import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openScreen } from '#/app/screenForTests';
import { navigate } from '#/core/navigation/NavigationService';
import { storeValues } from '#/core/store/deviceStore';
import { webPages } from '#/core/tables/links';
import { findAsha, serviceForTests } from '../../../service/serviceForTests';
import FeedBack from './FeedBack';

jest.mock('#/core/navigation/NavigationService');

const service = serviceForTests();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);

const press = (label: string) => userEvent.press(screen.getByLabelText(label));
const submit = () => userEvent.press(screen.getByText('Submit'));

async function openForm() {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  // These values stay on the phone after a sign-out.
  storeValues({ user_id: 'asha', INSTID: 1771601921 });
  return openScreen((props) => <FeedBack {...props} />);
}

test('opens the store after a good rating, and then the login page', async () => {
  const { toasts } = await openForm();
  await submit();
  await press('2 of 5 stars: Poor');
  await press('App is slow');
  await press('4 of 5 stars: Good');
  await submit();
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  expect(navigate).toHaveBeenCalledWith(
    'Registration',
    expect.objectContaining({ showScreen: false, hideOtherComponents: true }),
  );
  expect(openURL.mock.calls).toEqual([[webPages.playStore]]);
  expect(toasts()).toEqual(['Thank you for your feedback.']);
  expect(service().bank.feedback).toEqual([
    { customer: findAsha(service()), stars: 4, reasons: [], description: '' },
  ]);
});

test('sends a typed reason even after "Other" is unticked', async () => {
  await openForm();
  await press('3 of 5 stars: Average');
  await press('Other');
  const field = () => screen.getByLabelText('See an informative alert');
  await fireEvent.changeText(field(), 'Too many steps');
  await fireEvent.changeText(field(), 'Too many steps, 12');
  await press('Other');
  await press('TAT related');
  await submit();
  await waitFor(() => expect(navigate).toHaveBeenCalled());
  expect(openURL).not.toHaveBeenCalled();
  expect(service().bank.feedback).toMatchObject([
    { stars: 3, reasons: ['TAT related'], description: 'Too many steps' },
  ]);
});
