/*
 * Renders the whole navigator, opens four pages by name through the navigation service and
 * collects what `onNavigate` reports.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { act } from 'react';
import { Navigator } from './Navigator';
import { navigate } from './NavigationService';

test('x', async () => {
  const seen: string[] = [];
  await render(<Navigator start={{ endsSession: false }} onNavigate={(n) => seen.push(n)} />);
  screen.debug({ mapProps: () => ({}) });
  // Each navigation is awaited in its own `act`, so that React has applied one change before the
  // next starts from it.
  await act(async () => navigate('Registration'));
  await act(async () => navigate('SendMoneyForRegUser'));
  await act(async () => navigate('ManageMyAccounts'));
  await act(async () => navigate('Confirmation'));
  console.log(seen, JSON.stringify(screen.toJSON(), null, 1).length);
});
void userEvent;
