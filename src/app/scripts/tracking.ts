/*
 * Maps the two page names of the `tracking` script to their components.
 */
import TrackConnection from '#/transactions/tracking/TrackConnection';
import TrackTransfer from '#/transactions/tracking/TrackTransfer';
import type { ScreensOf } from '../screens';

export const screens: ScreensOf<'tracking'> = { TrackConnection, TrackTransfer };
