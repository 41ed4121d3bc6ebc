import type { AppContextValue } from '#/core/AppContext';
import { ask, RequestFailure, type AskOptions } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import type { ConfirmTransactionAnswer } from './confirmTransactionAnswer';
import { confirmTransactionObject, type TransferToConfirm } from './confirmTransactionObject';
import { confirmTransaction } from './paymentRequests';
import { forgetPayment } from './payments';
import { forgetSentTransfer, saveSentTransfer, markSentTransferRegistered } from './sentTransfers';

/**
 * A transfer whose confirmation has been sent. It isn't confirmed again unless the service refuses
 * it, even if the response is lost.
 */
export interface Confirmation {
  transfer: TransferToConfirm;
  /** Rejects if the response is lost. */
  answer: Promise<ConfirmTransactionAnswer>;
  /** A refused transfer has no confirmation any more. */
  standing: 'underway' | 'registered' | 'unknown';
}

declare module '#/core/transfer/newTransfer' {
  interface TransferChoices {
    confirmation?: Confirmation;
  }
}

/** Returns the confirmation of the transfer in the context, ignoring an earlier transfer's. */
export function confirmationOf(context: AppContextValue): Confirmation | undefined {
  const { confirmation, selectedRecipientAccount: recipient, purposeId } = context;
  const sent = confirmation?.transfer;
  const isSame =
    sent?.context.selectedRecipientAccount?.BENEID === recipient?.BENEID &&
    sent?.context.purposeId === purposeId &&
    sent?.bean.l_fcyAmtWtChrgs === context.landingInfoBeanObj?.l_fcyAmtWtChrgs;
  return isSame ? confirmation : undefined;
}

/** What is sent to whom: identifies a sent transfer on the device. */
export const contentOf = ({ context, bean }: Pick<TransferToConfirm, 'context' | 'bean'>) => ({
  amount: bean.l_fcyAmtWtChrgs,
  recipient: context.selectedRecipientAccount?.BENEID,
});

/** For customers who have left the page that would have told them why a transfer was refused. */
export const refusalToast = (message?: string) =>
  errorToast(`Your transfer was declined. ${message ?? ''}`.trim());

/**
 * Sends a confirmation, and waits for the response even after the page is left. Only a refusal lets
 * the customer send the transfer again, so an unclear response counts as lost.
 */
export async function askToRegister(
  makeAPICall: MakeAPICall,
  payload: Parameters<typeof confirmTransaction>[0],
  options?: Pick<AskOptions, 'isSilent'>,
): Promise<ConfirmTransactionAnswer> {
  const request = confirmTransaction(payload);
  const answer = await ask(makeAPICall, request, { ...options, outlivesPage: true });
  const { status, message, trackNo } = answer;
  const isRefused = !trackNo && (status || message);
  if (!isSuccess(status) && !isRefused) throw new RequestFailure({});
  return answer;
}

/** Registers a transfer with the service. The response is handled even after the page is left. */
export async function confirm(
  makeAPICall: MakeAPICall,
  transfer: TransferToConfirm,
): Promise<Confirmation> {
  const { setContext, ShowToast } = transfer.context;
  void forgetPayment();
  const sent = await saveSentTransfer(transfer.sender.custId, contentOf(transfer));
  const payload = confirmTransactionObject(transfer);
  const answer = askToRegister(makeAPICall, payload, { isSilent: true });
  const ifOnPage = makeAPICall.visits?.begin(() => {}) ?? ((goOn) => goOn());
  const confirmation: Confirmation = { transfer, answer, standing: 'underway' };
  setContext({ confirmation });
  // The context may hold another transfer by the time the response arrives.
  const become = (changed?: Confirmation) =>
    setContext((context) =>
      context.confirmation === confirmation ? { confirmation: changed } : {},
    );
  answer.then(
    ({ status, trackNo, message }) => {
      const isRegistered = isSuccess(status);
      void (isRegistered ? markSentTransferRegistered(sent, trackNo) : forgetSentTransfer(sent));
      become(isRegistered ? { ...confirmation, standing: 'registered' } : undefined);
      if (isRegistered) return;
      // The page reports a refusal itself, unless it was left.
      let isLeft = true;
      ifOnPage(() => (isLeft = false));
      if (isLeft) ShowToast(refusalToast(message));
    },
    (failure: unknown) => {
      // Any other failure means that the customer has signed out: there is nobody to tell.
      if (failure instanceof RequestFailure) become({ ...confirmation, standing: 'unknown' });
    },
  );
  return confirmation;
}
