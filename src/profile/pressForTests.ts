import { userEvent } from '@testing-library/react-native';

const { now } = Date;
let passed = 0;

/** Presses a control a second after the last press, so that it doesn't count as a double press. */
export function pressInTime(control: Parameters<typeof userEvent.press>[0]) {
  passed += 1000;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + passed);
  return userEvent.press(control);
}
