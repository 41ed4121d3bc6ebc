/*
 * Passes one push message and one local notification to the listeners registered with a mocked
 * `expo-notifications`, and checks that each kind reaches only its own callback. The check for a
 * start by push gets the same two as the last response, and null.
 */
import * as Notifications from 'expo-notifications';
import { onLocalNotificationPress, onPushMessage, wasStartedByPush } from './push';

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
}));

function notification(
  identifier: string,
  trigger: Notifications.NotificationTrigger,
): Notifications.Notification {
  const texts = { title: null, subtitle: null, body: null, categoryIdentifier: null };
  return {
    date: 0,
    request: { identifier, trigger, content: { ...texts, data: {}, sound: null } },
  };
}

const pushed = notification('p1', { type: 'push' });
/**
 * A null trigger is what marks a notification as the app's own here.
 */
const own = notification('o1', null);
const response = (of: Notifications.Notification) => ({ notification: of, actionIdentifier: 'x' });

test('push messages are distinguished from local notifications', () => {
  const [onMessage, onPress] = [jest.fn(), jest.fn()];
  onPushMessage(onMessage);
  onLocalNotificationPress(onPress);
  // Under the mock nothing arrives by itself, so the test takes the callbacks that were registered
  // last and calls them.
  const [receive] = jest.mocked(Notifications.addNotificationReceivedListener).mock.lastCall ?? [];
  const [press] =
    jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall ?? [];
  for (const arrived of [pushed, own]) {
    receive?.(arrived);
    press?.(response(arrived));
  }
  // The message id is the identifier of the notification's request; `o1` is filtered out.
  expect(onMessage.mock.calls).toEqual([[{ messageId: 'p1' }]]);
  // Both notifications are pressed, but only the press on `o1` counts.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  ['is true after a push message', response(pushed), true],
  ['is false after a local notification', response(own), false],
  ['is false without a notification', null, false],
])('wasStartedByPush %s', (_, last, result) => {
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(last);
  expect(wasStartedByPush()).toBe(result);
});
