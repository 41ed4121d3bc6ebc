import type { AppContextValue } from '#/core/AppContext';
import { type Customer, readCustomer } from '#/core/customer';
import type { AppNavigation } from '#/core/navigation/types';
import { ask } from '#/core/screen/ask';
import { sendChange } from '#/core/screen/changes';
import { errorToast } from '#/core/screen/failures';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { GetMyRecipientList } from './list/recipientListRequests';
import type { addBeneAccountDisbursement, AddReply, NewRecipient } from './recipientRequests';

/** Shown if the customer has corrected a recipient that the service had already added. */
const ADDED_BEFORE =
  'This recipient was already added with the earlier details. To change them, please delete the recipient and add it again.';

/** The nickname doesn't count, as a suggestion may have changed it since. */
const isSameRecipient = (one: NewRecipient, other?: NewRecipient) =>
  JSON.stringify({ ...one, nickName: '' }) === JSON.stringify({ ...other, nickName: '' });

/** Adds the recipients of a page, each only once. An addition continues after the page is left. */
export class RecipientAddition {
  /** The recipient sent without a response so far: the service may have added it already. */
  private unanswered?: NewRecipient;

  constructor(private readonly makeAPICall: MakeAPICall) {}

  /** Whether it's unknown if this account was added. The next `add` then looks for it first. */
  isOpen(accountNumber: string) {
    return this.unanswered?.accountNumber === accountNumber;
  }

  async add(
    recipient: NewRecipient,
    request: typeof addBeneAccountDisbursement,
  ): Promise<AddReply> {
    const owner = await readCustomer();
    if (this.isOpen(recipient.accountNumber) && (await this.isThere(owner))) {
      return isSameRecipient(recipient, this.unanswered)
        ? { status: 'success' }
        : { status: 'error', message: ADDED_BEFORE };
    }
    this.unanswered = recipient;
    const reply = await sendChange(this.makeAPICall, request(owner, recipient));
    this.unanswered = undefined;
    return reply;
  }

  private async isThere({ custId, instId }: Customer) {
    const { result } = await ask(this.makeAPICall, GetMyRecipientList(custId, instId));
    return rowsOf(result, ['ACCNO', 'NICKNAME']).some(
      ({ ACCNO, NICKNAME }) =>
        ACCNO === this.unanswered?.accountNumber && NICKNAME === this.unanswered?.nickName,
    );
  }
}

interface Screen {
  props: { makeAPICall: MakeAPICall; navigation: AppNavigation };
  context: AppContextValue;
}

/**
 * Reports the result of an addition, even if the customer has left the page. If it succeeded while
 * they were still there, takes them back to where they started. Returns true if it succeeded.
 */
export function endAddition(
  { props, context }: Screen,
  { status, message, description }: AddReply,
): boolean {
  const { from, setContext, ShowToast } = context;
  if (!isSuccess(status)) {
    ShowToast(errorToast(status === 'error' ? message : description || message));
    return false;
  }
  const isAway = props.makeAPICall.visits?.isAway;
  const isTransfer = from === 'selectAccountDetails';
  if (!isAway) {
    setContext({ from: '' });
    props.navigation.navigate(isTransfer ? 'SelectAccountDetails' : 'MyRecipientList');
  }
  // The transfer's page shows the new recipient itself.
  if (isAway || !isTransfer) ShowToast({ message: message || 'The recipient has been added.' });
  return true;
}
