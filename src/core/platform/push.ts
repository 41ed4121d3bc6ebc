import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

/** What the app reads of a push message. */
export interface PushMessage {
  messageId: string;
}

const channel = 'important message';

function isPush({ request: { trigger } }: Notifications.Notification) {
  return trigger !== null && 'type' in trigger && trigger.type === 'push';
}

/** Asks the customer for the permission to show messages, the first time; true when it is given. */
export async function requestPushPermission(): Promise<boolean> {
  try {
    // Android asks only for an app that has a channel for its messages.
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

/** The token under which the push platform knows this installation, or nothing when it gives none. */
export async function getPushToken(): Promise<string | undefined> {
  try {
    const { data } = await Notifications.getDevicePushTokenAsync();
    return typeof data === 'string' ? data : undefined;
  } catch {
    return undefined;
  }
}

/** Whether a press on a push message started the app; says so once. */
export function wasStartedByPush(): boolean {
  try {
    const response = Notifications.getLastNotificationResponse();
    Notifications.clearLastNotificationResponse();
    return response !== null && isPush(response.notification);
  } catch {
    return false;
  }
}

/** Calls back for every push message that arrives while the app is in front; returns the way to stop it. */
export function onPushMessage(listener: (message: PushMessage) => void): () => void {
  // The platform shows no push message itself then, only what the app shows.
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

/** Shows a notification of the app's own at the top of the screen. */
export async function showLocalNotification(title: string, body: string): Promise<void> {
  try {
    const trigger = Platform.OS === 'android' ? { channelId: channel } : null;
    await Notifications.scheduleNotificationAsync({ content: { title, body }, trigger });
  } catch {
    // A notification that cannot be shown changes nothing else.
  }
}

/** Calls back when the customer presses a notification of the app's own; returns the way to stop it. */
export function onLocalNotificationPress(listener: () => void): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
    if (!isPush(notification)) listener();
  });
  return () => subscription.remove();
}
