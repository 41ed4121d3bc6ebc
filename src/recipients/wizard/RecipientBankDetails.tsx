/*
 * Takes an account number, its repetition and a nickname, and lets the user move on only after two
 * questions to the service. Leaving the account field starts `checkAccountNumber`, whose promise
 * is kept in `accountCheck` and whose verdict is kept in `refusal`. The next button waits for that
 * promise, then runs the form's check, which reads `refusal`, and last asks whether the nickname
 * is taken. The entries come from the app context on mounting and go back into it only when all of
 * this has passed.
 */
import { Component, createRef } from 'react';
import { type TextInput } from 'react-native';
import office from '#/assets/images/bankingStep1.png';
import { FormStep } from '#/chrome/FormStep';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { tryAsk } from '#/core/screen/ask';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { waitForCheck } from '#/core/screen/waitForCheck';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { checkAccount } from '#/recipients/checkAccount';
import { dupicateReceipentNickNameCheck } from '#/recipients/recipientRequests';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import { type AccountEntries, accountErrors, accountRules } from './wizardRules';

type Props = AppScreenProps<'RecipientBankDetails'> & ScreenWrapperProps;

/** The first step of the recipient wizard: the account number, typed twice, and a nickname. */
class RecipientBankDetails extends Component<Props, { form: Form<AccountEntries> }> {
  static override contextType = AppContext;
  /**
   * `declare` makes this a type only. A real field here could overwrite the context that React
   * sets on the instance.
   */
  declare context: AppContextValue;

  override state = {
    form: newForm({ accountNumber: '', confirmAccountNumber: '', nickName: '' }),
  };

  /** Why the service refuses the account. */
  refusal?: string;
  /**
   * Both arguments are functions, so the bank and the refusal are read when a rule or check runs,
   * not when the form is bound.
   */
  form = bindForm(
    this,
    accountRules(() => this.isOwnBank),
    ({ values }) => accountErrors(values, this.refusal),
  );
  /**
   * One guard for the life of the page, because the button and the nickname's submit key both lead
   * to the same handler.
   */
  once = oneAtATime();
  /**
   * The check started by the latest blur of the account field; undefined until the first one.
   */
  accountCheck?: Promise<void>;
  confirmation = createRef<TextInput>();
  nickname = createRef<TextInput>();

  /**
   * The context holds a single account number, so it fills both fields and a returning user
   * needn't confirm it again.
   */
  override componentDidMount() {
    const { accountNumber = '', nickName = '' } = this.context;
    this.form.set({ accountNumber, confirmAccountNumber: accountNumber, nickName });
  }

  /**
   * Any value but this exact one, a missing bank included, counts as another bank.
   */
  get isOwnBank() {
    return this.context.recpBank === 'QUORLAN';
  }

  /**
   * The number is read before the call and compared with the form's afterwards. If 30214455667 is
   * sent and the user types 30214455999 meanwhile, the late answer changes neither `refusal` nor
   * the form.
   */
  checkAccountNumber = async () => {
    const { accountNumber } = this.state.form.values;
    const { bankId, branchId } = this.context;
    const bank = this.isOwnBank ? 'quorlan' : 'neft';
    const branch = { BANKID: bankId, BRANCHID: branchId };
    const answer = await checkAccount(this.props.makeAPICall, accountNumber, bank, branch);
    // The response is stale if the number has changed since.
    if (!answer || accountNumber !== this.state.form.values.accountNumber) return;
    // An empty message becomes undefined, because `accountErrors` falls back with `??`, which
    // would take an empty text for the result and skip its own tests.
    this.refusal = isSuccess(answer.status) ? undefined : answer.message || undefined;
    if (!isSuccess(answer.status)) this.form.show({ accountNumber: this.refusal });
  };

  /**
   * A refusal belongs to one number, so it goes before the new text is handled; otherwise the old
   * reason would block the new number. In `render` this handler must stay after the spread of
   * `field('accountNumber')`, whose own `onChangeText` it replaces.
   */
  onChangeAccountNumber = (text: string) => {
    this.refusal = undefined;
    this.form.field('accountNumber').onChangeText(text);
  };

  recpInfoIndividual = () =>
    this.once(async () => {
      // Pressing the button can itself take the focus from the account field, so the check may
      // have only just begun. Without this wait the form could pass while `refusal` is still
      // unset.
      await waitForCheck(this, this.accountCheck);
      if (!this.form.check()) return;
      const { accountNumber, nickName } = this.state.form.values;
      const { custId } = await readCustomer();
      const request = dupicateReceipentNickNameCheck(nickName, custId);
      const answer = await tryAsk(this.props.makeAPICall, request);
      // Without an answer the page stays open and nothing is saved.
      if (!answer) return;
      if (!isSuccess(answer.status)) {
        this.form.show({ nickName: messages.ADD_RECIPIENT_VALIDATION.EXISTNICKNAME });
        return;
      }
      // Saved before navigating, since the later steps read these from the context. The
      // confirmation isn't saved, as it equals the number by now.
      this.context.setContext({ accountNumber, nickName });
      this.props.navigation.navigate('RecipientInfoIndividual');
    });

  override render() {
    const { field } = this.form;
    return (
      <FormStep
        {...this.props}
        title={messages.ADD_RECIPIENT}
        heading={messages.RECP_BANK_DETAILS}
        picture={office}
        back={{
          label: messages.BACK,
          nativeID: 'recipient_bank_details_back',
          onPress: () => this.props.navigation.navigate('MyRecipients'),
        }}
        next={{
          label: 'Recipient Info >',
          nativeID: 'recipient_bank_details_next',
          onPress: this.recpInfoIndividual,
        }}
      >
        <Fields pairsFrom={768}>
          <InputField
            {...field('accountNumber')}
            onChangeText={this.onChangeAccountNumber}
            placeholder={messages.ACC_NUMBER}
            maxLength={20}
            keyboardType="number-pad"
            autoFocus
            onBlur={() => (this.accountCheck = this.checkAccountNumber())}
            onSubmitEditing={() => this.confirmation.current?.focus()}
          />
          <InputField
            {...field('confirmAccountNumber')}
            myRef={this.confirmation}
            placeholder={messages.CONF_ACC_NUMBER}
            maxLength={20}
            keyboardType="number-pad"
            onSubmitEditing={() => this.nickname.current?.focus()}
          />
          <InputField
            {...field('nickName')}
            myRef={this.nickname}
            placeholder={messages.NICK_NAME}
            maxLength={24}
            onSubmitEditing={() => void this.recpInfoIndividual()}
          />
        </Fields>
      </FormStep>
    );
  }
}

export default hocComponentFetcherWithLoader()(RecipientBankDetails);
