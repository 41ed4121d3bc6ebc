/*
 * Drives the popup calendar through a mocked one whose only control goes back a year. Days passed
 * on the way must stay inside the popup until OK, and an untouched popup must still offer a
 * permitted day. The import's `mock` prefix lets the hoisted `jest.mock` factory refer to it.
 */
import * as mockNative from 'react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DateField } from './DateField';
import { DatePickerField } from './DatePickerField';

// Stands in for the native calendar: each press goes back a year.
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: jest.fn(({ value, onValueChange }: Calendar) => {
    // Counts from the value the popup passes back in, so two presses reach 1998 only if each day
    // is stored: 2000-01-01, 1999-05-06, 1998-05-06.
    const yearBefore = new Date(value.getFullYear() - 1, 4, 6, 17);
    return (
      <mockNative.Text onPress={() => onValueChange({}, yearBefore)}>A year back</mockNative.Text>
    );
  }),
}));
interface Calendar {
  value: Date;
  onValueChange: (event: object, date: Date) => void;
}

it('reports a day only when the customer presses OK', async () => {
  const onChange = jest.fn();
  await render(<DatePickerField value="2000-01-01" onChange={onChange} />);
  await fireEvent.press(screen.getByText('A year back'));
  await fireEvent.press(screen.getByText('A year back'));
  expect(onChange).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('OK'));
  expect(onChange.mock.calls).toEqual([['1998-05-06']]);
});

it('opens on a day that can be chosen', async () => {
  const onChange = jest.fn();
  const latest = '2006-03-01';
  await render(<DateField label="Born" value="" maximumDate={latest} onChange={onChange} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Born' }));
  await fireEvent.press(screen.getByText('OK'));
  // The value is empty and today lies after the limit, so OK alone has to report the limit itself.
  expect(onChange.mock.calls).toEqual([[latest]]);
});
