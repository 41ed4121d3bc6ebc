import { navigate } from '#/core/navigation/NavigationService';
import { keyValueStore } from '#/core/platform/keyValueStore';
import {
  getPushToken,
  onLocalNotificationPress,
  onPushMessage,
  requestPushPermission,
  showLocalNotification,
  wasStartedByPush,
} from '#/core/platform/push';

const tokenKey = 'fcmToken';

const openMyApp = () => navigate('Registration');

/** Asks for the permission to show messages, and keeps the name that the push platform gives the device. */
export async function requestUserPermission(): Promise<void> {
  try {
    if (!(await requestPushPermission()) || (await keyValueStore.getItem(tokenKey))) return;
    const token = await getPushToken();
    if (token) await keyValueStore.setItem(tokenKey, token);
  } catch {
    // The next visit to the landing page tries again.
  }
}

/** A message whose press has started the app leads to the login. */
export function notificationListener(): void {
  if (wasStartedByPush()) openMyApp();
}

/**
 * Shows each push message that arrives while the app is in front, once; a press leads to the login.
 * Returns the way to stop it.
 */
export function showIncomingMessages(): () => void {
  const seenNotificationIds = new Set<string>();
  const stopMessages = onPushMessage(({ messageId }) => {
    if (seenNotificationIds.has(messageId)) return;
    seenNotificationIds.add(messageId);
    void showLocalNotification(
      'Tarvelo Europe',
      'You are getting Headsup notification in this app!',
    );
  });
  const stopPresses = onLocalNotificationPress(openMyApp);
  return () => {
    stopMessages();
    stopPresses();
  };
}
