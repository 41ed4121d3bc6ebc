/*
 * Saves a new MPIN on one of two paths, chosen by the route parameter. A signed-in customer
 * confirms the form, receives a one-time password, and has the MPIN saved after the right code. A
 * customer who forgot the MPIN has entered a code before coming here, so confirming saves at once
 * and leads to the login. `sessionId` in the state decides whether the form or the code dialog is
 * shown, while the typed MPIN stays in the form state for the save. Each visit begins with a reset
 * in `onEnter`.
 */
import { Component, createRef } from 'react';
import type { TextInput } from 'react-native';
import { openLogin } from '#/chrome/openRegistration';
import { SignedInPage } from '#/chrome/SignedInPage';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import { AppContext, type AppContextValue, type ToastRequest } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { ask, tryAsk } from '#/core/screen/ask';
import { errorToast, Refusal, showFailure } from '#/core/screen/failures';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { makeSessionId } from '#/core/serviceIds';
import { getPrefData, storePrefData, storeValues } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { askAs } from '#/core/transport/csrfToken';
import { isSuccess, type Request } from '#/core/transport/request';
import { ProfileCodeDialog } from '#/profile/mobileCode/ProfileCodeDialog';
import type { CodeRules } from '#/ui/codeRules';
import { StepButtons } from '#/ui/StepButtons';
import { ShortForm } from '../ShortForm';
import { takeProof } from './forgottenMpin';
import { MpinField } from './MpinField';
import { asUser, readMpinOwner, saveMpin, sendMpinOtp, verifyMpinOtp } from './mpinRequests';
import { type NewMpin, newMpinErrors, newMpinRules } from './mpinRules';

/**
 * Merges this route into the shared parameter list, so that calls such as the one in `openNewMpin`
 * are type-checked against it.
 */
declare module '#/core/navigation/types' {
  interface RouteParams {
    /** True for a customer who has just been identified to reset the MPIN. Only the app sets it. */
    SetMpin: { fromForgotMpinScreen?: boolean };
  }
}

type Props = AppScreenProps<'SetMpin'> & ScreenWrapperProps;

interface State {
  form: Form<NewMpin>;
  /** Identifies the one-time password; undefined until one has been sent. */
  sessionId?: string;
}

/**
 * With `closesWhenLost`, a code check that gets no answer leads back to the form. The MPIN is
 * still filled in there, and confirming again asks for another code.
 */
const codeRules: CodeRules = {
  validity: 600,
  staysAtEnd: true,
  submitsWhenFilled: true,
  closesWhenLost: true,
};

const doneToast = (message?: string): ToastRequest => ({
  message: message || 'Your MPIN has been set.',
  align: 'center',
});

/**
 * The same object serves as the initial state and for each reset, so it must not be changed in
 * place.
 */
const emptyForm = newForm({ mpin: '', confirmation: '' });

/** Sets a signed-in customer's first MPIN, or replaces a forgotten one. */
class SetMpin extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { form: emptyForm };
  form = bindForm(this, newMpinRules, newMpinErrors);
  once = oneAtATime();
  confirmationField = createRef<TextInput>();
  /**
   * Does nothing until mounting replaces it, so unmounting can call it without a check.
   */
  stopVisits = () => {};

  override componentDidMount() {
    this.stopVisits = subscribeToVisits(this.props.navigation, {
      onEnter: this.onEnter,
      // Disables the phone's back key.
      onBackKey: () => true,
    });
  }

  override componentWillUnmount() {
    this.stopVisits();
  }

  /**
   * Clears the MPIN and the session of an earlier visit, so a return to this page shows neither
   * the old digits nor an old code dialog. On the forgotten path the visit also needs the proof
   * left by `openNewMpin`. `takeProof` uses it up, so call it just once per visit: a second call
   * would return false and send the customer back.
   */
  onEnter = () => {
    this.setState({ form: emptyForm, sessionId: undefined });
    if (this.isForgotten && !takeProof()) this.props.navigation.goBack();
  };

  /**
   * Only the boolean `true` counts. A missing parameter, or the text 'true', selects the signed-in
   * path with its one-time password.
   */
  get isForgotten() {
    return this.props.params.fromForgotMpinScreen === true;
  }

  onConfirm = () =>
    this.once(async () => {
      if (!this.form.check()) return;
      // Each confirmation asks for a new session id, whereas a resend from the dialog keeps the id
      // of the code on show.
      const sessionId = makeSessionId(78);
      storePrefData(StorageKey.SESSION_ID, sessionId);
      try {
        if (this.isForgotten) await this.replaceForgotten();
        else {
          const request = await this.codeRequest(sessionId);
          const { status, message } = await ask(this.props.makeAPICall, request);
          if (!isSuccess(status)) throw new Refusal(message);
          // Set only after the service has accepted the request, because this id opens the code
          // dialog. A refusal is thrown above and leaves the form in place.
          this.setState({ sessionId });
        }
      } catch (failure) {
        showFailure(this.context, failure);
      }
    });

  /**
   * Builds the request for the first code and for each resend. If no mobile number is stored,
   * `sendMpinOtp` puts in an empty one and the code goes to the registered number.
   */
  async codeRequest(sessionId: string): Promise<Request> {
    const { name } = await readCustomer();
    const mobileNumber = await getPrefData(StorageKey.MOBILE_MPIN);
    return sendMpinOtp(await readMpinOwner(), sessionId, { mobileNumber, name });
  }

  /** The customer has already entered a code, and now has to log in with the new MPIN. */
  async replaceForgotten() {
    const owner = await readMpinOwner();
    const request = asUser(owner.email, saveMpin(this.state.form.values.mpin, owner.email));
    const { status, message } = await askAs(this.props.makeAPICall, owner, request);
    // A refused save also ends at the login, after an error toast. If the call throws instead,
    // `openLogin` is not reached: `onConfirm` shows the failure and the form stays.
    this.context.ShowToast(isSuccess(status) ? doneToast(message) : errorToast(message));
    openLogin();
  }

  /**
   * The right code does not save anything by itself; this sends the MPIN still held in the form
   * state. Both a refusal and a thrown failure end in the same `catch`.
   */
  onVerified = async () => {
    const { makeAPICall, navigation } = this.props;
    const { userId } = await readMpinOwner();
    try {
      const request = saveMpin(this.state.form.values.mpin, userId);
      const { status, message } = await ask(makeAPICall, request, { outlivesPage: true });
      if (!isSuccess(status)) throw new Refusal(message);
      // Noted on the device only after the service has confirmed the save, so a failed attempt
      // leaves these values untouched.
      storeValues({ Mpin_status_Check: true, 'pref mpin check': true });
      this.context.ShowToast(doneToast(message));
      // The customer may have left while the save was running, and then must not be pulled to
      // another screen.
      if (!makeAPICall.visits?.isAway) navigation.navigate('SendMoneyForRegUser');
    } catch (failure) {
      showFailure(this.context, failure);
    } finally {
      // Runs after success and failure alike. After a failure the form returns with its MPIN, and
      // another attempt needs a new code.
      this.closeCode();
    }
  };

  closeCode = () => this.setState({ sessionId: undefined });

  override render() {
    const { navigation, makeAPICall } = this.props;
    // The name is capitalized because JSX would read a lowercase one as a built-in element.
    const Page = this.isForgotten ? SignedOutPage : SignedInPage;
    return (
      <Page
        title={messages.SET_MPIN}
        navigation={navigation}
        makeAPICall={makeAPICall}
        hideIcons={this.isForgotten}
      >
        {this.state.sessionId ? this.renderCode(this.state.sessionId) : this.renderForm()}
      </Page>
    );
  }

  /**
   * Takes the id as an argument, so checking and resending both refer to the session whose code is
   * being asked for.
   */
  renderCode(sessionId: string) {
    const { makeAPICall } = this.props;
    return (
      <ProfileCodeDialog
        rules={codeRules}
        verify={async (code) =>
          ask(makeAPICall, verifyMpinOtp(await readMpinOwner(), sessionId, code))
        }
        resend={async () => tryAsk(makeAPICall, await this.codeRequest(sessionId))}
        onVerified={this.onVerified}
        onClose={this.closeCode}
      />
    );
  }

  renderForm() {
    const { field } = this.form;
    return (
      <ShortForm>
        <MpinField
          {...field('mpin')}
          placeholder={messages.SET_MPIN}
          autoFocus
          returnKeyType="next"
          onSubmitEditing={() => this.confirmationField.current?.focus()}
        />
        <MpinField
          {...field('confirmation')}
          myRef={this.confirmationField}
          placeholder={messages.CONFIRM_MPIN}
          returnKeyType="done"
          onSubmitEditing={this.onConfirm}
        />
        <StepButtons next={{ label: messages.CONFIRM_BTN, onPress: this.onConfirm }} />
      </ShortForm>
    );
  }
}

export default hocComponentFetcherWithLoader()(SetMpin);
