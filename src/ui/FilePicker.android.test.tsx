/*
 * Checks when a press on `FilePicker` asks Android for storage permission, and whether the
 * document picker opens afterwards. Each row gives a system version and the outcome of the
 * request; the test then counts the calls and callbacks that follow.
 */
import { PermissionsAndroid, Platform, Text } from 'react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import { FilePicker } from './FilePicker';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));

const { GRANTED, DENIED } = PermissionsAndroid.RESULTS;
const handlers = { onPress: jest.fn(), getPermissions: jest.fn(), permissionError: jest.fn() };

const failure = new Error('no activity');

it.each([
  { version: 33, answer: undefined, opens: true },
  { version: 32, answer: GRANTED, opens: true },
  { version: 32, answer: DENIED, opens: false },
  { version: 32, answer: failure, opens: false },
])('asks for storage permission only if Android needs it: $version, $answer', async (given) => {
  const { version, answer, opens } = given;
  jest.clearAllMocks();
  Object.defineProperty(Platform, 'Version', { value: version, configurable: true });
  // Only the opening is counted, so the picker can report a cancelled choice.
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: true, assets: null });
  const request = jest.spyOn(PermissionsAndroid, 'request');
  if (answer === failure) request.mockRejectedValue(failure);
  else request.mockResolvedValue(answer === GRANTED ? GRANTED : DENIED);

  await render(
    <FilePicker {...handlers} selectedData={jest.fn()}>
      <Text>Upload</Text>
    </FilePicker>,
  );
  await fireEvent.press(screen.getByText('Upload'));
  // The press doesn't wait for the permission request, so its pending promises must settle before
  // the counts.
  await new Promise(process.nextTick);

  expect(request).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(getDocumentAsync).toHaveBeenCalledTimes(opens ? 1 : 0);
  expect(handlers.onPress).toHaveBeenCalledTimes(1);
  const isAnswered = answer === GRANTED || answer === DENIED;
  // A rejected request reaches `permissionError` alone. With version 33 nothing is requested, so
  // neither callback runs.
  expect(handlers.getPermissions.mock.calls).toEqual(isAnswered ? [[answer]] : []);
  expect(handlers.permissionError.mock.calls).toEqual(answer === failure ? [[failure]] : []);
});
