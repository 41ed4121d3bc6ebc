import { readCustomer } from '#/core/customer';
import { tryAsk } from '#/core/screen/ask';
import type { Form } from '#/core/screen/form';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { messages } from '#/core/tables/messages';
import {
  isSuccess,
  type ApiResponse,
  type MakeAPICall,
  type Request,
} from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { checkAccount } from '#/recipients/checkAccount';
import type { RecipientAddition } from '#/recipients/RecipientAddition';
import {
  dupicateReceipentNickNameCheck,
  getNickName,
  ifscCodeCheck,
  type RecipientBank,
} from '#/recipients/recipientRequests';
import { ifscPattern } from '#/recipients/recipientValidators';
import {
  branchOf,
  isSameAccount,
  type Entries,
  type FoundBranch,
  type RecipientForm,
} from './newRecipient';

interface Screen {
  readonly props: { makeAPICall: MakeAPICall };
  readonly state: { form: Form<Entries> };
  readonly form: RecipientForm;
  readonly additions: RecipientAddition;
}

const silent = { isSilent: true };

/**
 * The requests that the form for a new recipient sends while it's being filled in. Only a refused
 * account or a failed branch look-up blocks the addition.
 */
export class RecipientChecks {
  /** Why the service refuses the account in the form. */
  refusal?: string;
  private readonly branches: LatestRequest;
  /** Undefined until the code in the form is complete, and again if the response was lost. */
  private branchSearch?: Promise<FoundBranch | undefined>;
  /** Undefined until the account in the form is checked at the chosen bank. */
  private accountCheck?: Promise<void>;
  private suggestion?: Promise<void>;
  /** The last suggested nickname, which the next suggestion may replace. */
  private suggested = '';
  /** Makes suggestions wait until the nickname field is left, so as not to mix with typing. */
  private naming = Promise.resolve();
  private endNaming = () => {};

  constructor(private readonly screen: Screen) {
    this.branches = new LatestRequest(screen.props.makeAPICall);
  }

  private get entries() {
    return this.screen.state.form.values;
  }

  private ask<Answer extends ApiResponse>(request: Request<Answer>) {
    return tryAsk(this.screen.props.makeAPICall, request, silent);
  }

  /** Whether the service has been asked about the account in the form. */
  get isAccountChecked() {
    return Boolean(this.accountCheck);
  }

  /** Waits for the responses that an addition needs. Throws if the branch look-up is lost. */
  async settle() {
    await Promise.all([this.findBranch(), this.accountCheck]);
    if (!this.entries.nickName) await this.suggestion;
  }

  /** Call when the account changes, as the last check doesn't apply to the new one. */
  private forgetAccount() {
    this.refusal = undefined;
    this.accountCheck = undefined;
  }

  chooseBank = (bank: RecipientBank) => {
    this.forgetAccount();
    // Setting the account number again clears its error.
    this.screen.form.set({ bank, accountNumber: this.entries.accountNumber, ifscCode: '' });
  };

  changeIfscCode = (text: string) => {
    this.forgetAccount();
    this.branches.discardPending();
    this.screen.form.field('ifscCode').onChangeText(text);
    this.branchSearch = undefined;
    this.findBranch(text).catch(() => {});
  };

  /** Returns the branch of a code. Tries again if the response was lost. */
  private async findBranch(ifscCode = this.entries.ifscCode) {
    if (ifscPattern.test(ifscCode)) this.branchSearch ??= this.askForBranch(ifscCode);
    return this.branchSearch;
  }

  private async askForBranch(ifscCode: string) {
    const reply = await this.branches.ask(ifscCodeCheck(ifscCode), silent).catch((failure) => {
      this.branchSearch = undefined;
      throw failure;
    });
    if (!reply) return undefined;
    const [row] = rowsOf(reply.result, ['BANKDESC', 'BRANCHDESC', 'CITYDESC']);
    if (!isSuccess(reply.status) || !row) {
      this.screen.form.show({ ifscCode: messages.ADD_RECIPIENT_VALIDATION.VALID_IFSC });
      return undefined;
    }
    const branch = { ...row, ifscCode };
    const { cityName, branch: last } = this.entries;
    this.screen.form.set({ branch });
    // Keep a city that the customer has typed.
    if (!cityName || cityName === last?.CITYDESC) {
      this.screen.form.set({ cityName: row.CITYDESC ?? '' });
    }
    return branch;
  }

  changeAccountNumber = (text: string) => {
    this.forgetAccount();
    this.screen.form.field('accountNumber').onChangeText(text);
  };

  checkAccount = () => {
    this.accountCheck = this.askAboutAccount();
    return this.accountCheck;
  };

  private async askAboutAccount() {
    const found = await this.findBranch().catch(() => undefined);
    // The form's state may not include the branch that was just found.
    const entries = { ...this.entries, ...(found && { branch: found }) };
    const { accountNumber, bank } = entries;
    // The service may have the account from an addition whose response was lost.
    if (this.screen.additions.isOpen(accountNumber)) return;
    const { makeAPICall } = this.screen.props;
    const answer = await checkAccount(makeAPICall, accountNumber, bank, branchOf(entries));
    // The response is stale if the account has changed since.
    if (!answer || !isSameAccount(entries, this.entries)) return;
    if (isSuccess(answer.status)) {
      this.suggestion = this.suggestNickname();
    } else {
      this.refusal = answer.message || undefined;
      this.screen.form.show({ accountNumber: this.refusal });
    }
  }

  leaveName = () => {
    const { values, errors } = this.screen.state.form;
    const isAccountRight = values.accountNumber && !errors.accountNumber;
    if (isAccountRight && values.firstName.length > 2) this.suggestion = this.suggestNickname();
  };

  private async suggestNickname() {
    const { firstName, bank, branch } = this.entries;
    const bankName = bank === 'quorlan' ? 'Quorlan Bank' : (branch?.BANKDESC ?? '');
    const reply = await this.ask(getNickName(firstName, bankName));
    await this.naming;
    const { nickName } = this.entries;
    // Keep a nickname that the customer has typed.
    if (!reply || (nickName && nickName !== this.suggested)) return;
    this.suggested = reply.nickname ?? '';
    this.screen.form.set({ nickName: this.suggested });
    if (!isSuccess(reply.status)) {
      this.screen.form.show({ nickName: 'Beneficiary name should contain minimum 4 letters' });
    }
  }

  enterNickname = () => {
    this.naming = new Promise((end) => (this.endNaming = end));
  };

  leaveNickname = async () => {
    this.endNaming();
    const { nickName } = this.entries;
    const { custId } = await readCustomer();
    const reply = await this.ask(dupicateReceipentNickNameCheck(nickName, custId));
    // An empty nickname has an error of its own.
    if (!reply || !nickName || nickName !== this.entries.nickName) return;
    const isFree = isSuccess(reply.status);
    const error = isFree ? undefined : messages.ADD_RECIPIENT_VALIDATION.EXISTNICKNAME;
    this.screen.form.show({ nickName: error });
  };
}
