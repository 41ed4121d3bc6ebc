/*
 * The mocked permission request grants only once a channel has been set, so this fails if
 * `requestPushPermission` asks first.
 */
import { requestPushPermission } from './push';

let mockHasChannel = false;

jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => {
    mockHasChannel = true;
  },
  requestPermissionsAsync: async () => ({ granted: mockHasChannel }),
}));

test('the notification channel is created before the permission is requested', async () => {
  expect(await requestPushPermission()).toBe(true);
});
