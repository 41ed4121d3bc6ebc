import { userEvent } from '@testing-library/react-native';

const { now } = Date;
let passed = 0;

/** Presses with time before it: a second press that comes at once belongs to the first. */
export function pressInTime(control: Parameters<typeof userEvent.press>[0]) {
  passed += 1000;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + passed);
  return userEvent.press(control);
}
