import ModeOfTransfer from '#/payment/method/ModeOfTransfer';
import ThankYouPage from '#/payment/result/ThankYouPage';
import TrustlyFailure from '#/payment/result/TrustlyFailure';
import Confirmation from '#/payment/summary/Confirmation';
import QuickwireProduct from '#/receipts/QuickwireProduct';
import type { Screens } from '../screens';

export const screens: Screens = {
  Confirmation,
  ModeOfTransfer,
  QuickwireProduct,
  ThankYouPage,
  TrustlyFailure,
};
