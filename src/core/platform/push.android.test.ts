import { requestPushPermission } from './push';

let mockHasChannel = false;

jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => {
    mockHasChannel = true;
  },
  requestPermissionsAsync: async () => ({ granted: mockHasChannel }),
}));

test('the permission is asked for once there is a channel for the messages', async () => {
  expect(await requestPushPermission()).toBe(true);
});
