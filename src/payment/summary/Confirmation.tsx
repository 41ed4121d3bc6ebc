/*
 * Shows a transfer for review and leads on to the choice of a payment method. A visit reads the
 * customer, then asks `summaryOf` whether the transfer in the app context is complete: a page name
 * sends the customer there, a summary lets the page appear. Only the customer is kept as state, so
 * rendering works the summary out again from the current context. Once the context holds a
 * confirmation, the page turns from a review into a reminder: it shows how that transfer stands,
 * hides the edit button and renames the two step buttons.
 */
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import editPicture from '#/assets/images/edit.png';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer, type Customer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { trackAnalytics } from '#/core/platform/analytics';
import { pushCustomEvent, pushPageView } from '#/core/platform/dataLayer';
import { errorToast } from '#/core/screen/failures';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { readSchedule } from '#/payment/confirm/codeSchedule';
import { confirmationOf } from '#/payment/confirmation';
import { noticeStyles, TransferStandingNotice } from '#/payment/TransferStandingNotice';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { StepButtons } from '#/ui/StepButtons';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isBelowLaptop, responsive } from '#/ui/styles/responsive';
import { summaryOf, type TransferSummary } from './transferSummary';

type Props = AppScreenProps<'Confirmation'> & ScreenWrapperProps;

/**
 * The transfer is left out on purpose: a copy here could differ from the app context after the
 * customer edits the amount.
 */
interface State {
  /** The sender; undefined until loaded. */
  customer?: Customer;
}

const texts = messages.ConfirmPage;
/** The payment methods don't support schedules. */
const NO_SCHEDULE =
  'This transfer will be sent once, as soon as you pay for it. The schedule you chose does not apply.';

/** Lets the customer review what is sent, to whom, and what arrives, before choosing how to pay. */
class Confirmation extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * `declare` gives the type without creating a field, which would otherwise overwrite the context
   * that React sets on the instance.
   */
  declare context: AppContextValue;

  override state: State = {};
  stopVisits?: () => void;
  /**
   * Read after an await in `loadData`. It is a plain field because nothing on screen depends on
   * it.
   */
  isGone = false;

  override componentDidMount() {
    pushPageView('confirmation');
    // Loading hangs on visits, not on mounting, because the page can stay mounted while the
    // customer changes the transfer elsewhere and comes back.
    this.stopVisits = subscribeToVisits(this.props.navigation, {
      onEnter: () => void this.loadData(),
    });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
    this.isGone = true;
  }

  /**
   * Either redirects or sets the customer, never both, so an incomplete transfer doesn't get as
   * far as the analytics call or the state.
   */
  async loadData() {
    const customer = await readCustomer();
    // The customer may have left during the read. Going on would navigate away from whatever page
    // they are on by then.
    if (this.isGone) return;
    // No currency is passed, as only the kind of result matters here. `render` asks again with the
    // customer's currency to get the amounts it shows.
    const transfer = summaryOf(this.context);
    if (typeof transfer === 'string') {
      // Only the scheduling page leads here without a transfer, as it doesn't need a complete one.
      const isUnknown = transfer === 'SendMoneyForRegUser' && this.props.params.standardCheck;
      // A missing recipient or purpose redirects without a message; only a missing price, together
      // with the `standardCheck` parameter, shows one.
      if (isUnknown) this.context.ShowToast(errorToast(messages.NO_TRANSFER));
      // Replacing keeps this page out of the back history. Otherwise going back would land here
      // and redirect again.
      this.props.navigation.replace(transfer);
      return;
    }
    trackAnalytics(customer.custId);
    this.setState({ customer });
  }

  /**
   * Opens the same page as `cancelTransaction`; the parameter is what makes it an edit of this
   * transfer and not a new one.
   */
  editSenderAmount = () =>
    this.props.navigation.navigate('SendMoneyForRegUser', { editClicked: true });

  /** Without parameters, the home page starts a new transfer. */
  cancelTransaction = () => this.props.navigation.navigate('SendMoneyForRegUser');

  /**
   * Despite the button's label, this sends no request for the transfer. It records the click and
   * opens the next step.
   */
  navigateConfirmPage = () => {
    pushCustomEvent('transaction_details', 'confirm_clicked');
    this.props.navigation.navigate('ModeOfTransfer');
  };

  override render() {
    const { navigation, makeAPICall, measure, params } = this.props;
    const { customer } = this.state;
    // Decides between review and reminder, and takes precedence over the schedule warning, so the
    // two notices don't appear together.
    const confirmation = confirmationOf(this.context);
    // Can be undefined before the customer has loaded, or a page name if something is missing. The
    // `typeof` check below leaves the page empty in both cases. With the currency EUR and 995 to
    // send, the amount reads "EUR 995.00".
    const transfer = customer && summaryOf(this.context, customer.currency);
    const { isRecurring, isLater } = readSchedule(params);
    // Either kind of schedule is enough for the warning, as paying ignores both.
    const isScheduled = isRecurring || isLater;
    return (
      <SignedInPage title={messages.CONFIRMATION} navigation={navigation} makeAPICall={makeAPICall}>
        {typeof transfer === 'object' && (
          <View style={responsive(contentStyles, 'page', measure)}>
            {confirmation && (
              <TransferStandingNotice
                standing={confirmation.standing}
                onPressTransactions={() => navigation.navigate('MyTransaction')}
              />
            )}
            {isScheduled && !confirmation && (
              <AppText role="alert" style={[noticeStyles.notice, noticeStyles.text]}>
                {NO_SCHEDULE}
              </AppText>
            )}
            {this.renderTransfer(transfer)}
            <StepButtons
              back={{
                label: confirmation ? 'Home' : 'Cancel',
                nativeID: 'transaction_confirmation_cancel',
                onPress: this.cancelTransaction,
              }}
              next={{
                label: confirmation ? 'Continue' : 'Confirm',
                nativeID: 'transaction_confirmation_submit',
                onPress: this.navigateConfirmPage,
              }}
            />
          </View>
        )}
      </SignedInPage>
    );
  }

  /**
   * Offers the edit button only while no confirmation exists, so the amount can't be changed from
   * here afterwards. Wide screens get two equal columns, narrower ones a single stack in the same
   * order.
   */
  renderTransfer(transfer: TransferSummary) {
    const isWide = !isBelowLaptop(this.props.measure);
    // Below laptop width the second entry is false, which React Native ignores in a style list.
    const block = [styles.block, isWide && styles.half];
    return (
      <View style={[contentStyles.card, styles.card]}>
        <View style={styles.heading}>
          <AppText role="heading" aria-level={2} style={styles.headingText}>
            {texts.TransferDetails}
          </AppText>
          {!confirmationOf(this.context) && (
            <AnalyticsTouchable
              accessibilityLabel="Change amount"
              hitSlop={12}
              style={styles.edit}
              onPress={this.editSenderAmount}
            >
              <Image source={editPicture} style={styles.editPicture} />
            </AnalyticsTouchable>
          )}
        </View>
        <View style={isWide ? styles.sideBySide : styles.block}>
          <View style={block}>
            <Detail label={texts.recipientName} value={transfer.recipientName} />
            <Detail label={texts.amountToBeSent} value={transfer.amountToSend} isAmount />
            <Detail
              label={texts.amountToBeRecieved}
              note="* may vary with payment mode"
              value={transfer.amountToReceive}
              isAmount
            />
          </View>
          <View style={block}>
            <Detail label={texts.purposeOfTransfer} value={transfer.purpose} />
            <Detail label={texts.recipientBankAccount} value={transfer.recipientAccount} />
          </View>
        </View>
      </View>
    );
  }
}

interface DetailProps {
  label: string;
  note?: string;
  /**
   * May be empty, for instance when the purpose has no text; the label then stands alone.
   */
  value: string;
  isAmount?: boolean;
}

/**
 * The note sits beside the label and wraps below it when the line is too narrow.
 */
const Detail = ({ label, note, value, isAmount }: DetailProps) => (
  <View style={styles.detail}>
    <View style={styles.labels}>
      <AppText style={styles.label}>{label}</AppText>
      {note && <AppText style={styles.note}>{note}</AppText>}
    </View>
    <AppText style={[styles.value, isAmount && styles.amount]}>{value}</AppText>
  </View>
);

/**
 * `block` spaces the details within a column and, on narrow screens, also the two stacked columns,
 * so all five details stand 20 apart.
 */
const styles = StyleSheet.create({
  card: { gap: 20, padding: 24 },
  sideBySide: { flexDirection: 'row', gap: 48 },
  block: { gap: 20 },
  half: { flex: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.fieldBorder,
  },
  headingText: { fontSize: fontSizes.subtitle, fontWeight: 'bold', color: palette.darkBlue },
  edit: { padding: 6 },
  editPicture: { width: 15, height: 15 },
  detail: { gap: 4 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  label: { fontSize: fontSizes.information },
  note: { fontSize: fontSizes.note },
  value: { fontSize: fontSizes.subtitle, color: palette.darkBlue },
  amount: { fontWeight: 'bold' },
});

/**
 * The wrapper supplies the screen props that the class relies on, such as `makeAPICall`, so other
 * modules get the wrapped page only.
 */
export default hocComponentFetcherWithLoader()(Confirmation);
