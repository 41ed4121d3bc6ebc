/*
 * Runs the notification functions against mocked push and navigation modules, with real calls to
 * the storage that is emptied before each test. The tests play the platform's part: they take the
 * listener registered last from its mock and call it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { navigate } from '#/core/navigation/NavigationService';
import * as push from '#/core/platform/push';
import {
  notificationListener,
  requestUserPermission,
  showIncomingMessages,
} from './notificationService';

jest.mock('#/core/navigation/NavigationService');
jest.mock('#/core/platform/push');
jest.mock('expo-notifications', () => ({}));

const stopMessages = jest.fn();
const stopPresses = jest.fn();
const { getPushToken, onLocalNotificationPress, onPushMessage } = jest.mocked(push);
const { requestPushPermission, showLocalNotification, wasStartedByPush } = jest.mocked(push);

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  // The function that `showIncomingMessages` returns calls both of these, so the mocks must return
  // functions.
  onPushMessage.mockReturnValue(stopMessages);
  onLocalNotificationPress.mockReturnValue(stopPresses);
});

/** Delivers push messages with these ids. */
const receive = (...ids: string[]) =>
  ids.forEach((messageId) => onPushMessage.mock.lastCall?.[0]({ messageId }));

test('each push message shows one notification, which opens the login when pressed', () => {
  const stop = showIncomingMessages();
  // The repeated "m1" is dropped, so three deliveries show two notifications.
  receive('m1', 'm1', 'm2');
  expect(showLocalNotification).toHaveBeenCalledTimes(2);
  expect(navigate).not.toHaveBeenCalled();

  onLocalNotificationPress.mock.lastCall?.[0]();
  expect(navigate).toHaveBeenCalledWith('Registration');

  stop();
  expect(stopMessages).toHaveBeenCalled();
  expect(stopPresses).toHaveBeenCalled();
  // A new subscription starts with no seen ids, so "m1" shows again and the total rises from two
  // to three.
  showIncomingMessages();
  receive('m1');
  expect(showLocalNotification).toHaveBeenCalledTimes(3);
});

test.each([
  ['opens the login after a start by push message', true, 1],
  ['opens no page after any other start', false, 0],
])('the app %s', (_case, byPush, times) => {
  wasStartedByPush.mockReturnValue(byPush);
  notificationListener();
  expect(navigate).toHaveBeenCalledTimes(times);
});

test('the push token is stored unencrypted as soon as there is one', async () => {
  // Round one is refused permission, round two gets no token, and round three stores one. Round
  // four finds it stored and doesn't ask again, hence two calls of `getPushToken`.
  requestPushPermission.mockResolvedValueOnce(false).mockResolvedValue(true);
  getPushToken.mockResolvedValueOnce(undefined).mockResolvedValue('token');
  for (const kept of [null, null, 'token', 'token']) {
    await requestUserPermission();
    expect(await AsyncStorage.getItem('fcmToken')).toBe(kept);
  }
  expect(getPushToken).toHaveBeenCalledTimes(2);
});
