/*
 * Shows the recipient that the wizard collected in the app context, section by section, and sends
 * it to the service when the customer confirms. Each section can be opened for editing on its own
 * page. The context is reset only after a successful addition, so a refused or failed one leaves
 * the entries in place for another attempt.
 */
import { Component } from 'react';
import { FormStep } from '#/chrome/FormStep';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { showFailure } from '#/core/screen/failures';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { endAddition, RecipientAddition } from '#/recipients/RecipientAddition';
import {
  addBeneAccountDisbursement,
  addBeneNeftDisbursement,
} from '#/recipients/recipientRequests';
import { SummarySection } from '#/ui/SummarySection';
import { newRecipientOf, sectionsOf, type Section } from './wizardSummary';
import { noRecipient } from './wizardRecipient';

type Props = AppScreenProps<'AddRecipientDetails'> & ScreenWrapperProps;

/** Shows the new recipient for review, and adds it. */
class AddRecipientDetails extends Component<Props, { disableBtn: boolean }> {
  static override contextType = AppContext;
  /**
   * Only gives the type. Without `declare`, this could become a real field that replaces the
   * context set by React.
   */
  declare context: AppContextValue;

  override state = { disableBtn: false };
  /**
   * Kept for as long as the page is mounted, so repeated attempts go through the same instance.
   */
  additions = new RecipientAddition(this.props.makeAPICall);

  /** The account is missing if the page was opened by its address, or by the business steps. */
  override componentDidMount() {
    const routeName = 'RecipientBankDetails';
    // Checked only on mounting, so resetting the context after an addition doesn't lead here.
    if (this.context.accountNumber) return;
    this.props.navigation.dispatch({ type: 'ReplaceSignedInScreen', routeName, key: routeName });
  }

  onAddRecipient = async () => {
    // Ignores a press while a request is running or after the recipient was added.
    if (this.state.disableBtn) return;
    this.setState({ disableBtn: true });
    // Any other value, even a missing one, leads to the request for an account at Quorlan Bank.
    const isOther = this.context.recpBank === 'Non-QUORLAN';
    const request = isOther ? addBeneNeftDisbursement : addBeneAccountDisbursement;
    let isAdded = false;
    try {
      // The institution id is sent as text for both kinds of recipient; a missing id stays
      // missing.
      const reply = await this.additions.add(
        newRecipientOf(this.context, isOther),
        ({ instId, ...owner }, recipient) =>
          request({ ...owner, instId: instId && String(instId) }, recipient),
      );
      isAdded = endAddition(this, reply);
    } catch (failure) {
      // `isAdded` is still false here, so the entries are kept and the button works again.
      showFailure(this.context, failure);
    }
    if (isAdded) this.context.setContext(noRecipient);
    // After a success the button stays disabled, so the same recipient can't be sent again from
    // this page.
    this.setState({ disableBtn: isAdded });
  };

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

  /**
   * Only the bank page is told where the customer comes from; the others open without parameters.
   */
  edit({ page }: Section) {
    const { navigate } = this.props.navigation;
    if (page === 'RecipientBankDetails') navigate(page, { from: 'receipt' });
    else navigate(page);
  }
}

export default hocComponentFetcherWithLoader()(AddRecipientDetails);
