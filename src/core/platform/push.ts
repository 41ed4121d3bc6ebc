import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

/** The part of a push message that the app uses. */
export interface PushMessage {
  messageId: string;
}

const channel = 'important message';

function isPush({ request: { trigger } }: Notifications.Notification) {
  return trigger !== null && 'type' in trigger && trigger.type === 'push';
}

/** Asks once for the permission to show notifications, and returns whether it is granted. */
export async function requestPushPermission(): Promise<boolean> {
  try {
    // Android asks only if the app has a notification channel.
    if (Platform.OS === 'android') {
      const importance = Notifications.AndroidImportance.HIGH;
      await Notifications.setNotificationChannelAsync(channel, { name: channel, importance });
    }
    const { granted, ios } = await Notifications.requestPermissionsAsync();
    return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
  } catch {
    return false;
  }
}

/** The push service's token for this installation; undefined if there is none. */
export async function getPushToken(): Promise<string | undefined> {
  try {
    const { data } = await Notifications.getDevicePushTokenAsync();
    return typeof data === 'string' ? data : undefined;
  } catch {
    return undefined;
  }
}

/** Whether pressing a push message started the app. Only the first call can return true. */
export function wasStartedByPush(): boolean {
  try {
    const response = Notifications.getLastNotificationResponse();
    Notifications.clearLastNotificationResponse();
    return response !== null && isPush(response.notification);
  } catch {
    return false;
  }
}

/** Calls back for push messages that arrive in the foreground. Returns the unsubscribe function. */
export function onPushMessage(listener: (message: PushMessage) => void): () => void {
  // In the foreground, the system shows only the app's own notifications, not push messages.
  Notifications.setNotificationHandler({
    handleNotification: async (notification) => {
      const shows = !isPush(notification);
      // Android drops the banner of a notification without sound.
      return {
        shouldShowBanner: shows,
        shouldShowList: shows,
        shouldPlaySound: shows,
        shouldSetBadge: false,
      };
    },
  });
  const subscription = Notifications.addNotificationReceivedListener((notification) => {
    if (isPush(notification)) listener({ messageId: notification.request.identifier });
  });
  return () => subscription.remove();
}

/** Shows a notification from the app itself at the top of the screen. */
export async function showLocalNotification(title: string, body: string): Promise<void> {
  try {
    const trigger = Platform.OS === 'android' ? { channelId: channel } : null;
    await Notifications.scheduleNotificationAsync({ content: { title, body }, trigger });
  } catch {
    // Nothing else depends on the notification.
  }
}

/** Calls back for presses on the app's own notifications. Returns the unsubscribe function. */
export function onLocalNotificationPress(listener: () => void): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
    if (!isPush(notification)) listener();
  });
  return () => subscription.remove();
}
