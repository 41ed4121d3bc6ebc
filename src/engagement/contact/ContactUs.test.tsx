import { screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openScreen } from '#/app/screenForTests';
import ContactUs from './ContactUs';

test('opens an email or a call to the bank, dialling the number in digits', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openScreen((props) => <ContactUs {...props} />);
  await userEvent.press(screen.getByText('customer.care@quorlan.example'));
  await userEvent.press(screen.getByText('1-800-JKL-0100 / 1-800-555-0100'));
  await userEvent.press(screen.getByText('212-555-0110'));
  expect(openURL.mock.calls).toEqual([
    ['mailto:customer.care@quorlan.example'],
    ['telprompt:1-800-555-0100'],
    ['telprompt:212-555-0110'],
  ]);
});
