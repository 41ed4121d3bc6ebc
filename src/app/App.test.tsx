/*
 * Starts the whole app with a session left in the store and checks what becomes of it. The old
 * session must be ended at the service under its own token, and the late response to that request
 * must not touch a session begun meanwhile.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { serviceForTests, signInAsha } from '../../service/serviceForTests';
import { App } from './App';
import { beginSession } from '#/core/session';
import { getPrefData } from '#/core/store/deviceStore';

const service = serviceForTests();

test('a cold start ends the previous session at the service, but keeps a newer one', async () => {
  const { custId } = signInAsha(service());
  // Read before the app starts, while the old token is still in the store.
  const oldToken = await getPrefData('auth_token');
  service().delay('/signup/logoutApplication', 300);

  await render(<App />);
  expect(await screen.findByText('Sign up')).toBeOnTheScreen();
  await waitFor(() => expect(service().requests).toHaveLength(1));
  expect(service().requests).toMatchObject([
    {
      path: '/signup/logoutApplication',
      headers: { authorization: `Bearer ${oldToken}` },
      fields: { custId: Number(custId) },
    },
  ]);

  // The customer signs in again before the response comes.
  beginSession({ auth_token: 'new' });
  // Outlasts the 300 ms delay of the response, so a wrongful clearing would show.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(await getPrefData('auth_token')).toBe('new');
});
