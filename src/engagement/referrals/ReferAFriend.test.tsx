import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { findAsha, serviceForTests, signInAsha } from '../../../service/serviceForTests';
import ReferAFriend from './ReferAFriend';

const service = serviceForTests();

test('invites a friend whose address the keyboard suggested, and sends a reminder', async () => {
  signInAsha(service());
  const { toasts } = await openScreen((props) => <ReferAFriend {...props} />);
  const entry = await screen.findByLabelText('See an informative alert');
  await fireEvent.changeText(entry, 'nisha@example.com ');
  await screen.findByText('nisha@example.com');
  await userEvent.press(screen.getByText('Send Referral'));
  await waitFor(() => expect(toasts()).toEqual(['Referral successfully sent']));
  expect(findAsha(service()).referrals.map(({ email }) => email)).toContain('nisha@example.com');

  service().answer('/referralsStatusList/ReferralSendReminder', {
    status: 'success',
    emailId: null,
  });
  await userEvent.press(screen.getByText('Referrals Status'));
  await userEvent.press(await screen.findByLabelText('Send Reminder to nisha@example.com'));
  await waitFor(() =>
    expect(toasts().at(-1)).toBe('Reminder successfully sent to nisha@example.com'),
  );
});
