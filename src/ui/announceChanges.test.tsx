/*
 * Renders an input with a series of errors and compares the texts that were passed to the screen
 * reader.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { InputField } from './InputField';

test('an iPhone reads out an error when it appears and when it changes', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  // The repeated message must stay silent, so just the second and fourth entries are expected.
  const errors = [undefined, 'Please enter city', 'Please enter city', 'Please enter a valid city'];
  await render(<InputField placeholder="City" />);
  for (const error of errors)
    await screen.rerender(<InputField placeholder="City" error={error} />);
  expect(announce.mock.calls.map(([text]) => text)).toEqual([errors[1], errors[3]]);
});
