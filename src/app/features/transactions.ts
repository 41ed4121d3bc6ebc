/*
 * Offers `MyTransaction` in the same `screens` shape as its sibling lists.
 */
import MyTransaction from '#/transactions/MyTransaction';
import type { Screens } from '../screens';

export const screens: Screens = { MyTransaction };
