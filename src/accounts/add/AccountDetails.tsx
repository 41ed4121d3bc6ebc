/*
 * Shows a form for the account number, its repetition and a nickname, and lets the customer
 * continue once the service has accepted number and nickname. The form opens with the entries in
 * the `account` prop, and every change of them is noted again. Leaving the number field starts a
 * silent check whose promise is kept in `check`; a review waits for that check if it concerns the
 * same number, and otherwise starts one. Only a review without errors notes the second step as
 * done and opens `SenderReceipt`.
 */
import { Component, createRef } from 'react';
import { Platform, type TextInput } from 'react-native';
import bank from '#/assets/images/bankingStep1.png';
import { FormStep } from '#/chrome/FormStep';
import { readCustomer } from '#/core/customer';
import { tryAsk, type AskOptions } from '#/core/screen/ask';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { waitForCheck } from '#/core/screen/waitForCheck';
import { messages } from '#/core/tables/messages';
import { type ApiResponse, isSuccess } from '#/core/transport/request';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import {
  ACCOUNT_EXISTS,
  type AccountEntries,
  accountErrors,
  accountRules,
  isAllZeros,
  openingErrors,
} from './accountValidators';
import { noteNewAccount, readNewAccount, readSent } from './newAccount';
import {
  checkDuplicateNick,
  duplicateRemitterAccountCheck,
  readCurrencyId,
} from './newAccountRequests';
import { newAccountStep, type NewAccountStepProps } from './newAccountStep';

interface State {
  form: Form<AccountEntries>;
}

const texts = messages.SENDER_DETAILS;

/** The second step of adding one's own bank account: the number, typed twice, and a nickname. */
class AccountDetails extends Component<NewAccountStepProps, State> {
  /**
   * Runs before the fields below are set, so `openForm` has to remain a method that needs nothing
   * but the props.
   */
  override state: State = { form: this.openForm() };

  form = bindForm(this, accountRules);
  once = oneAtATime();
  /** The latest check of an account number by the service. */
  check?: { accountNumber: string; answer: Promise<ApiResponse | undefined> };
  confirmation = createRef<TextInput>();
  nickname = createRef<TextInput>();

  /**
   * Entries that don't exist yet become empty strings. The errors are computed at once, so
   * restored entries don't wait for an edit to be judged.
   */
  openForm(): Form<AccountEntries> {
    const { accountNumber = '', confirmAccountNumber = '', nickName = '' } = this.props.account;
    const form = newForm({ accountNumber, confirmAccountNumber, nickName });
    return { ...form, errors: openingErrors(form.values) };
  }

  override componentDidUpdate(_: NewAccountStepProps, { form }: State) {
    const { values } = this.state.form;
    // Compares the objects and not their contents, so an update that keeps the same `values` notes
    // nothing. An edit after a review notes 1 again in place of 2, as the new entries are
    // unchecked.
    if (values !== form.values) this.note(values, 1);
  }

  /** Stores the bank too, as the late registration of a previous account may have cleared it. */
  note = (values: AccountEntries, stepsDone: number) =>
    noteNewAccount({ ...this.props.account, ...values, stepsDone });

  /** Asks if the account is already registered. A stale response doesn't change the form. */
  checkAccountNumber = async (
    options?: AskOptions,
    accountNumber = this.state.form.values.accountNumber,
  ) => {
    // No request is made for such a number; the undefined result tells the caller that there is no
    // answer.
    if (isAllZeros(accountNumber)) {
      this.form.show({ accountNumber: texts.ERROR_MSG_ACCOUNT_NUMBER_CONTAINS_ZERO });
      return undefined;
    }
    // Removes the message of an earlier check while the new one is under way.
    this.form.show({ accountNumber: undefined });
    const answer = this.askAboutAccount(accountNumber, options);
    // Stored before the wait, so that a review pressed meanwhile can join this request.
    this.check = { accountNumber, answer };
    const reply = await answer;
    // If the customer has typed on from 123 to 1234, the answer about 123 still goes to the
    // caller, but the form stays as it is.
    if (accountNumber !== this.state.form.values.accountNumber || !reply) return reply;
    // Without a message, a failure shows no error here. A review still counts it as a failure, as
    // it looks at the status alone.
    const isTaken = !isSuccess(reply.status) && reply.message;
    this.form.show({ accountNumber: isTaken ? ACCOUNT_EXISTS : undefined });
    return reply;
  };

  async askAboutAccount(accountNumber: string, options?: AskOptions) {
    const account = { ...this.props.account, accountNumber };
    // An account that `readSent` finds counts as free, without asking the service.
    if (await readSent(account)) return { status: 'success' };
    const request = duplicateRemitterAccountCheck(
      await readCustomer(),
      await readCurrencyId(),
      account,
    );
    return tryAsk(this.props.makeAPICall, request, options);
  }

  onPressReview = () =>
    this.once(async () => {
      // The account was registered after the customer had gone back from the last step.
      if ((await readNewAccount()).isRegistered) {
        // `replace` takes this form out of the history, so going back doesn't lead to it again.
        this.props.navigation.replace('ManageMyAccounts');
        return;
      }
      // Text typed during the checks below is unchecked, and must not be used.
      const { values } = this.state.form;
      const { accountNumber, nickName } = values;
      // Tested before anything is sent, so that no nickname is checked for a number that can't be
      // accepted.
      if (isAllZeros(accountNumber)) {
        this.form.show({ accountNumber: texts.ERROR_MSG_ACCOUNT_NUMBER_CONTAINS_ZERO });
        return;
      }
      const sent = await readSent({ ...this.props.account, accountNumber });
      // Skips the request only if this account was sent with the same nickname. If nothing was
      // sent, the left side is undefined and the nickname is checked.
      if (sent?.nickName !== nickName) {
        const request = checkDuplicateNick(await readCustomer(), nickName);
        const reply = await tryAsk(this.props.makeAPICall, request);
        // Without a reply the nickname is neither free nor taken, so the review stops and the
        // entries stay.
        if (!reply) return;
        if (!isSuccess(reply.status)) {
          this.form.show({
            nickName: reply.message || texts.ERROR_MSG_EXISTS_ACCOUNT_NICK_NAME,
          });
          return;
        }
      }
      // A check of another number says nothing about this one, so it's ignored.
      const asked = this.check?.accountNumber === accountNumber ? this.check.answer : undefined;
      // The check on leaving the field is silent. If it brought no answer, the number is checked
      // again here without that option. The number is passed on explicitly, as the field may have
      // changed since.
      const answer =
        (await waitForCheck(this, asked)) ??
        (await this.checkAccountNumber(undefined, accountNumber));
      if (!answer) return;
      const errors = accountErrors(values, isSuccess(answer.status));
      this.form.show(errors);
      // Looks at the values, since a field without an error may still have a key that holds
      // undefined.
      if (Object.values(errors).some(Boolean)) return;
      // Notes the entries that were checked, not those now in the form, and does so before the
      // next screen opens.
      this.note(values, 2);
      this.props.navigation.navigate('SenderReceipt');
    });

  override render() {
    const { navigation } = this.props;
    const { field } = this.form;
    const returnKeyType = Platform.OS === 'ios' ? 'done' : 'next';
    return (
      <FormStep
        {...this.props}
        title={messages.ADD_BANK_ACCOUNT}
        heading={messages.MY_ACCOUNT_DEATILS}
        picture={bank}
        back={{
          label: messages.BUTTON_TITLE.BACK,
          nativeID: 'remitter_account_number_back',
          onPress: () => navigation.navigate('NewAddAccount'),
        }}
        next={{
          label: messages.BUTTON_TITLE.REVIEW,
          nativeID: 'remitter_account_number_next',
          onPress: this.onPressReview,
        }}
      >
        <Fields pairsFrom="never">
          <InputField
            {...field('accountNumber')}
            placeholder={texts.ACCOUNT_NUMBER}
            autoFocus
            returnKeyType={returnKeyType}
            onBlur={() => void this.checkAccountNumber({ isSilent: true })}
            onSubmitEditing={() => this.confirmation.current?.focus()}
          />
          <InputField
            {...field('confirmAccountNumber')}
            myRef={this.confirmation}
            placeholder={texts.CONFIRM_ACCOUNT_NUMBER}
            returnKeyType={returnKeyType}
            onSubmitEditing={() => this.nickname.current?.focus()}
          />
          <InputField
            {...field('nickName')}
            myRef={this.nickname}
            placeholder={texts.NICK_NAME}
            returnKeyType="next"
            onSubmitEditing={() => void this.onPressReview()}
          />
        </Fields>
      </FormStep>
    );
  }
}

export default newAccountStep('AccountDetails', AccountDetails);
