/*
 * Describes a transfer in one sentence and lets a code dialog verify the password for it. The
 * dialog calls back into `send` to check a code or to request another, both for the transfer's
 * sender. Sending the transfer itself is left to the parent, through `onVerified`.
 */
import { twoDecimals, inCurrency } from '#/core/amounts';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { useMeasure } from '#/core/screen/useMeasure';
import { messages } from '#/core/tables/messages';
import { isSuccess, type MakeAPICall, type Request } from '#/core/transport/request';
import { gainIn } from '#/core/transfer/landingInfoBean';
import type { RecipientAccount } from '#/sendmoney/details/transactionDetailsRequests';
import { recipientText } from '#/sendmoney/details/transferDetails';
import { CodeDialog } from '#/ui/CodeDialog';
import { CODE_NOT_VERIFIED, type CodeRules } from '#/ui/codeRules';
import { isBelowLaptop } from '#/ui/styles/responsive';
import type { OtpTransfer } from './codeTransfer';
import { sendTransferCode, verifyTransferCode } from './confirmByCode';

interface Props {
  transfer: OtpTransfer;
  recipient: RecipientAccount;
  makeAPICall: MakeAPICall;
  /** Called when the code was right. */
  onVerified: () => void;
  onClose: () => void;
}

const rules: CodeRules = { validity: 900, closesWhenLost: true };

/** Asks for a transfer's one-time password. Send the first one before rendering this. */
export function TransactionOtpPopup({
  transfer,
  recipient,
  makeAPICall,
  onVerified,
  onClose,
}: Props) {
  const measure = useMeasure();
  const { sender, snapshot } = transfer;
  const paid = inCurrency(snapshot.currencyode, twoDecimals(snapshot.senderAmt));
  // The code is taken out first, so `gainIn` judges the price without it. If that finds no gain,
  // the note mentions the promo code's benefit in words, as the amount received doesn't include
  // it.
  const { promoCode, ...price } = snapshot.landingBeanObj ?? {};
  const extra =
    promoCode && !gainIn(price) ? `, plus the benefit of your promo code ${promoCode}` : '';
  const received = `INR ${twoDecimals(snapshot.receiverAmt)}${extra}`;
  // Throws on any status but success, so the dialog sees a rejected promise. A failed check shows
  // the fixed `CODE_NOT_VERIFIED` text, while a failed resend passes no `refusal` and keeps the
  // service's own message.
  const send = async (request: Request, refusal?: string) => {
    const { status, message } = await ask(makeAPICall, request, { isSilent: true });
    if (!isSuccess(status)) throw new Refusal(refusal ?? message);
  };
  return (
    <CodeDialog
      rules={rules}
      title={messages.VERIFY_WITH_OTP}
      text={messages.PLEASE_ENTER_6DIGIT_OTP}
      // Repeats the price, for which a narrow page has no room.
      note={`You send ${paid} to ${recipientText(recipient)}. The recipient gets ${received}.`}
      ids={{
        close: 'transaction_confirmation_otp_close',
        resend: 'transaction_confirmation_otp_resend',
        submit: 'transaction_confirmation_otp_submit',
      }}
      verify={(code) => send(verifyTransferCode(sender, code), CODE_NOT_VERIFIED)}
      onVerified={onVerified}
      resend={() => send(sendTransferCode(sender))}
      isStacked={isBelowLaptop(measure)}
      onClose={onClose}
    />
  );
}
