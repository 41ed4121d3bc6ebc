import Confirm from '#/payment/confirm/Confirm';
import NewOtp from '#/payment/confirm/NewOtp';
import ModeOfTransfer from '#/payment/method/ModeOfTransfer';
import ThankYouPage from '#/payment/result/ThankYouPage';
import TrustlyFailure from '#/payment/result/TrustlyFailure';
import Confirmation from '#/payment/summary/Confirmation';
import QuickwireProduct from '#/receipts/QuickwireProduct';
import ReceiptPage from '#/receipts/ReceiptPage';
import TidalProduct from '#/receipts/wire/TidalProduct';
import SelectAccountDetails from '#/sendmoney/details/SelectAccountDetails';
import TransactionDetails from '#/sendmoney/details/TransactionDetails';
import MyTransaction from '#/transactions/MyTransaction';
import type { ScreensOf } from '../screens';

/** The pages of a transfer from its details to its receipt, which share most of their code. */
export const screens: ScreensOf<'payment'> = {
  Confirm,
  Confirmation,
  ModeOfTransfer,
  MyTransaction,
  NewOtp,
  Popup: ReceiptPage,
  QuickwireProduct,
  SelectAccountDetails,
  ThankYouPage,
  TidalProduct,
  TransactionDetails,
  TrustlyFailure,
};
