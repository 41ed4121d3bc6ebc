import { Component } from 'react';
import { FormStep } from '#/chrome/FormStep';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { ask } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import {
  addBeneAccountDisbursement,
  addBeneNeftDisbursement,
  RECIPIENT_ADDED,
  type AddReply,
} from '#/recipients/recipientRequests';
import { SummarySection } from '#/ui/SummarySection';
import { newRecipientOf, sectionsOf, type Section } from './wizardSummary';
import { noRecipient } from './wizardRecipient';

type Props = AppScreenProps<'AddRecipientDetails'> & ScreenWrapperProps;

/** Shows the new recipient once more, and adds it. */
class AddRecipientDetails extends Component<Props, { disableBtn: boolean }> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state = { disableBtn: false };

  onAddRecipient = async () => {
    if (this.state.disableBtn) return;
    this.setState({ disableBtn: true });
    const { instId, ...owner } = await readCustomer();
    const isOther = this.context.recpBank === 'Non-QUORLAN';
    const add = isOther ? addBeneNeftDisbursement : addBeneAccountDisbursement;
    const request = add(
      { ...owner, instId: instId && String(instId) },
      newRecipientOf(this.context, isOther),
    );
    try {
      this.onDataReceived(await ask(this.props.makeAPICall, request));
    } catch {
      // The usual toast has told of it.
      this.setState({ disableBtn: false });
    }
  };

  onDataReceived({ status, message, description }: AddReply) {
    const { from, setContext, ShowToast } = this.context;
    if (!isSuccess(status)) {
      this.setState({ disableBtn: false });
      ShowToast(errorToast(status === 'error' ? message : description || message));
      return;
    }
    setContext({ ...noRecipient, from: '' });
    if (from === 'selectAccountDetails') {
      this.props.navigation.navigate('SelectAccountDetails');
      return;
    }
    this.props.navigation.navigate('MyRecipientList');
    ShowToast({ message: message || RECIPIENT_ADDED });
  }

  override render() {
    const { navigation } = this.props;
    return (
      <FormStep
        {...this.props}
        title={messages.RECP_DETAILS_SUMMARY}
        back={{
          label: messages.BACK,
          nativeID: 'manage_recipient_back',
          onPress: () => navigation.navigate('RecipientInfoIndividual'),
        }}
        next={{
          label: 'Add Recipient',
          nativeID: 'manage_recipient_add',
          disabled: this.state.disableBtn,
          onPress: this.onAddRecipient,
        }}
      >
        {sectionsOf(this.context).map((section) => (
          <SummarySection key={section.title} {...section} onEdit={() => this.edit(section)} />
        ))}
      </FormStep>
    );
  }

  edit({ page }: Section) {
    const { navigate } = this.props.navigation;
    if (page === 'RecipientBankDetails') navigate(page, { from: 'receipt' });
    else navigate(page);
  }
}

export default hocComponentFetcherWithLoader()(AddRecipientDetails);
