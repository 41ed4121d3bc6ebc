/*
 * Takes the routing number and account type, and finds the bank while the customer is still
 * typing. Edits are noted in the shared new account at once and reset its progress, whereas the
 * bank found is noted only on continuing. Pressing next waits for the look-up, repeats it if it
 * got no response, checks the form, asks for the ACH limit and then opens the next step. The
 * look-up also yields a flag that later decides how the account is verified.
 */
import { Component } from 'react';
import { Platform } from 'react-native';
import { FormStep } from '#/chrome/FormStep';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { tryAsk } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { waitForCheck } from '#/core/screen/waitForCheck';
import { getPrefData, removePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { ExplainedField } from '#/ui/ExplainedField';
import { Fields } from '#/ui/Fields';
import { ReadOnlyField } from '#/ui/ReadOnlyField';
import { AccountTypeField } from './AccountTypeField';
import {
  type BankEntries,
  bankErrors,
  bankRules,
  INVALID_ROUTING_NUMBER,
} from './accountValidators';
import { noteNewAccount } from './newAccount';
import { achAccLimit, retrieveBankNameByRtno } from './newAccountRequests';
import { newAccountStep, type NewAccountStepProps } from './newAccountStep';

interface State {
  form: Form<BankEntries>;
}

const texts = messages.SENDER_DETAILS;

/** The first of three steps for adding one's own bank account: the bank and the account type. */
class NewAddAccount extends Component<NewAccountStepProps, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  /**
   * Starts from the account noted so far, so the entries survive leaving the step and coming back.
   */
  override state: State = {
    form: newForm<BankEntries>({
      bankABANumber: this.props.account.bankABANumber ?? '',
      remitterBankName: this.props.account.remitterBankName ?? '',
      accountType: this.props.account.selectedAccountType,
    }),
  };

  form = bindForm(this, bankRules, bankErrors);
  once = oneAtATime();
  /**
   * Not in the state, as nothing on the page displays it; it's only passed on with the account.
   */
  yodleeFlag = this.props.account.yodleeFlag ?? '';
  /** The routing number for which the service has responded; `lookUp` is the latest request. */
  knownNumber = this.props.account.stepsDone ? this.props.account.bankABANumber : undefined;
  lookUp?: Promise<void>;

  /**
   * A missing amount gives NaN and "0" gives 0, and both send the customer away. Otherwise a
   * number restored without a finished step is looked up again; an empty one is ignored by
   * `lookUpBank`.
   */
  override async componentDidMount() {
    const snapshot = await getPrefData(StorageKey.PREF_CURRENCY_CON);
    // Accounts are added in order to send an amount from them.
    if (!Number(snapshot?.senderAmt)) this.props.navigation.replace('SendMoneyForRegUser');
    else if (!this.knownNumber) this.lookUpBank(this.state.form.values.bankABANumber);
  }

  /**
   * Only a changed number or type counts. The bank's name set by `findBank` passes through here
   * too, but mustn't reset the progress.
   */
  override componentDidUpdate(_: NewAccountStepProps, { form }: State) {
    const { bankABANumber, accountType } = this.state.form.values;
    const { values: before } = form;
    if (bankABANumber === before.bankABANumber && accountType === before.accountType) return;
    // The bank is stored only when the customer continues; otherwise it's looked up again.
    noteNewAccount({
      bankABANumber,
      selectedAccountType: accountType,
      remitterBankName: undefined,
      yodleeFlag: undefined,
      isRegistered: undefined,
      stepsDone: 0,
    });
  }

  onChangeNumber = (text: string) => {
    this.form.field('bankABANumber').onChangeText(text);
    this.lookUpBank(text);
  };

  /**
   * Ignores incomplete numbers. The promise is kept so that `onPressNext` can wait for the latest
   * look-up instead of starting its own.
   */
  lookUpBank(number: string) {
    if (/^\d+$/.test(number) && number.length === texts.ABA_NUMBER_LEN) {
      this.lookUp = this.findBank(number);
    }
  }

  async findBank(number: string) {
    const { resCountryCode } = await readCustomer();
    const request = retrieveBankNameByRtno(resCountryCode || 'USA', number);
    const reply = await tryAsk(this.props.makeAPICall, request, { isSilent: true });
    // The response is stale if the number has changed since.
    if (number !== this.state.form.values.bankABANumber) return;
    // The same number can be looked up twice, for instance after deleting and retyping its last
    // digit. If the second request gets no response, the first one's answer is kept.
    if (!reply && number === this.knownNumber) return;
    // A reply with a failed status leaves both values empty. That isn't the same as an unknown
    // bank, so no error is shown for the number.
    const { bankName = '', yodleeFlag1 = '' } = isSuccess(reply?.status) ? { ...reply } : {};
    const isUnknown = bankName === messages.FLAG_NA;
    // Any reply makes the number known, even one with a failed status. Without a reply this
    // becomes undefined, which makes `onPressNext` try again.
    this.knownNumber = reply && number;
    this.yodleeFlag = isUnknown ? messages.FLAG_NA : yodleeFlag1;
    this.form.set({ remitterBankName: isUnknown ? '' : bankName });
    // Passing undefined removes the error left by an earlier number.
    this.form.show({ bankABANumber: isUnknown ? INVALID_ROUTING_NUMBER : undefined });
  }

  onPressNext = () =>
    this.once(async () => {
      // The name, the flag and a possible error for the number are settled only when the look-up
      // has ended, so the form is checked after it.
      await waitForCheck(this, this.lookUp);
      if (!this.knownNumber) {
        // Retry a lost look-up, as the way to verify the account depends on it.
        this.lookUpBank(this.state.form.values.bankABANumber);
        await waitForCheck(this, this.lookUp);
      }
      const isComplete = this.form.check();
      const { bankABANumber, remitterBankName, accountType } = this.state.form.values;
      // Doesn't block the step: the service also accepts an account without its bank's name.
      if (!remitterBankName) {
        this.form.show({ remitterBankName: texts.ERROR_MSG_BLANK_ACCOUNT_BANK_NAME });
      }
      if (!isComplete) return;
      // The retry got no response either. Going on would store an account without a usable flag,
      // so the customer stays here and can press again.
      if (!this.knownNumber) {
        this.context.ShowToast(errorToast());
        return;
      }
      // The limit must be confirmed before anything is noted. A refusal is shown with the
      // service's message; without a reply, no toast is added here.
      const reply = await tryAsk(this.props.makeAPICall, achAccLimit(await readCustomer()));
      if (reply && !isSuccess(reply.status)) this.context.ShowToast(errorToast(reply.message));
      if (!isSuccess(reply?.status)) return;
      // Noted before navigating, so that the next step finds the complete account. With
      // `stepsDone` at 1, returning to this page doesn't repeat the look-up.
      noteNewAccount({
        bankABANumber,
        remitterBankName,
        yodleeFlag: this.yodleeFlag,
        selectedAccountType: accountType,
        isRegistered: undefined,
        stepsDone: 1,
      });
      this.props.navigation.navigate('AccountDetails');
    });

  /**
   * The stored origin is removed only when it is used. Customers who came another way return to
   * the selection page and the entry is left as it is.
   */
  onPressBack = async () => {
    const { navigate } = this.props.navigation;
    const isFromList = (await getPrefData(StorageKey.FROM_SCREEN)) === 'manage-my-account';
    if (!isFromList) return navigate('SelectAccountDetails');
    void removePrefData(StorageKey.FROM_SCREEN);
    navigate('ManageMyAccounts');
  };

  override render() {
    // For the routing number, `onChangeText` follows the spread so that it replaces the form's
    // handler, which wouldn't look up the bank.
    const { field, set } = this.form;
    return (
      <FormStep
        {...this.props}
        title={messages.ADD_BANK_ACCOUNT}
        back={{
          label: messages.BUTTON_TITLE.BACK,
          nativeID: 'remitter_routing_add_account_back',
          onPress: this.onPressBack,
        }}
        next={{
          label: messages.BUTTON_TITLE.ACCOUNT_DETAILS,
          nativeID: 'remitter_routing_add_account_next',
          onPress: this.onPressNext,
        }}
      >
        <Fields pairsFrom="never">
          <ExplainedField
            {...field('bankABANumber')}
            onChangeText={this.onChangeNumber}
            placeholder={texts.BANK_ABA_ROUTING_NUMBER}
            tip={texts.BANK_ABA_ROUTING_NUMBER_INFO}
            keyboardType="number-pad"
            maxLength={texts.ABA_NUMBER_LEN}
            autoFocus
            returnKeyType={Platform.OS === 'ios' ? 'done' : 'next'}
          />
          <ReadOnlyField
            label={texts.REMITTER_BANK_NAME}
            value={field('remitterBankName').value}
            error={field('remitterBankName').error}
          />
          <AccountTypeField
            {...field('accountType')}
            onSelect={(type) => set({ accountType: type })}
          />
        </Fields>
      </FormStep>
    );
  }
}

export default newAccountStep('NewAddAccount', NewAddAccount);
