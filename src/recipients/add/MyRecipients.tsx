import { Component, createRef } from 'react';
import { type TextInput, View } from 'react-native';
import { FormStep } from '#/chrome/FormStep';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { pushCustomEvent, pushPageView } from '#/core/platform/dataLayer';
import { askOrNothing } from '#/core/screen/ask';
import { showFailure } from '#/core/screen/failures';
import { type Form, formOf, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { waitForCheck } from '#/core/screen/waitForCheck';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse, type Request } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { endAddition, RecipientAddition } from '#/recipients/RecipientAddition';
import {
  addBeneAccountDisbursement,
  addBeneNeftDisbursement,
  CheckValidAccNum,
  dupicateReceipentNickNameCheck,
  duplicateBeneAccountCheck,
  getNickName,
  ifscCodeCheck,
  type RecipientBank,
} from '#/recipients/recipientRequests';
import { validateIfscCode } from '#/recipients/recipientValidators';
import { relationshipsOf } from '#/recipients/relationships';
import { AppText } from '#/ui/AppText';
import { CheckBox } from '#/ui/CheckBox';
import { ChoiceButtons } from '#/ui/ChoiceButtons';
import { InputField } from '#/ui/InputField';
import { SearchSelectField } from '#/ui/SearchSelectField';
import { formStyles } from '#/ui/styles/formStyles';
import { palette } from '#/ui/styles/palette';
import {
  branchOf,
  branchText,
  entryErrors,
  entryRules,
  isSameAccount,
  noEntries,
  recipientOf,
  type Entries,
  type FoundBranch,
} from './newRecipient';

type Props = AppScreenProps<'MyRecipients'> & ScreenWrapperProps;

const silent = { isSilent: true };

interface State {
  form: Form<Entries>;
  /** Absent while they are on their way. */
  relationships?: string[];
  /** What the last code that the service knew belongs to. */
  branch?: FoundBranch;
  isAdding: boolean;
}

/** Takes a customer's new recipient in India, with the account that gets the money. */
class MyRecipients extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { form: newForm(noEntries), isAdding: false };

  /** Why the service refuses the account that is typed. */
  refusal?: string;
  form = formOf(this, entryRules, (form) => entryErrors(form, this.refusal));
  relationships = relationshipsOf(this);
  branches = new LatestRequest(this.props.makeAPICall);
  additions = new RecipientAddition(this.props.makeAPICall);
  /** What the adding waits for. */
  branchSearch?: Promise<void>;
  /** Absent until the account that is typed has been checked at the bank that is chosen. */
  accountCheck?: Promise<void>;
  suggestion?: Promise<void>;
  emailField = createRef<TextInput>();
  accountField = createRef<TextInput>();
  nicknameField = createRef<TextInput>();
  cityField = createRef<TextInput>();

  override componentDidMount() {
    pushPageView('add-recipients');
    void this.relationships.load();
  }

  get entries() {
    return this.state.form.values;
  }

  /** The answer to a check that the form can go on without. */
  get = <Answer extends ApiResponse>(request: Request<Answer>) =>
    askOrNothing(this.props.makeAPICall, request, silent);

  /** What the service has said of the last account says nothing of the next one. */
  forgetCheck() {
    this.refusal = undefined;
    this.accountCheck = undefined;
  }

  chooseBank = (bank: RecipientBank) => {
    this.forgetCheck();
    this.form.set({ bank, accountNumber: this.entries.accountNumber, ifscCode: '' });
  };

  onChangeIfscCode = (text: string) => {
    this.forgetCheck();
    this.branches.overtake();
    this.form.field('ifscCode').onChangeText(text);
    const { value, error } = validateIfscCode(text);
    if (value && !error) this.branchSearch = this.findBranch(value);
  };

  async findBranch(ifscCode: string) {
    const reply = await this.branches.ask(ifscCodeCheck(ifscCode), silent).catch(() => undefined);
    if (!reply) return;
    const [branch] = rowsOf(reply.result, ['BANKDESC', 'BRANCHDESC', 'CITYDESC']);
    if (!isSuccess(reply.status) || !branch) {
      this.form.show({ ifscCode: messages.ADD_RECIPIENT_VALIDATION.VALID_IFSC });
      return;
    }
    this.setState({ branch: { ...branch, ifscCode } });
    this.form.set({ cityName: branch.CITYDESC ?? '' });
  }

  onChangeAccountNumber = (text: string) => {
    this.forgetCheck();
    this.form.field('accountNumber').onChangeText(text);
  };

  checkAccount = () => {
    this.accountCheck = this.askAboutAccount();
    return this.accountCheck;
  };

  async askAboutAccount() {
    await this.branchSearch;
    const { entries } = this;
    const { accountNumber, bank } = entries;
    if (this.additions.isOpen(accountNumber)) return;
    const { custId } = await readCustomer();
    const branch = branchOf(entries, this.state.branch);
    const answers = [
      await this.get(duplicateBeneAccountCheck(accountNumber, custId, bank, branch)),
    ];
    if (bank === 'quorlan' && isSuccess(answers[0]?.status)) {
      answers.push(await this.get(CheckValidAccNum(accountNumber)));
    }
    // The answers speak of the account that was typed then.
    if (!isSameAccount(entries, this.entries)) return;
    const refused = answers.find((answer) => answer && !isSuccess(answer.status));
    if (refused) {
      this.refusal = refused.message || undefined;
      this.form.show({ accountNumber: this.refusal });
    } else if (answers.every(Boolean)) {
      this.suggestion = this.suggestNickname();
    }
  }

  onLeaveName = () => {
    const { accountNumber, firstName } = this.entries;
    const isAccountRight = accountNumber && !this.state.form.errors.accountNumber;
    if (isAccountRight && firstName.length > 2) this.suggestion = this.suggestNickname();
  };

  async suggestNickname() {
    const { firstName, bank, nickName } = this.entries;
    const bankName = bank === 'quorlan' ? 'Quorlan Bank' : (this.state.branch?.BANKDESC ?? '');
    const reply = await this.get(getNickName(firstName, bankName));
    // Who has typed one meanwhile keeps it.
    if (!reply || nickName !== this.entries.nickName) return;
    this.form.set({ nickName: reply.nickname ?? '' });
    if (!isSuccess(reply.status)) {
      this.form.show({ nickName: 'Beneficiary name should contain minimum 4 letters' });
    }
  }

  checkNickname = async () => {
    const { nickName } = this.entries;
    const { custId } = await readCustomer();
    const reply = await this.get(dupicateReceipentNickNameCheck(nickName, custId));
    // An empty nickname has a message of its own.
    if (!reply || !nickName || nickName !== this.entries.nickName) return;
    const isFree = isSuccess(reply.status);
    const error = isFree ? undefined : messages.ADD_RECIPIENT_VALIDATION.EXISTNICKNAME;
    this.form.show({ nickName: error });
  };

  addRecipient = async () => {
    if (this.state.isAdding) return;
    this.setState({ isAdding: true });
    void this.checkNickname();
    let isAdded = false;
    try {
      if (await this.isReady()) {
        // As they show now: another nickname may still be suggested.
        const { entries } = this;
        const reply = await this.additions.add(
          recipientOf(entries, this.state.branch),
          entries.bank === 'quorlan' ? addBeneAccountDisbursement : addBeneNeftDisbursement,
        );
        pushCustomEvent('recipients', 'add_recipient_clicked');
        isAdded = endAddition(this, reply);
      }
    } catch (failure) {
      showFailure(this.context, failure);
    }
    const isAway = this.props.makeAPICall.visits?.isAway;
    // Who comes back finds room for the next recipient.
    if (isAdded && isAway) this.form.set(noEntries);
    // Until the page has gone, another press must not add the recipient again.
    this.setState({ isAdding: isAdded && !isAway });
  };

  /** Whether nothing speaks against what is typed, the service included. */
  async isReady() {
    await waitForCheck(this, Promise.all([this.branchSearch, this.accountCheck]));
    if (!this.entries.nickName) await waitForCheck(this, this.suggestion);
    if (!this.form.check()) return false;
    if (this.accountCheck) return true;
    await waitForCheck(this, this.checkAccount());
    return this.form.check();
  }

  /** Leads back to the page from which the form was opened. */
  leave(from: string | undefined) {
    const isTransfer = from === 'selectAccountDetails';
    this.props.navigation.navigate(isTransfer ? 'SelectAccountDetails' : 'MyRecipientList');
  }

  onCancel = () => {
    this.chooseBank('quorlan');
    this.form.set({ cityName: '' });
    this.setState({ branch: undefined });
    this.leave(this.context.from);
  };

  override render() {
    return (
      <FormStep
        {...this.props}
        title={messages.ADD_RECIPIENT}
        back={{
          label: messages.BACK,
          nativeID: 'recipient_bank_selection_back',
          onPress: this.onCancel,
        }}
        next={{
          label: 'Add Recipient',
          nativeID: 'recipient_bank_selection_next',
          disabled: this.state.isAdding,
          onPress: this.addRecipient,
        }}
      >
        {this.renderPerson()}
        {this.renderAccount()}
        {this.renderDeclaration()}
      </FormStep>
    );
  }

  renderPerson() {
    const { field, set } = this.form;
    return (
      <View style={formStyles.fields}>
        <InputField
          {...field('firstName')}
          placeholder="Recipient Full Name"
          maxLength={50}
          autoFocus
          returnKeyType="next"
          onBlur={this.onLeaveName}
          onSubmitEditing={() => this.emailField.current?.focus()}
          style={formStyles.field}
        />
        <InputField
          {...field('emailId')}
          myRef={this.emailField}
          placeholder={messages.EMAIL_ID}
          maxLength={50}
          keyboardType="email-address"
          autoCapitalize="none"
          returnKeyType="next"
          onSubmitEditing={() => this.nicknameField.current?.focus()}
          style={formStyles.field}
        />
        <SearchSelectField
          {...field('relSelection')}
          placeholder="Relationship"
          maxLength={50}
          choices={this.state.relationships ?? []}
          isLoading={!this.state.relationships}
          renderChoice={(relationship) => relationship}
          onOpen={this.relationships.onOpen}
          onSelect={(relSelection) => set({ relSelection })}
          style={formStyles.field}
        />
      </View>
    );
  }

  renderAccount() {
    const { field } = this.form;
    const { bank } = this.entries;
    const branch = branchOf(this.entries, this.state.branch);
    const isOther = bank === 'neft';
    return (
      <>
        <ChoiceButtons
          question={messages.WHERE_SHOULD_RECEIVE}
          choices={[
            {
              label: 'Quorlan Bank',
              isChosen: !isOther,
              onChoose: () => this.chooseBank('quorlan'),
            },
            { label: 'Non-Quorlan', isChosen: isOther, onChoose: () => this.chooseBank('neft') },
          ]}
        />
        <View style={formStyles.fields}>
          {isOther && (
            <View style={formStyles.field}>
              <InputField
                {...field('ifscCode')}
                onChangeText={this.onChangeIfscCode}
                placeholder={messages.IFSC_CODE}
                maxLength={11}
                autoFocus
                autoCapitalize="characters"
                returnKeyType="next"
                onSubmitEditing={() => this.accountField.current?.focus()}
              />
              {branch && !field('ifscCode').error && (
                <AppText aria-live="polite" style={formStyles.note}>
                  {branchText(branch)}
                </AppText>
              )}
            </View>
          )}
          <InputField
            {...field('accountNumber')}
            onChangeText={this.onChangeAccountNumber}
            myRef={this.accountField}
            placeholder="Account number"
            maxLength={20}
            keyboardType="number-pad"
            onBlur={this.checkAccount}
            style={formStyles.field}
          />
          <InputField
            {...field('nickName')}
            myRef={this.nicknameField}
            placeholder="Nickname"
            maxLength={24}
            returnKeyType={isOther ? 'next' : 'done'}
            onBlur={this.checkNickname}
            onSubmitEditing={() => this.cityField.current?.focus()}
            style={formStyles.field}
          />
          {isOther && (
            <InputField
              {...field('cityName')}
              myRef={this.cityField}
              placeholder="City"
              maxLength={15}
              returnKeyType="done"
              style={formStyles.field}
            />
          )}
        </View>
      </>
    );
  }

  renderDeclaration() {
    const { isConfirmed } = this.entries;
    return (
      <View>
        <CheckBox
          isChecked={isConfirmed}
          onClick={() => this.form.set({ isConfirmed: !isConfirmed })}
          isTextPressed
          rightTextView={
            <AppText style={isConfirmed && { color: palette.orange }}>{declaration}</AppText>
          }
        />
        <AppText aria-live="polite" style={formStyles.error}>
          {this.form.field('isConfirmed').error}
        </AppText>
      </View>
    );
  }
}

const declaration =
  'I hereby confirm , that the beneficiary account added is an individual account and does not belong to any firm , trust, society , NGO etc.';

export default hocComponentFetcherWithLoader()(MyRecipients);
