import AsyncStorage from '@react-native-async-storage/async-storage';
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ScreenNavigation } from '#/core/navigation/types';
import { storePrefData } from '#/core/store/deviceStore';
import { serviceForTests } from '../../service/serviceForTests';
import AllNotificationsPage from './AllNotificationsPage';
import NotificationsScreen from './ModelNotification';

const service = serviceForTests();
const navigate = jest.fn();
const navigation: ScreenNavigation = {
  navigate,
  goBack() {},
  dispatch() {},
  openDrawer() {},
  closeDrawer() {},
  toggleDrawer() {},
  addListener: () => () => {},
};
const route = {
  navigation,
  params: {},
  screenProps: {
    notificationCount: 0,
    toolbarHeaderName: '',
    accountType: 'INDIVIDUAL',
    iphoneX: false,
  },
} as const;

/** Signs in a customer who has this many messages. */
async function signIn(count: number) {
  await AsyncStorage.clear();
  const { bank } = service();
  const customer = bank.findCustomer('asha');
  if (!customer) throw new Error('The demo bank has lost its customer.');
  customer.notifications = Array.from({ length: count }, (_, index) => `Message ${index + 1}`);
  storePrefData('auth_token', bank.sessions.open(customer));
  storePrefData('cust_id', customer.custId);
}

const shown = () => screen.queryAllByText(/^Message/).map(({ props }) => props.children);

test('the page shows all messages and says when there are none', async () => {
  await signIn(7);
  const page = await render(<AllNotificationsPage {...route} />);
  await screen.findByText('Message 7');
  expect(shown()).toHaveLength(7);
  await page.unmount();

  await signIn(0);
  await render(<AllNotificationsPage {...route} />);
  expect(await screen.findByText('You do not have any notification')).toBeOnTheScreen();
});

test.each([
  [3, 3],
  [7, 5],
])('of %i messages the short list shows %i and leads to the others', async (count, visible) => {
  await signIn(count);
  await render(<NotificationsScreen {...route} />);
  await screen.findByText('Message 3');
  expect(shown()).toHaveLength(visible);
  await userEvent.press(screen.getByText('View All'));
  expect(navigate).toHaveBeenLastCalledWith('AllNotificationsPage');
});
