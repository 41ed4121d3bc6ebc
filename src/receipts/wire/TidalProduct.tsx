/*
 * Shows the steps for wiring money and, on request, the printable form in their place. Printing
 * fetches the receipt and puts it into the state; `render` shows the form for as long as it is
 * there, and both the cancel button and the back key remove it. The tracking number from the route
 * drives everything: without it, the page offers only a way to the list of transactions. Printing
 * and changing the favourite share one `oneAtATime` guard.
 */
import { Component, createRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { PageHandle } from '#/chrome/PageFrame';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { routeToHead } from '#/core/navigation/NavigationService';
import type { AppScreenProps } from '#/core/navigation/types';
import { tryAsk } from '#/core/screen/ask';
import { errorToast, TECHNICAL_FAILURE } from '#/core/screen/failures';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { changeFavourite } from '#/receipts/favourite';
import { LostInstructions } from '#/receipts/LostInstructions';
import { withTrackNo } from '#/receipts/receiptFacts';
import { viewWireReceipt, type ReceiptData } from '#/receipts/receiptRequests';
import { GOLD, TransferActions } from '#/receipts/TransferActions';
import { AppText } from '#/ui/AppText';
import { StandaloneButton } from '#/ui/StandaloneButton';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { TidalWireTransferForm } from './TidalWireTransferForm';
import { NumberNote, WireSteps } from './WireSteps';

declare module '#/core/navigation/types' {
  interface RouteParams {
    /**
     * Optional, so the page has to cope with being opened without a number; `renderSteps` does.
     */
    TidalProduct: { trackingNo?: string };
  }
}

type Props = AppScreenProps<'TidalProduct'> & ScreenWrapperProps;

interface State {
  /** While set, its wire form replaces the content of the page. */
  receipt?: ReceiptData;
  /**
   * Starts as false on each mount, and afterwards holds what `changeFavourite` returned.
   */
  addedFav: boolean;
}

/** Explains how to wire the money for a transfer that was just ordered. */
class TidalProduct extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * `declare` gives the property a type without creating a field, which would otherwise overwrite
   * the context that React has set.
   */
  declare context: AppContextValue;

  override state: State = { addedFav: false };
  frame = createRef<PageHandle>();
  /**
   * Has to be one instance for both `print` and `changeFavourite`; with one each, they would no
   * longer be guarded against each other.
   */
  once = oneAtATime();
  /**
   * Set on mounting, and called on unmounting to end the subscription.
   */
  stopVisits?: () => void;

  override componentDidMount() {
    // `closeForm` is handed over without its object, which works because it is an arrow function.
    // The same goes for the other handlers passed as props.
    this.stopVisits = subscribeToVisits(this.props.navigation, { onBackKey: this.closeForm });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  /** Returns whether the form was open; if not, the back key leaves the page. */
  closeForm = () => {
    // Read before the state is cleared, since the back key handler needs to know what was open
    // until now.
    const isOpen = Boolean(this.state.receipt);
    this.setState({ receipt: undefined });
    return isOpen;
  };

  /**
   * Loads the receipt and opens the form. Each failure returns before the state changes, so the
   * steps stay on the page and the customer can try again.
   */
  print = () =>
    this.once(async () => {
      const { trackingNo } = this.props.params;
      const request = viewWireReceipt(await readCustomer(), trackingNo);
      const receipt = await tryAsk(this.props.makeAPICall, request);
      if (!receipt) return;
      // A request can be answered and still report a failure in its status. Without this check,
      // the form would open with a record that has no transfer in it.
      if (receipt.status === 'fail') {
        this.context.ShowToast(errorToast(TECHNICAL_FAILURE));
        return;
      }
      // The number from the route fills in for a `trackNo` missing from the answer, so that the
      // form can still show one.
      this.setState({ receipt: withTrackNo(receipt, trackingNo) });
      // The form replaces the steps within the same page, which would otherwise stay scrolled down
      // to the print button.
      this.frame.current?.scrollToTop();
    });

  changeFavourite = () =>
    this.once(async () => {
      // The returned flag is stored whether or not the request succeeded: after a failed attempt
      // to add, it is still false, and the star stays as it was.
      const addedFav = await changeFavourite(
        this.props.makeAPICall,
        this.context,
        this.props.params.trackingNo,
        this.state.addedFav,
        (change) => `Transaction has been ${change} favourite successfully`,
      );
      this.setState({ addedFav });
    });

  makeAnotherTransaction = () => {
    const { navigation } = this.props;
    // The web goes to the page by plain navigation; the apps use `routeToHead`.
    if (Platform.OS === 'web') navigation.navigate('SendMoneyForRegUser');
    else routeToHead(navigation, 'SendMoneyForRegUser');
  };

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { receipt } = this.state;
    return (
      <SignedInPage
        ref={this.frame}
        title="Send Money"
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        {receipt ? (
          <TidalWireTransferForm tidalReciptData={receipt} onClickCancel={this.closeForm} />
        ) : (
          <View style={responsive(contentStyles, 'page', measure)}>
            <View style={[contentStyles.card, styles.card]}>{this.renderSteps()}</View>
          </View>
        )}
      </SignedInPage>
    );
  }

  renderSteps() {
    const { navigation, params, screenProps } = this.props;
    const { trackingNo } = params;
    // Returning here also keeps the print and favourite buttons away, so their requests aren't
    // sent without a tracking number.
    if (!trackingNo) {
      return <LostInstructions onPressTransactions={() => navigation.navigate('MyTransaction')} />;
    }
    return (
      <>
        {screenProps.accountType === 'INDIVIDUAL' && (
          <AppText style={styles.rewards}>
            Thank You for using Tarvelo! Your TVO rewards details will be updated 3 days after this
            transaction is successfully processed.
          </AppText>
        )}
        <AppText role="heading" aria-level={2} style={styles.heading}>
          Follow the steps to complete your transfer
        </AppText>
        <WireSteps printing="Print the PDF to execute the transaction.It contains a pre-filled form with instructions for wire transfer." />
        <NumberNote trackingNumber={trackingNo} recipient="the beneficiary" />
        <AppText style={styles.number}>
          Your tracking ID is <AppText style={styles.bold}>{trackingNo}</AppText>
        </AppText>
        <TransferActions
          isFavourite={this.state.addedFav}
          favouriteLabel="Add To Favourite"
          starColor={GOLD}
          printerColor={GOLD}
          onPrint={this.print}
          onFavourite={this.changeFavourite}
        />
        <StandaloneButton onPress={this.makeAnotherTransaction}>
          Make another Transfer
        </StandaloneButton>
      </>
    );
  }
}

const styles = StyleSheet.create({
  card: { gap: 24, padding: 24 },
  rewards: { fontSize: fontSizes.information, color: palette.success },
  heading: { fontSize: fontSizes.title, fontWeight: 'bold', color: palette.orange },
  number: { fontSize: fontSizes.body, textAlign: 'center' },
  bold: { fontWeight: 'bold' },
});

/**
 * The class relies on `ScreenWrapperProps` besides its route props, so the wrapped component is
 * the one to export.
 */
export default hocComponentFetcherWithLoader()(TidalProduct);
