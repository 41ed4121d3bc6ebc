/*
 * Compares the full page of notifications with the short list. Each case first signs in a customer
 * with a chosen number of messages, which the service then returns to the rendered page.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { render, screen, userEvent } from '@testing-library/react-native';
import { screenProps } from '#/app/screenForTests';
import { serviceForTests, signInAsha } from '../../service/serviceForTests';
import AllNotificationsPage from './AllNotificationsPage';
import NotificationsScreen from './ModelNotification';

const service = serviceForTests();
const navigate = jest.fn();

/** Signs in a customer with this many notifications. */
async function signIn(count: number) {
  // Removes what an earlier sign-in stored, so each call starts afresh.
  await AsyncStorage.clear();
  const customer = signInAsha(service());
  customer.notifications = Array.from({ length: count }, (_, index) => `Message ${index + 1}`);
}

/**
 * Finds the messages by the prefix that `signIn` gives them, which leaves out headings and links.
 */
const shown = () => screen.queryAllByText(/^Message/).map(({ props }) => props.children);

test('the page shows all messages and says when there are none', async () => {
  await signIn(7);
  const page = await render(<AllNotificationsPage {...screenProps()} />);
  await screen.findByText('Message 7');
  expect(shown()).toHaveLength(7);
  await page.unmount();

  await signIn(0);
  await render(<AllNotificationsPage {...screenProps()} />);
  expect(await screen.findByText('You do not have any notification')).toBeOnTheScreen();
});

// Three messages all fit, but of seven only five show.
test.each([
  [3, 3],
  [7, 5],
])('with %i messages, the short list shows %i and links to all', async (count, visible) => {
  await signIn(count);
  await render(<NotificationsScreen {...screenProps({ navigate })} />);
  // This message is in the visible part in both cases, so its arrival means that the list has
  // loaded.
  await screen.findByText('Message 3');
  expect(shown()).toHaveLength(visible);
  await userEvent.press(screen.getByText('View All'));
  expect(navigate).toHaveBeenLastCalledWith('AllNotificationsPage');
});
