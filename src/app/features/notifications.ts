/*
 * Holds the two notification screens, whose components stand under `#/chrome` instead.
 */
import AllNotificationsPage from '#/chrome/AllNotificationsPage';
import ModelNotification from '#/chrome/ModelNotification';
import type { Screens } from '../screens';

export const screens: Screens = { AllNotificationsPage, ModelNotification };
