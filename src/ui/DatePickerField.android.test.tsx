/*
 * Runs the Android picker against a mocked native dialog, so the test plays the user by calling
 * the callbacks that were handed to `open`. Those come from the first call, made with the first
 * props, yet must reach the handlers of the latest render.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { render, screen } from '@testing-library/react-native';
import { today } from './dateFormat';
import { DatePickerField } from './DatePickerField';

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));
const open = jest.mocked(DateTimePickerAndroid.open);
const dismiss = jest.mocked(DateTimePickerAndroid.dismiss);

it('opens only once when the page re-renders, and calls the latest handlers', async () => {
  const [first, second, leave] = [jest.fn(), jest.fn(), jest.fn()];
  await render(<DatePickerField value={today()} onChange={first} onPressMaskIos={leave} />);
  await screen.rerender(
    <DatePickerField value="2001-02-03" onChange={second} onPressMaskIos={leave} />,
  );
  expect(open).toHaveBeenCalledTimes(1);

  const picker = open.mock.calls[0]?.[0];
  const nativeEvent = { timestamp: 0, utcOffset: 0 };
  // Months count from zero, so 11 is December, and the time of day is dropped: the result is
  // '1990-12-31'.
  picker?.onValueChange?.({ nativeEvent }, new Date(1990, 11, 31, 17, 45));
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([['1990-12-31']]);
  picker?.onDismiss?.();
  expect(leave).toHaveBeenCalledTimes(1);

  await screen.unmount();
  expect(dismiss).toHaveBeenCalledTimes(1);
  // Unmounting has aborted the signal, so a dismissal reported afterwards must not reach the page.
  picker?.onDismiss?.();
  expect(leave).toHaveBeenCalledTimes(1);
});
