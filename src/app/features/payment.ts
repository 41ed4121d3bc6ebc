/*
 * Collects the screens for confirming a payment, choosing its method and showing its result in one
 * list. `QuickwireProduct` belongs to it too, although its component stands with the receipts.
 */
import Confirm from '#/payment/confirm/Confirm';
import NewOtp from '#/payment/confirm/NewOtp';
import ModeOfTransfer from '#/payment/method/ModeOfTransfer';
import ThankYouPage from '#/payment/result/ThankYouPage';
import TrustlyFailure from '#/payment/result/TrustlyFailure';
import Confirmation from '#/payment/summary/Confirmation';
import QuickwireProduct from '#/receipts/QuickwireProduct';
import type { Screens } from '../screens';

export const screens: Screens = {
  Confirm,
  Confirmation,
  ModeOfTransfer,
  NewOtp,
  QuickwireProduct,
  ThankYouPage,
  TrustlyFailure,
};
