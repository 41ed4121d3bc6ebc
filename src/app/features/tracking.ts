/*
 * Lets both tracking screens arrive with a single import of this module.
 */
import TrackConnection from '#/transactions/tracking/TrackConnection';
import TrackTransfer from '#/transactions/tracking/TrackTransfer';
import type { Screens } from '../screens';

export const screens: Screens = { TrackConnection, TrackTransfer };
