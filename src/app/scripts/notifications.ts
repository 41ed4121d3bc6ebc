/*
 * Maps the two page names of the `notifications` script to their components.
 */
import AllNotificationsPage from '#/chrome/AllNotificationsPage';
import ModelNotification from '#/chrome/ModelNotification';
import type { ScreensOf } from '../screens';

export const screens: ScreensOf<'notifications'> = { AllNotificationsPage, ModelNotification };
