/*
 * Takes a tracking number and a user id, checks them and looks the transfer up in two requests,
 * the second of which depends on the first. A usable response is handed to the `TrackConnection`
 * screen as a route parameter, and a failure is shown here, so the entries stay in place for
 * another try. The button, the keyboard and the popup's success callback lead to the same `track`
 * method. On mounting, the screen also stores the visitor's country.
 */
import { Component, createRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { visitorMessages } from '#/core/tables/visitorMessages';
import { askAs } from '#/core/transport/csrfToken';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess } from '#/core/transport/request';
import { AppText } from '#/ui/AppText';
import { DarkBlueButton } from '#/ui/DarkBlueButton';
import { hideKeyboard } from '#/ui/focus';
import { InputField } from '#/ui/InputField';
import { PageMeta } from '#/ui/PageMeta';
import { fontSizes } from '#/ui/styles/palette';
import { isNarrow } from '#/ui/styles/responsive';
import { checkEntries, typingRules, type TrackEntries } from './trackForm';
import { readTracking } from './trackingFacts';
import { TrackingPage } from './TrackingPage';
import { TrackOtpPopup } from './TrackOtpPopup';
import { trackPostStatus, trackPreStatus } from './trackRequests';
import { storeVisitorCountry } from './visitorCountry';

type Props = AppScreenProps<'TrackTransfer'> & ScreenWrapperProps;

interface State {
  /**
   * Holds the entries and their errors; the popup receives the same values as the requests.
   */
  form: Form<TrackEntries>;
  /** Asks for a one-time password first. Nothing opens this yet. */
  showOtp: boolean;
}

const { SEO_DATA } = visitorMessages;

/** Finds a transfer by its number, for anyone who also knows the customer's user id. */
class TrackTransfer extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * `declare` only gives the inherited property a type. It creates no field that could overwrite
   * the context set by React.
   */
  declare context: AppContextValue;

  /**
   * Fields are initialised from top to bottom, so the state already exists when `bindForm`
   * receives the component.
   */
  override state: State = { form: newForm({ trackId: '', userId: '' }), showOtp: false };

  form = bindForm(this, typingRules, checkEntries);
  userIdField = createRef<TextInput>();
  /**
   * Created once per screen, so that every call of `track` passes through the same guard. A
   * wrapper made per call would know nothing of the others.
   */
  once = oneAtATime();

  override componentDidMount() {
    // Not awaited, so the form can be used at once. For a customer with a stored id it changes
    // nothing.
    void storeVisitorCountry();
  }

  trackButtonPressed = () => {
    // Stops before any request if the stricter rules of `checkEntries` find an error. Typing alone
    // doesn't prove an entry complete: "1234567890" gets no error until this point.
    if (!this.form.check()) return;
    hideKeyboard();
    void this.track();
  };

  /**
   * Failures of the lookup are caught inside and passed to `showFailure`, which is why callers can
   * drop the promise with `void`.
   */
  track = () =>
    this.once(async () => {
      try {
        const trackData = await this.findTransfer();
        this.props.navigation.navigate('TrackConnection', { trackData });
      } catch (failure) {
        showFailure(this.context, failure);
      }
    });

  /**
   * Returns a response that describes a transfer, or throws. A `Refusal` carries the text for the
   * visitor; other errors from the requests pass through to `track`.
   */
  async findTransfer() {
    const { makeAPICall } = this.props;
    // Read once, before the first await, so that both requests use the same number even if the
    // visitor edits the field meanwhile.
    const { trackId, userId } = this.state.form.values;
    // The CSRF tokens are issued for the transfer, not for the visitor.
    const owner = { userId: trackId, instanceId: INSTANCE_ID_EUROPE };
    // `as const` keeps the literal types instead of widening them to `string`. Both requests share
    // this kind and the owner.
    const kind = { type: 'TRACKNO', valueType: 'T' } as const;
    // This request alone carries the user id, so it is the one that ties the transfer to the
    // customer. It must succeed before the status is requested.
    const check = await askAs(makeAPICall, owner, trackPreStatus(trackId, userId), kind);
    if (!isSuccess(check.status)) throw new Refusal(check.message);
    // The final `true` makes `trackPostStatus` use `postAs` with the encoded number as the
    // identity. Without it the request would go out as a signed-in customer's and ignore that
    // argument.
    const result = await askAs(
      makeAPICall,
      owner,
      trackPostStatus(trackId, encodeBase64(trackId), true),
      kind,
    );
    // A response may arrive and still describe no transfer, for example with neither `STATDESC`
    // nor `estiDays`. Checking here keeps the visitor on the form instead of opening a result
    // screen that would send them back.
    if (!readTracking(result)) throw new Refusal('Invalid Track Id');
    return result;
  }

  hideOtp = () => this.setState({ showOtp: false });

  /**
   * Submitting the first field from the keyboard moves the focus to the second, and submitting the
   * second does the same as the button.
   */
  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { form, showOtp } = this.state;
    return (
      <TrackingPage navigation={navigation} makeAPICall={makeAPICall}>
        <PageMeta
          metaTitle={SEO_DATA.META_TITLE_TRACK_TRANSFER}
          metaDesc={SEO_DATA.META_DESC_TRACK_TRANSFER}
          metakeywords={SEO_DATA.META_KEYWORDS_TRACK_TRANSFER}
        />
        <View style={styles.form}>
          <AppText role="heading" aria-level={1} style={styles.heading}>
            Enter details to track your transaction
          </AppText>
          <InputField
            placeholder="Enter 11 Digit Tracking ID"
            {...this.form.field('trackId')}
            autoFocus
            autoCapitalize="characters"
            returnKeyType="next"
            onSubmitEditing={() => this.userIdField.current?.focus()}
          />
          <InputField
            myRef={this.userIdField}
            placeholder="User ID"
            {...this.form.field('userId')}
            maxLength={50}
            autoCapitalize="none"
            autoComplete="username"
            returnKeyType="next"
            onSubmitEditing={this.trackButtonPressed}
          />
          <DarkBlueButton
            nativeID="track_transaction"
            containerStyle={[styles.button, !isNarrow(measure) && styles.short]}
            onPress={this.trackButtonPressed}
          >
            Track
          </DarkBlueButton>
        </View>
        {showOtp && (
          <TrackOtpPopup
            {...form.values}
            makeAPICall={makeAPICall}
            verifyTrackNumber={() => {
              // Hiding the popup changes `showOtp` alone, so the lookup that follows still finds
              // the entries in the state.
              this.hideOtp();
              void this.track();
            }}
            dismissOTPView1={this.hideOtp}
          />
        )}
      </TrackingPage>
    );
  }
}

/**
 * The form fills narrow screens and stops growing at 480; `short` narrows the button on wider
 * ones.
 */
const styles = StyleSheet.create({
  form: {
    alignSelf: 'center',
    gap: 12,
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: 16,
    paddingVertical: 64,
  },
  heading: { marginBottom: 12, fontSize: fontSizes.title, fontWeight: 'bold' },
  button: { marginTop: 12 },
  short: { width: '40%' },
});

export default hocComponentFetcherWithLoader()(TrackTransfer);
