/*
 * Takes two deposit amounts, checks them and sends them for one account, whose id comes from the
 * screen's parameters. Typing goes through the rules into the form state; confirming checks the
 * form, adds the customer's stored details and sends the request. The reply ends in a toast, and
 * it leads back to the account list or leaves the customer here to try again. Without an account
 * id the screen is replaced and shows no form. A separate flag keeps a second press from sending
 * the amounts twice.
 */
import { Component } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { sendChange } from '#/core/screen/changes';
import { errorToast } from '#/core/screen/failures';
import { type Form, bindForm, newForm, type Rules } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { PageLeftError } from '#/core/screen/PageVisits';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse } from '#/core/transport/request';
import { AppText } from '#/ui/AppText';
import { Fields } from '#/ui/Fields';
import { FormCard } from '#/ui/FormCard';
import { InputField } from '#/ui/InputField';
import { PopupCard } from '#/ui/PopupCard';
import { StepButtons } from '#/ui/StepButtons';
import { fontSizes, palette } from '#/ui/styles/palette';
import { PopupLayoutStyles } from '#/ui/styles/PopupLayoutStyles';
import { responsive } from '#/ui/styles/responsive';
import { subDollarVerification } from './proofRequests';
import { SubDollarProcessInfo } from './SubDollarProcessInfo';

type Props = AppScreenProps<'SubDollarVerification'> & ScreenWrapperProps;

/**
 * Kept as typed text, not numbers, so that unfinished input such as "1." can stay in the field.
 */
interface Amounts {
  amountOne: string;
  amountTwo: string;
}

interface State {
  form: Form<Amounts>;
  showPopup: boolean;
}

/** Accepts digits with at most one decimal point, which may be typed as a comma. */
const amountRule = (emptyMessage: string) => (text: string) => {
  // Clearing the field is allowed, but it sets the error at once.
  if (!text) return { value: text, error: emptyMessage };
  // Only the first comma is replaced. "1,50" becomes "1.50", while "1,2,3" becomes "1.2,3" and
  // fails the pattern below.
  const value = text.replace(',', '.');
  // Returning undefined means that the text doesn't fit. The pattern also accepts halfway states
  // such as "5." because it runs while the customer types.
  return /^\d*\.?\d*$/.test(value) ? { value } : undefined;
};

const rules: Rules<Amounts> = {
  amountOne: amountRule(messages.NOT_EMPTY_AMOUNT_1),
  amountTwo: amountRule(messages.NOT_EMPTY_AMOUNT_2),
};

/** Asks for the amounts of the two test deposits, as shown on the customer's bank statement. */
class SubDollarVerification extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { form: newForm({ amountOne: '', amountTwo: '' }), showPopup: false };

  /**
   * These messages are for confirming with an empty field; the rules above have their own for a
   * field that is cleared while typing.
   */
  form = bindForm(this, rules, ({ values }) => ({
    amountOne: values.amountOne ? undefined : messages.ENTER_AMOUNT_1,
    amountTwo: values.amountTwo ? undefined : messages.ENTER_AMOUNT_2,
  }));
  /**
   * A plain field, not state, because it must change at once: a state update could still be
   * pending when a second press arrives.
   */
  isSending = false;

  override componentDidMount() {
    // Without an account id there is nothing to validate. Replacing the screen keeps Back from
    // returning to it.
    if (!this.props.params.achid) this.props.navigation.replace('ManageMyAccounts');
  }

  onCancel = () => {
    const { navigation } = this.props;
    const routeName = 'ManageMyAccounts';
    // The browser uses ordinary navigation, while phones dispatch their own action, with the route
    // name as its key too.
    if (Platform.OS === 'web') navigation.navigate(routeName);
    else navigation.dispatch({ type: 'ReplaceManageScreen', routeName, key: routeName });
  };

  onConfirm = async () => {
    // The flag is tested first, so a press during sending doesn't even check the form again.
    if (this.isSending || !this.form.check()) return;
    this.isSending = true;
    // Read before the first wait, so the amounts sent are the ones that were just checked, even if
    // the customer edits a field meanwhile.
    const { amountOne, amountTwo } = this.state.form.values;
    const { details, custId, instId } = await readCustomer();
    // The constant tuple keeps its length and order, which lets it be spread into the positional
    // arguments of the request below.
    const owner = [this.props.params.achid, details?.emailId, custId, instId] as const;
    try {
      const request = subDollarVerification('validate', ...owner, amountOne, amountTwo);
      this.onDataReceived(await sendChange(this.props.makeAPICall, request));
    } catch (failure) {
      // Leaving the page isn't reported as a network problem; other failures are.
      if (!(failure instanceof PageLeftError)) {
        this.context.ShowToast(errorToast('Some network issue please try after sometime'));
      }
    } finally {
      // Runs after success and failure alike, so the customer can confirm again after a refusal.
      this.isSending = false;
    }
  };

  /** An account that was disabled after wrong entries can be registered again in the list. */
  onDataReceived({ status, message }: ApiResponse) {
    const done = message || 'Your bank account has been validated.';
    this.context.ShowToast(isSuccess(status) ? { message: done } : errorToast(message));
    // The toast above still appears if the customer has gone elsewhere, but navigating would pull
    // them away from the page they are on.
    if (this.props.makeAPICall.visits?.isAway) return;
    // The test is for part of a word and is case-sensitive: a refusal with "disabled" in it goes
    // to the list, while one that just reports wrong amounts keeps the form open for another try.
    if (isSuccess(status) || message?.includes('disable')) {
      this.props.navigation.navigate('ManageMyAccounts');
    }
  }

  override render() {
    const { navigation, makeAPICall, measure, params } = this.props;
    const { field } = this.form;
    // Shared by both fields, so their length limit and keyboard stay the same.
    const amount = { maxLength: 20, keyboardType: 'decimal-pad', returnKeyType: 'done' } as const;
    return (
      <SignedInPage title={messages.HEADER_TAG} navigation={navigation} makeAPICall={makeAPICall}>
        {params.achid && (
          <FormCard>
            <AppText role="heading" aria-level={2} style={styles.title}>
              {messages.SUB_DOLLAR}
            </AppText>
            <AppText style={styles.text}>
              {messages.SUB_DOLLAR_CONTENT}{' '}
              <AppText
                style={[styles.text, styles.link]}
                onPress={() => this.setState({ showPopup: true })}
              >
                {messages.SUB_DOLLAR_LINK_POPUP}
              </AppText>
            </AppText>
            <Fields pairsFrom="never">
              <InputField {...field('amountOne')} {...amount} placeholder={messages.AMOUNT_1} />
              <InputField {...field('amountTwo')} {...amount} placeholder={messages.AMOUNT_2} />
            </Fields>
            <StepButtons
              back={{ label: messages.CANCEL_BTN, onPress: this.onCancel }}
              next={{ label: messages.CONFIRM_BTN, onPress: this.onConfirm }}
            />
          </FormCard>
        )}
        {this.state.showPopup && (
          <PopupCard
            title={messages.POPUP_HEAD}
            cardStyle={responsive(PopupLayoutStyles, 'popup_width_height', measure)}
            onClose={() => this.setState({ showPopup: false })}
          >
            <SubDollarProcessInfo measure={measure} />
          </PopupCard>
        )}
      </SignedInPage>
    );
  }
}

/**
 * The link is text nested in the sentence, so it wraps with it; it takes the text style first and
 * adds only the colour.
 */
const styles = StyleSheet.create({
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  text: { fontSize: fontSizes.body, lineHeight: 24 },
  link: { color: palette.orange },
});

export default hocComponentFetcherWithLoader()(SubDollarVerification);
