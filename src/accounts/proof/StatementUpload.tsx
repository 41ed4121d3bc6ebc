import { Component } from 'react';
import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { type Customer, readCustomer } from '#/core/customer';
import { forgetUploaded } from '#/core/platform/customerTraces';
import { sendChange } from '#/core/screen/changes';
import { errorToast, showFailure, USUAL_FAILURE } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { getParsedDate } from '#/ui/dateFormat';
import type { PickedFile } from '#/ui/pickFile';
import { AccountVerificationPopup } from './AccountVerificationPopup';
import { BankStatementUploadPopup } from './BankStatementUploadPopup';
import { initiateMyAccount } from './proofRequests';
import { statementDetails, statementForm } from './statementDetails';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  account: AccountVerificationTarget;
  /** "newuser" for an account that was never verified. */
  customerType?: string;
  /** The date sent with the statement; today by default. */
  date?: string;
  /** Returns the customer's login as the service expects it here; the user id by default. */
  loginOf?: (customer: Customer) => string | undefined;
  /** Called when the customer closes the dialog without uploading a statement. */
  onCancel: () => void;
  /** Called when the customer closes the message that the statement was accepted. */
  onDone: () => void;
  /** Called after a failed upload, or if the page was left; a toast reports the result. */
  onFail: () => void;
}

type State =
  | { step: 'choosing'; refusal?: string }
  | { step: 'sending' }
  | { step: 'accepted'; message: string };

/** Uploads a bank statement from the customer. Render it only while a statement is needed. */
export class StatementUpload extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { step: 'choosing' };

  send = async (file: PickedFile) => {
    const { makeAPICall, account, date, loginOf, onFail } = this.props;
    this.setState({ step: 'sending' });
    const customer = await readCustomer();
    const details = statementDetails(account, {
      login: loginOf ? loginOf(customer) : customer.userId,
      custId: customer.custId,
      date: date ?? getParsedDate(new Date()),
    });
    try {
      const request = initiateMyAccount(statementForm(file, details));
      const reply = await sendChange(makeAPICall, request);
      const { displayaction, message } = reply;
      const done = message || 'Your bank statement has been uploaded.';
      const isAccepted = displayaction === 'YODsuccess';
      if (isAccepted) forgetUploaded(request.payload);
      if (makeAPICall.visits?.isAway) {
        this.context.ShowToast(isAccepted ? { message: done } : errorToast(message));
        onFail();
      } else if (isAccepted) {
        this.setState({ step: 'accepted', message: done });
      } else {
        this.setState({ step: 'choosing', refusal: message || USUAL_FAILURE });
      }
    } catch (failure) {
      showFailure(this.context, failure);
      onFail();
    }
  };

  override render() {
    const { customerType, onCancel, onDone, measure } = this.props;
    const { state } = this;
    if (state.step === 'sending') return null;
    if (state.step === 'accepted') {
      return (
        <AccountVerificationPopup
          isSuccess
          message={state.message}
          onClose={onDone}
          measure={measure}
        />
      );
    }
    return (
      <BankStatementUploadPopup
        isNew={customerType === 'newuser'}
        refusal={state.refusal}
        onClose={onCancel}
        onSubmit={this.send}
        measure={measure}
      />
    );
  }
}
