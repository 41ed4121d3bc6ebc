import { twoDecimals, inCurrency } from '#/core/amounts';
import type { Customer } from '#/core/customer';
import { ask, ignoreRequestFailure } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { removePrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { serviceNames } from '#/core/tables/serviceNames';
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, post, type MakeAPICall } from '#/core/transport/request';
import { askToRegister } from '#/payment/confirmation';
import type { Standing } from '#/payment/TransferStandingNotice';
import { CHECK_FAILED, CONFIRMATION_REFUSED } from '#/payment/method/sendTransfer';
import { forgetPayment } from '#/payment/payments';
import {
  forgetSentTransfer,
  saveSentTransfer,
  markSentTransferRegistered,
  acknowledgeSentTransfer,
  wasSent,
} from '#/payment/sentTransfers';
import {
  recipientId,
  recipientsOf,
  selectRecipientList,
  type PreTransactionAnswer,
  type RecipientAccount,
} from '#/sendmoney/details/transactionDetailsRequests';
import { priceByCheck, recipientListProduct } from '#/sendmoney/details/transferDetails';
import { readSchedule } from './codeSchedule';
import { contentOfOtpTransfer, type OtpTransfer } from './codeTransfer';
import { codeCheckObject, codeConfirmObject } from './codeTransferObjects';

const regflag = 'Step5OTP';

/** Sends the customer a one-time password for a transfer. */
export const sendTransferCode = ({ sessionId, name, userId }: Customer) =>
  post(
    '/moneytransfer/SendOTPOthersStep5',
    { sessionId, custName: name, email: '', userId: encodeBase64(userId), regflag },
    serviceNames.TRANSACTION_SEND_OTP,
  );

export const verifyTransferCode = ({ sessionId, userId }: Customer, code: string) =>
  post(
    // The service's own spelling.
    '/moneytransfer/VerifyOTPOthersSte5',
    {
      sessionId,
      otp: encodeBase64(code),
      userId: encodeBase64(userId?.toUpperCase()),
      regflag,
    },
    serviceNames.TRANSACTION_VERIFY_OTP,
  );

/** Looks up the recipient, of whom the device stores only the id. */
export async function fetchRecipient(
  makeAPICall: MakeAPICall,
  { sender, snapshot, recipientId: id }: OtpTransfer,
): Promise<RecipientAccount> {
  const request = selectRecipientList(recipientListProduct(snapshot.productId), sender);
  const { result } = await ask(makeAPICall, request);
  const recipient = recipientsOf(result).find((row) => recipientId(row.BENEID) === recipientId(id));
  if (!recipient) throw new Refusal('We could not find the recipient. Please choose one again.');
  return recipient;
}

const checkTransfer = (transfer: OtpTransfer) =>
  readSchedule(transfer.chosen).isRecurring
    ? post<PreTransactionAnswer>(
        '/signup/confirmRecurringTransaction',
        codeCheckObject(transfer),
        serviceNames.CONFIRM_PRE_RECURRING_TRANSACTION,
      )
    : post<PreTransactionAnswer>(
        '/signup/confirmOnetimeTransaction',
        codeCheckObject(transfer),
        serviceNames.CONFIRM_PRE_ONE_TIME_TRANSACTION,
      );

/** Returns the price from the service's check if it's worse than the one the customer has seen. */
function worsePrice(
  { snapshot }: OtpTransfer,
  checked: PreTransactionAnswer,
): LandingInfoBean | undefined {
  const bean = priceByCheck(snapshot.landingBeanObj ?? {}, checked);
  const costsMore = Number(bean.l_fcyAmtWtChrgs) > Number(snapshot.senderAmt);
  const givesLess = Number(bean.l_lcyAmtWtChrgs) < Number(snapshot.receiverAmt);
  return costsMore || givesLess ? bean : undefined;
}

/** The state of the transfer, or why the service refused it after the check. */
type Outcome = { standing: Standing } | { refusal: string };

/** Checks and confirms a transfer. Throws a `Refusal` if the check fails or the price is worse. */
export async function confirmByCode(
  makeAPICall: MakeAPICall,
  transfer: OtpTransfer,
): Promise<Outcome> {
  const checked = await ignoreRequestFailure(ask(makeAPICall, checkTransfer(transfer)));
  if (!checked || !isSuccess(checked.status)) throw new Refusal(checked?.message || CHECK_FAILED);
  const worse = worsePrice(transfer, checked);
  if (worse) {
    storePrefData(StorageKey.PREF_CURRENCY_CON, snapshotOf(worse));
    const paid = inCurrency(transfer.snapshot.currencyode, twoDecimals(worse.l_fcyAmtWtChrgs));
    const received = `INR ${twoDecimals(worse.l_lcyAmtWtChrgs)}`;
    throw new Refusal(
      `The price has changed: you now send ${paid}, and the recipient gets ${received}. Please confirm the transfer again.`,
    );
  }

  const content = contentOfOtpTransfer(transfer);
  if (await wasSent(content)) return { standing: 'sentBefore' };
  // Reloading the page, or coming back to it, must not offer the transfer a second time.
  await removePrefData(StorageKey.PREF_CURRENCY_CON);
  void forgetPayment();
  const sent = await saveSentTransfer(transfer.sender.custId, content);
  const payload = codeConfirmObject(transfer, checked);
  const confirmed = await ignoreRequestFailure(askToRegister(makeAPICall, payload));
  if (!confirmed) return { standing: 'unknown' };
  const isLeft = makeAPICall.visits?.isAway;
  if (isSuccess(confirmed.status)) {
    void markSentTransferRegistered(sent, confirmed.trackNo);
    // Customers who have left the page still need the reminder.
    if (!isLeft) void acknowledgeSentTransfer(sent.id);
    return { standing: 'registered' };
  }
  void forgetSentTransfer(sent);
  // A customer who has left the page may have started another transfer.
  if (!isLeft) storePrefData(StorageKey.PREF_CURRENCY_CON, transfer.snapshot);
  return { refusal: confirmed.message || CONFIRMATION_REFUSED };
}
