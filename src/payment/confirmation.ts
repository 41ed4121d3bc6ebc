import type { AppContextValue } from '#/core/AppContext';
import { ask, RequestFailure, type AskOptions } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import type { ConfirmTransactionAnswer } from './confirmTransactionAnswer';
import { confirmTransactionObject, type TransferToConfirm } from './confirmTransactionObject';
import { confirmTransaction } from './paymentRequests';
import { forgetPayment } from './payments';
import { forgetSentTransfer, keepSentTransfer, nameSentTransfer } from './sentTransfers';

/**
 * A transfer whose confirmation has gone out. Whatever becomes of the answer, it is
 * not confirmed again.
 */
export interface Confirmation {
  transfer: TransferToConfirm;
  /** Fails when it got lost. */
  answer: Promise<ConfirmTransactionAnswer>;
  /** What is known of it; a refused transfer has no confirmation any more. */
  standing: 'underway' | 'registered' | 'unknown';
}

declare module '#/core/transfer/newTransfer' {
  interface TransferChoices {
    confirmation?: Confirmation;
  }
}

/** The confirmation of the transfer in the context; one of an earlier transfer says nothing of it. */
export function confirmationOf(context: AppContextValue): Confirmation | undefined {
  const { confirmation, selectedRecipientAccount: recipient, purposeId } = context;
  const sent = confirmation?.transfer;
  const isSame =
    sent?.context.selectedRecipientAccount?.BENEID === recipient?.BENEID &&
    sent?.context.purposeId === purposeId &&
    sent?.bean.l_fcyAmtWtChrgs === context.landingInfoBeanObj?.l_fcyAmtWtChrgs;
  return isSame ? confirmation : undefined;
}

/** What is sent to whom, by which the device remembers a transfer. */
export const contentOf = ({ context, bean }: Pick<TransferToConfirm, 'context' | 'bean'>) => ({
  amount: bean.l_fcyAmtWtChrgs,
  recipient: context.selectedRecipientAccount?.BENEID,
});

/** For who has left the page that would have told why a transfer was not registered. */
export const refusalToast = (message?: string) =>
  errorToast(`Your transfer was refused. ${message ?? ''}`.trim());

/**
 * Sends a confirmation, and waits for its answer also when the page is left. One that does not say whether the
 * transfer is registered counts as lost: only a refusal lets a customer send the transfer again.
 */
export async function askToRegister(
  makeAPICall: MakeAPICall,
  payload: Parameters<typeof confirmTransaction>[0],
  options?: Pick<AskOptions, 'isSilent'>,
): Promise<ConfirmTransactionAnswer> {
  const request = confirmTransaction(payload);
  const answer = await ask(makeAPICall, request, { ...options, runsToEnd: true });
  const { status, message, trackNo } = answer;
  const isRefused = !trackNo && (status || message);
  if (!isSuccess(status) && !isRefused) throw new RequestFailure({});
  return answer;
}

/** Has the service register a transfer. The answer finds its place also when the page has been left. */
export async function confirm(
  makeAPICall: MakeAPICall,
  transfer: TransferToConfirm,
): Promise<Confirmation> {
  const { setContext, ShowToast } = transfer.context;
  void forgetPayment();
  const sent = await keepSentTransfer(transfer.sender.custId, contentOf(transfer));
  const payload = confirmTransactionObject(transfer);
  const answer = askToRegister(makeAPICall, payload, { isSilent: true });
  const ifOnPage = makeAPICall.visits?.begin(() => {}) ?? ((goOn) => goOn());
  const confirmation: Confirmation = { transfer, answer, standing: 'underway' };
  setContext({ confirmation });
  // By then the context may hold another transfer.
  const become = (changed?: Confirmation) =>
    setContext((context) =>
      context.confirmation === confirmation ? { confirmation: changed } : {},
    );
  answer.then(
    ({ status, trackNo, message }) => {
      const isRegistered = isSuccess(status);
      void (isRegistered ? nameSentTransfer(sent, trackNo) : forgetSentTransfer(sent));
      become(isRegistered ? { ...confirmation, standing: 'registered' } : undefined);
      if (isRegistered) return;
      // The page tells of a refusal, unless it was left.
      let isLeft = true;
      ifOnPage(() => (isLeft = false));
      if (isLeft) ShowToast(refusalToast(message));
    },
    (failure: unknown) => {
      // After a sign-out there is nobody to tell.
      if (failure instanceof RequestFailure) become({ ...confirmation, standing: 'unknown' });
    },
  );
  return confirmation;
}
