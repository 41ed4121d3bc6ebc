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

/** Asks for permission to show notifications, and stores the device's push token. */
export async function requestUserPermission(): Promise<void> {
  try {
    if (!(await requestPushPermission()) || (await keyValueStore.getItem(tokenKey))) return;
    const token = await getPushToken();
    if (token) await keyValueStore.setItem(tokenKey, token);
  } catch {
    // The next visit to the landing page tries again.
  }
}

/** Opens the login if the app was started by pressing a push message. */
export function notificationListener(): void {
  if (wasStartedByPush()) openMyApp();
}

/**
 * Shows each push message that arrives in the foreground, once; pressing it opens the login.
 * Returns the function that unsubscribes.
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
