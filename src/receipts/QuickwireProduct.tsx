/*
 * Guides the customer through paying for a floating rate transfer by hand, with the same
 * instructions also available as a card to download. The tracking number in the app context
 * identifies the transfer: on mount the component loads that receipt, or shows a notice if there
 * is no number. The receipt is kept in state and feeds both views, and `showReceipt` switches
 * between them inside one page frame. The print button opens the card, while the card's buttons
 * and the back key share `closeReceipt`.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageHandle } from '#/chrome/PageFrame';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer, type Customer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { tryAsk } from '#/core/screen/ask';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { acknowledgeSentTransfer } from '#/payment/sentTransfers';
import { StandaloneButton } from '#/ui/StandaloneButton';
import { OrangeButton } from '#/ui/OrangeButton';
import { RetryNotice } from '#/ui/RetryNotice';
import { contentStyles } from '#/ui/styles/contentStyles';
import { isNarrow } from '#/ui/styles/responsive';
import { changeFavourite } from './favourite';
import { LostInstructions } from './LostInstructions';
import { QuickwireTransferSteps } from './QuickwireTransferSteps';
import { receiptPlace } from './ReceiptCard';
import { withTrackNo } from './receiptFacts';
import { viewReceipt, type ReceiptData } from './receiptRequests';
import { GOLD, TransferActions } from './TransferActions';
import { transferOrder } from './transferOrder';
import { TransferSteps } from './TransferSteps';

type Props = AppScreenProps<'QuickwireProduct'> & ScreenWrapperProps;

interface State {
  customer: Pick<Customer, 'currency'>;
  receipt: ReceiptData;
  /** The page was reloaded and no longer knows its transfer. */
  isLost: boolean;
  /** The receipt failed to load. */
  hasFailed: boolean;
  /**
   * Holds the last result of `changeFavourite`. Loading the receipt doesn't set it.
   */
  addedFav: boolean;
  showReceipt: boolean;
}

/** Explains how to pay for a transfer manually, in the customer's own online banking. */
class QuickwireProduct extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * `declare` gives the context its type without creating a field, which leaves the value to
   * React.
   */
  declare context: AppContextValue;

  /**
   * The customer and the receipt start as empty objects, so the steps can render before the load
   * ends or after it fails, just with fields missing.
   */
  override state: State = {
    customer: {},
    receipt: {},
    isLost: false,
    hasFailed: false,
    addedFav: false,
    showReceipt: false,
  };
  frame = createRef<PageHandle>();
  once = oneAtATime();
  stopVisits?: () => void;

  /**
   * Without a tracking number nothing is requested, and `isLost` replaces the steps for good, as
   * no other code resets it. The back key is subscribed to in both cases.
   */
  override componentDidMount() {
    if (this.context.trackNo) void this.loadReceipt();
    else this.setState({ isLost: true });
    this.stopVisits = subscribeToVisits(this.props.navigation, { onBackKey: this.closeReceipt });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  /**
   * Serves the first load and the retry notice alike. The customer is read first, because the
   * request needs it and the card needs its currency.
   */
  loadReceipt = async () => {
    const customer = await readCustomer();
    // Takes away the retry notice of an earlier attempt before the new request starts.
    this.setState({ customer, hasFailed: false });
    // One copy serves the request, the stored receipt and the acknowledgement, so all three
    // concern the same transfer even if the context changes during the wait.
    const { trackNo } = this.context;
    const receipt = await tryAsk(this.props.makeAPICall, viewReceipt(customer, trackNo));
    // No answer and an answer with the status "fail" count as the same failure. The receipt in
    // state then stays as it was.
    if (receipt && receipt.status !== 'fail') {
      this.setState({ receipt: withTrackNo(receipt, trackNo) });
      // Ends the reminder about this transfer, but only once the customer can see its receipt.
      if (trackNo) void acknowledgeSentTransfer(trackNo);
    } else {
      this.setState({ hasFailed: true });
    }
  };

  onClickViewReciept = () => {
    // Both views share one frame, so a customer who had scrolled down to the button would
    // otherwise start in the middle of the card.
    this.frame.current?.scrollToTop();
    this.setState({ showReceipt: true });
  };

  /** Returns whether the instructions were open; if not, the back key leaves the page. */
  closeReceipt = () => {
    // Read before the update, as the result must tell what was open before the press: a first
    // press on the open card gives true, a second one false.
    const { showReceipt } = this.state;
    this.setState({ showReceipt: false });
    return showReceipt;
  };

  /**
   * Goes through `once`, so that quick presses don't start overlapping changes that work from the
   * same old `addedFav`.
   */
  changeFavourite = () =>
    this.once(async () => {
      // This is the imported function, not the class's own field of that name, which is reached
      // through `this`. It gets the current value and resolves to the new one.
      const addedFav = await changeFavourite(
        this.props.makeAPICall,
        this.context,
        this.context.trackNo,
        this.state.addedFav,
      );
      this.setState({ addedFav });
    });

  makeAnotherTransaction = () => this.props.navigation.navigate('SendMoneyForRegUser');

  override render() {
    const { navigation, makeAPICall } = this.props;
    const { receipt, customer, showReceipt } = this.state;
    return (
      <SignedInPage
        ref={this.frame}
        title="Floating Rate Transfer"
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        {showReceipt ? (
          <QuickwireTransferSteps
            quickwireReciptData={receipt}
            curValue={customer.currency}
            onClickCancel={this.closeReceipt}
          />
        ) : (
          <View style={receiptPlace(this.props.measure)}>
            <View style={[contentStyles.card, styles.card]}>
              {this.state.isLost ? (
                <LostInstructions
                  onPressTransactions={() => navigation.navigate('MyTransaction')}
                />
              ) : (
                this.renderSteps()
              )}
            </View>
          </View>
        )}
      </SignedInPage>
    );
  }

  /**
   * The steps stay visible below the retry notice when loading fails. The tracking number then
   * comes from the context, as it does when `trackNPDF` is empty.
   */
  renderSteps() {
    const { receipt, hasFailed, addedFav } = this.state;
    const { trackNo } = this.context;
    return (
      <>
        {hasFailed && <RetryNotice onPress={this.loadReceipt} />}
        <TransferSteps
          receName={receipt.receName}
          order={transferOrder(receipt, trackNo, receipt.currCode, 'page')}
          trackingNumber={receipt.trackNPDF || trackNo}
          isWide={!isNarrow(this.props.measure)}
        />
        <TransferActions
          isFavourite={addedFav}
          starColor={GOLD}
          onPrint={this.onClickViewReciept}
          onFavourite={this.changeFavourite}
        />
        <StandaloneButton
          Button={OrangeButton}
          nativeID="make_another_transaction"
          style={styles.home}
          onPress={this.makeAnotherTransaction}
        >
          Home
        </StandaloneButton>
      </>
    );
  }
}

const styles = StyleSheet.create({
  card: { gap: 24, padding: 24 },
  home: { fontWeight: 'bold' },
});

export default hocComponentFetcherWithLoader()(QuickwireProduct);
