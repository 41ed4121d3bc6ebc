/*
 * Starts the app with the session of an earlier run in its store and follows the one logout
 * request that results. The service answers late, which leaves time to store a newer token while
 * the request is under way.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { serviceForTests } from '../../service/serviceForTests';
import { App } from './App';
import { getPrefData, storePrefData } from './store/deviceStore';

const service = serviceForTests();

test('a cold start ends the session of an earlier run at the service, and keeps a newer one', async () => {
  const { bank } = service();
  const customer = bank.findCustomer('asha');
  const oldToken = customer && bank.sessions.open(customer);
  storePrefData('signin_otp_verified', true);
  storePrefData('cust_id', customer?.custId);
  storePrefData('auth_token', oldToken);
  service().delay('/signup/logoutApplication', 300);

  await render(<App />);
  expect(await screen.findByText('Sign up')).toBeOnTheScreen();
  await waitFor(() => expect(service().requests).toHaveLength(1));
  expect(service().requests).toMatchObject([
    {
      path: '/signup/logoutApplication',
      headers: { authorization: `Bearer ${oldToken}` },
      fields: { custId: customer?.custId },
    },
  ]);

  // The customer signs in again before the answer comes.
  storePrefData('auth_token', 'new');
  // Waiting 500 ms outlasts the service's delay of 300 ms, so whatever the app does on the answer
  // has happened before the token is read.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(await getPrefData('auth_token')).toBe('new');
});
