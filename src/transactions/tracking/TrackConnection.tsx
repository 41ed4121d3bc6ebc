/*
 * Presents the outcome of a tracking request, which arrives as the optional `trackData` route
 * parameter. Mounting and rendering both pass it through `readTracking`: a usable result goes to
 * `renderResult`, and an unusable one leaves the page frame empty until the visitor is sent back
 * to the form. The texts and the progress count are derived from the result on each render, so the
 * screen keeps no state of its own.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { tabSession } from '#/core/store/tabSession';
import { hasDeliveryDate } from '#/receipts/receiptFacts';
import { AppText } from '#/ui/AppText';
import { Columns } from '#/ui/Columns';
import { Icon, type GlyphName } from '#/ui/Icon';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { StandaloneButton } from '#/ui/StandaloneButton';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import { deliveryOf, descriptionOf, readTracking, stepsReached } from './trackingFacts';
import { TrackingPage } from './TrackingPage';
import type { TrackingResult } from './trackRequests';
import { TrackStepList } from './TrackStepList';

/**
 * Declaration merging adds this route's parameters to the shared `RouteParams` interface, next to
 * the screen that reads them.
 */
declare module '#/core/navigation/types' {
  interface RouteParams {
    /**
     * Optional, so the screen has to cope with being opened without a result.
     */
    TrackConnection: { trackData?: TrackingResult };
  }
}

type Props = AppScreenProps<'TrackConnection'> & ScreenWrapperProps;

/**
 * Passed to the delivery box only when `hasDeliveryDate` accepts the status code, so a delivery
 * shown as "Not Applicable" carries no note about timelines.
 */
const deliveryNote =
  'Subject to completion of required actions if any message while we strive to process all Tarvelo remittances promptly, occasional delays may occur due to factors beyond our control. Our estimated timelines are provided for guidance only and cannot be guaranteed.';

/** Shows the status of a transfer. */
class TrackConnection extends Component<Props> {
  /**
   * Runs after the first render, which has already drawn the frame without a result. The form
   * replaces this screen instead of being put on top of it, so that the empty page isn't left
   * behind it.
   */
  override componentDidMount() {
    const { navigation, params } = this.props;
    if (!readTracking(params.trackData)) navigation.replace('TrackTransfer');
  }

  /**
   * An arrow function, so that `this` still refers to the screen when the button calls it. The
   * session is read at the press, not at the render, so the target fits the state at that moment.
   */
  goHome = () =>
    this.props.navigation.navigate(tabSession.isSignedIn ? 'SendMoneyForRegUser' : 'HomePage');

  override render() {
    const { navigation, makeAPICall, params } = this.props;
    // Undefined when there is nothing to show; the `&&` below then renders the frame without
    // content.
    const result = readTracking(params.trackData);
    return (
      <TrackingPage title="Track Transaction" navigation={navigation} makeAPICall={makeAPICall}>
        {result && this.renderResult(result)}
      </TrackingPage>
    );
  }

  /**
   * Expects a result that `readTracking` has accepted, which guarantees a status or a delivery
   * date but not both. With just `estiDays` set, the heading ends after "Current status - ", and
   * without a `PICTOGRAPH` the list shows one step as reached.
   */
  renderResult(result: TrackingResult) {
    const { measure } = this.props;
    return (
      <View style={responsive(contentStyles, 'page', measure)}>
        <AppText style={styles.number}>
          Tracking ID : <AppText style={styles.bold}>{result.TRACKNO}</AppText>
        </AppText>
        <TrackStepList reached={stepsReached(result)} />
        <Columns from={768}>
          <InfoBox glyph="clipboard" title={`Current status - ${result.STATDESC ?? ''}`}>
            {descriptionOf(result)}
          </InfoBox>
          <InfoBox
            glyph="event-calendar"
            title="Estimated Date of Delivery"
            note={hasDeliveryDate(result.STATCODE) ? deliveryNote : undefined}
          >
            {deliveryOf(result)}
          </InfoBox>
        </Columns>
        <StandaloneButton
          Button={WhiteOrangeButton}
          nativeID="track_transaction_back_to_home"
          onPress={this.goHome}
        >
          BACK TO HOME
        </StandaloneButton>
      </View>
    );
  }
}

interface InfoBoxProps {
  glyph: GlyphName;
  title: string;
  /**
   * A plain string rather than nodes, so that the box can compare it with the empty string.
   */
  children: string;
  note?: string;
}

/**
 * Leaves out the text element for an empty string, which `deliveryOf` returns when a transfer has
 * no date yet. Otherwise the gap between the texts would also surround an empty line.
 */
const InfoBox = ({ glyph, title, children, note }: InfoBoxProps) => (
  <View style={styles.box}>
    <Icon name={glyph} size={28} color={palette.text} />
    <View style={styles.texts}>
      <AppText role="heading" aria-level={2} style={styles.title}>
        {title}
      </AppText>
      {children !== '' && <AppText style={styles.text}>{children}</AppText>}
      {note && <AppText style={styles.note}>{note}</AppText>}
    </View>
  </View>
);

/**
 * Declared below the components that use it, which works because they read it when they render,
 * after the module has loaded.
 */
const styles = StyleSheet.create({
  number: { fontSize: fontSizes.heading, textAlign: 'center' },
  bold: { fontWeight: 'bold' },
  box: {
    flexDirection: 'row',
    flexGrow: 1,
    gap: 16,
    padding: 20,
    backgroundColor: palette.shade,
  },
  texts: { flex: 1, gap: 8 },
  title: { fontSize: fontSizes.body, fontWeight: 'bold' },
  text: { fontSize: fontSizes.information, lineHeight: 20 },
  note: { fontSize: fontSizes.note, lineHeight: 18, color: palette.noteText },
});

export default hocComponentFetcherWithLoader()(TrackConnection);
