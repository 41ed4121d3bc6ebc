/*
 * Tests the tab bar with two tabs, of which the first is active: which presses navigate, and how
 * keyboard events hide and restore the bar. Navigation is mocked, so calls are recorded and not
 * carried out.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { appNavigation } from '#/core/navigation/NavigationService';
import type { TabBarProps } from '#/core/navigation/types';
import { BottomTabBar } from './BottomTabBar';

// Jest hoists this call above the imports, so `appNavigation` is already a mock when the bar
// receives it.
jest.mock('#/core/navigation/NavigationService');

const tabs: TabBarProps['tabs'] = [
  { name: 'SendMoney', title: 'Send Money', isActive: true },
  { name: 'MyTransactions', title: 'My Txn', isActive: false },
];

test('pressing a tab opens it, unless it is already active', async () => {
  await render(<BottomTabBar navigation={appNavigation} tabs={tabs} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Send Money');
  await userEvent.press(screen.getByLabelText('Send Money'));
  expect(appNavigation.navigate).not.toHaveBeenCalled();
  await userEvent.press(screen.getByLabelText('My Txn'));
  // A long press opens a tab too. The fixed `tabs` keep this one inactive after the first press,
  // so two calls are expected.
  await fireEvent(screen.getByLabelText('My Txn'), 'longPress');
  expect(jest.mocked(appNavigation.navigate).mock.calls).toEqual([
    ['MyTransactions'],
    ['MyTransactions'],
  ]);
});

test('the bar is hidden while the keyboard is open', async () => {
  await render(<BottomTabBar navigation={appNavigation} tabs={tabs} />);
  // Emitting the event by hand stands for a real keyboard, and `act` lets the state change render
  // before the query.
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', {}));
  expect(screen.queryByRole('tab')).toBeNull();
  await act(async () => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(screen.getAllByRole('tab')).toHaveLength(2);
});
