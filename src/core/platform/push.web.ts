/*
 * Browser counterparts with the same signatures: permission is refused, there is no token,
 * listeners are never called, and the unsubscribe functions do nothing.
 */
import type { PushMessage } from './push';

/** The web app gets no push messages. */
export const requestPushPermission = async () => false;

export const getPushToken = async (): Promise<string | undefined> => undefined;

export const wasStartedByPush = () => false;

export const onPushMessage = (_listener: (message: PushMessage) => void) => () => {};

export const showLocalNotification = async (_title: string, _body: string) => {};

export const onLocalNotificationPress = (_listener: () => void) => () => {};
