/*
 * Registers `ReceiptPage` under the page name `Popup`, which lookups must use.
 */
import ReceiptPage from '#/receipts/ReceiptPage';
import TidalProduct from '#/receipts/wire/TidalProduct';
import type { Screens } from '../screens';

export const screens: Screens = { Popup: ReceiptPage, TidalProduct };
