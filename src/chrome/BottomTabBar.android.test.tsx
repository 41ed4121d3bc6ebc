import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import type { TabBarProps } from '#/core/navigation/types';
import { BottomTabBar } from './BottomTabBar';

const navigation = {
  navigate: jest.fn(),
  goBack: jest.fn(),
  dispatch: jest.fn(),
  openDrawer: jest.fn(),
  closeDrawer: jest.fn(),
  toggleDrawer: jest.fn(),
};
const tabs: TabBarProps['tabs'] = [
  { name: 'SendMoney', title: 'Send Money', isActive: true },
  { name: 'MyTransactions', title: 'My Txn', isActive: false },
];

test('a press opens another tab and leaves the active one alone', async () => {
  await render(<BottomTabBar navigation={navigation} tabs={tabs} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Send Money');
  await userEvent.press(screen.getByLabelText('Send Money'));
  expect(navigation.navigate).not.toHaveBeenCalled();
  await userEvent.press(screen.getByLabelText('My Txn'));
  await fireEvent(screen.getByLabelText('My Txn'), 'longPress');
  expect(navigation.navigate.mock.calls).toEqual([['MyTransactions'], ['MyTransactions']]);
});

test('the bar makes room for the keyboard', async () => {
  await render(<BottomTabBar navigation={navigation} tabs={tabs} />);
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', {}));
  expect(screen.queryByRole('tab')).toBeNull();
  await act(async () => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(screen.getAllByRole('tab')).toHaveLength(2);
});
