/*
 * Collects the details of a new recipient and sends them to the service once they pass validation.
 * The class owns the form's state, while RecipientChecks sends the look-ups and writes suggestions
 * and errors back through the same form. A press of the button runs addRecipient, which first lets
 * isReady wait for requests under way. A refused account reaches the validation through the checks
 * object, not through the state.
 */
import { Component, createRef } from 'react';
import type { View } from 'react-native';
import { FormStep } from '#/chrome/FormStep';
import type { PageHandle } from '#/chrome/PageFrame';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { pushCustomEvent, pushPageView } from '#/core/platform/dataLayer';
import { showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { waitForCheck } from '#/core/screen/waitForCheck';
import { messages } from '#/core/tables/messages';
import { endAddition, RecipientAddition } from '#/recipients/RecipientAddition';
import {
  addBeneAccountDisbursement,
  addBeneNeftDisbursement,
} from '#/recipients/recipientRequests';
import { relationshipsOf } from '#/recipients/relationships';
import { entryErrors, entryRules, noEntries, recipientOf, type Entries } from './newRecipient';
import { RecipientChecks } from './RecipientChecks';
import { RecipientFields } from './RecipientFields';

type Props = AppScreenProps<'MyRecipients'> & ScreenWrapperProps;

interface State {
  form: Form<Entries>;
  /** Undefined while loading. */
  relationships?: string[];
  isAdding: boolean;
}

/** Adds a recipient in India, with the account that receives the money. */
class MyRecipients extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { form: newForm(noEntries), isAdding: false };

  /**
   * The arrow function reads `checks` only when it is called, so it can refer to a field that is
   * initialized further down. Reading `this.checks.refusal` directly here would throw.
   */
  form = bindForm(this, entryRules, (form) => entryErrors(form, this.checks.refusal));
  additions = new RecipientAddition(this.props.makeAPICall);
  checks: RecipientChecks = new RecipientChecks(this);
  relationships = relationshipsOf(this);
  page = createRef<PageHandle>();
  accountPart = createRef<View>();

  override componentDidMount() {
    pushPageView('add-recipients');
    void this.relationships.load();
  }

  addRecipient = async () => {
    if (this.state.isAdding) return;
    this.setState({ isAdding: true });
    // Releases a suggestion that waits for the nickname field to be left. Otherwise, with that
    // field focused and empty, settle() would wait for the suggestion without end. The duplicate
    // check that this also starts isn't awaited, so it doesn't hold up the addition.
    void this.checks.leaveNickname();
    let isAdded = false;
    try {
      if (await this.isReady()) {
        // The entries as they show now, as a suggestion may still change the nickname.
        const entries = this.state.form.values;
        const reply = await this.additions.add(
          recipientOf(entries),
          entries.bank === 'quorlan' ? addBeneAccountDisbursement : addBeneNeftDisbursement,
        );
        pushCustomEvent('recipients', 'add_recipient_clicked');
        isAdded = endAddition(this, reply);
      } else {
        this.showErrors();
      }
    } catch (failure) {
      showFailure(this.context, failure);
    }
    const isAway = this.props.makeAPICall.visits?.isAway;
    // Customers who come back find an empty form for the next recipient.
    if (isAdded && isAway) this.form.set(noEntries);
    // Until the page has closed, another press must not add the recipient again.
    this.setState({ isAdding: isAdded && !isAway });
  };

  /** Whether the entries are valid, also according to the service. */
  async isReady() {
    // The branch and a running account check can still change the errors, so they settle before
    // the form is validated. If the account hasn't been checked since it last changed, that
    // happens now, and the form is validated again because the check may have set a refusal. A
    // check whose response was lost still counts as made.
    await waitForCheck(this, this.checks.settle());
    if (!this.form.check()) return false;
    if (this.checks.isAccountChecked) return true;
    await waitForCheck(this, this.checks.checkAccount());
    return this.form.check();
  }

  /** Scrolls to the first errors, as the button is far below the first fields. */
  showErrors() {
    // A missing confirmation alone scrolls nowhere, as the declaration is the last thing in the
    // form, next to the button.
    const errors = entryErrors(this.state.form, this.checks.refusal);
    if (errors.firstName || errors.emailId || errors.relSelection) {
      this.page.current?.scrollToTop();
    } else if (errors.ifscCode || errors.accountNumber || errors.nickName || errors.cityName) {
      this.page.current?.scrollTo(this.accountPart.current);
    }
  }

  /**
   * Going back to 'quorlan' also empties the IFSC code and forgets the refusal. The city and
   * branch need clearing separately, while the name, email address, nickname and account number
   * stay.
   */
  onCancel = () => {
    this.checks.chooseBank('quorlan');
    this.form.set({ cityName: '', branch: undefined });
    const isTransfer = this.context.from === 'selectAccountDetails';
    this.props.navigation.navigate(isTransfer ? 'SelectAccountDetails' : 'MyRecipientList');
  };

  override render() {
    const { form, isAdding, relationships } = this.state;
    return (
      <FormStep
        {...this.props}
        ref={this.page}
        title={messages.ADD_RECIPIENT}
        back={{
          label: messages.BACK,
          nativeID: 'recipient_bank_selection_back',
          onPress: this.onCancel,
        }}
        next={{
          label: 'Add Recipient',
          nativeID: 'recipient_bank_selection_next',
          disabled: isAdding,
          onPress: this.addRecipient,
        }}
      >
        <RecipientFields
          entries={form.values}
          form={this.form}
          checks={this.checks}
          relationships={relationships}
          onOpenRelationships={this.relationships.onOpen}
          accountPart={this.accountPart}
        />
      </FormStep>
    );
  }
}

export default hocComponentFetcherWithLoader()(MyRecipients);
