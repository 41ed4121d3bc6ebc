/*
 * Sets the first password of a customer whose code has been verified. On mounting, the pane
 * fetches the sign-up in progress and leaves if its code isn't proved. Submitting checks the
 * fields, records the password on the sign-up, starts saving it in the background and opens the
 * next form without waiting for the reply. The recorded password also fills the fields again when
 * the customer comes back.
 */
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import otpPicture from '#/assets/images/otp.png';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { pushCustomEvent, pushPageView, pushSignUpStep } from '#/core/platform/dataLayer';
import { tryAsk } from '#/core/screen/ask';
import { type Form, bindForm, newForm, type Rules } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { confirmationError, newPasswordError } from '#/core/screen/newPassword';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess, type Request } from '#/core/transport/request';
import type { SignupSetPasswordProps } from '#/login/registrationPanes';
import { wrapPassword } from '#/login/signUpDetails';
import {
  getSignUp,
  giveUpSignUp,
  noteSignUp,
  resumeSignUp,
  type SignUp,
} from '#/onboarding/begunSignUp';
import { withSignUpToken } from '#/onboarding/withSignUpToken';
import { AppText } from '#/ui/AppText';
import { BackKey } from '#/ui/BackKey';
import { DarkBlueButton } from '#/ui/DarkBlueButton';
import { NewPasswordFields } from '#/ui/NewPasswordFields';
import { OrangeButton } from '#/ui/OrangeButton';
import { AlertDialog } from '#/ui/AlertDialog';
import { StepButtons } from '#/ui/StepButtons';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isBelowLaptop } from '#/ui/styles/responsive';
import { WhiteButton } from '#/ui/WhiteButton';
import { isNew, type NewSignUp } from './signUpChain';
import { saveCustomerTemporary } from './signUpRequests';

type Props = SignupSetPasswordProps & ScreenWrapperProps;

interface Entries {
  password: string;
  confirmation: string;
}

interface State {
  form: Form<Entries>;
  /**
   * True while the customer is asked whether to abort the registration.
   */
  isLeaving: boolean;
}

const rules: Rules<Entries> = {
  password: (value) => ({ value, error: newPasswordError(value, messages.ERROR_PASSWORD_EMPTY) }),
  // Also receives the form, because the confirmation is compared with the password entered beside
  // it.
  confirmation: (value, { values }) => ({
    value,
    error: confirmationError(value, values.password),
  }),
};

/** Restores the entries: in the browser, returning from the last form mounts this pane afresh. */
function typedEarlier(): Entries {
  // Both fields start empty if there is no sign-up or no password recorded on it. One stored text
  // serves for both, because `onSubmit` records a password only after the check has passed.
  const { password = '' } = getSignUp() ?? {};
  return { password, confirmation: password };
}

/** Asks a new customer for a first password. */
class SignupSetPassword extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { form: newForm(typedEarlier()), isLeaving: false };

  form = bindForm(this, rules);
  /**
   * The button and the password fields both lead to `onSubmit`, whose whole work passes through
   * this one wrapper.
   */
  once = oneAtATime();
  /** Stays usable however long the customer takes, as on the last form. */
  signUp?: SignUp;

  override componentDidMount() {
    this.props.scrollTop();
    pushPageView('sign-up/set-password');
    // Preload the last form, so that it opens even if the connection is lost.
    this.props.navigation.prefetchPage('PersonalDetail');
    void this.enter();
  }

  /** Leaves if there is no password to set, as after Back, Forward or opening the address. */
  async enter() {
    // Kept on the instance and not in the state, since nothing rendered depends on it. Until it is
    // there, `onSubmit` returns without doing anything.
    this.signUp = await resumeSignUp();
    if (!isNew(this.signUp) || !this.signUp.isProved) this.props.onCancelClick();
  }

  onSubmit = () =>
    this.once(async () => {
      // Taken once at the start, so that the steps after the wait below concern the same sign-up
      // as those before it.
      const { signUp } = this;
      if (!this.form.check() || !isNew(signUp)) return;
      const { password } = this.state.form.values;
      // The result depends on the session id. The tests expect Base64 of the password between two
      // copies of the id's last three characters: for an id ending in `abc`, `Müller#24` is
      // encoded as `abcMüller#24abc`.
      const pword = wrapPassword(password, signUp.values.sessionId ?? '');
      const utmCodes = await getPrefData(StorageKey.UTM_ARRAY);
      // Recorded before the pane is left, because the registration sends the password again if
      // saving fails. The plain `password` is kept beside the wrapped one so that `typedEarlier`
      // can fill in the fields.
      noteSignUp(signUp, { pword, password });
      pushCustomEvent('signup_otp_verified', 'sign_up_clicked');
      pushSignUpStep(3);
      // Not awaited, so a slow service doesn't hold the customer up. The request is built here
      // from the values at hand and needs nothing from the pane's later state.
      void this.save(signUp, saveCustomerTemporary(signUp, pword, utmCodes));
      this.props.navigateToAmtTransferPage();
    });

  /** Saves the password in the background. Failures do no harm: the registration sends it again. */
  async save(signUp: NewSignUp, request: Request) {
    // The pane is left as soon as the request has started, so the request must not end with it. It
    // is also silent, as the customer is already busy with the next form.
    const options = { isSilent: true, outlivesPage: true };
    const reply = await tryAsk(withSignUpToken(signUp, this.props.makeAPICall), request, options);
    // Set on success alone. After a failure the sign-up keeps its recorded password but isn't
    // marked as having a login.
    if (isSuccess(reply?.status)) noteSignUp(signUp, { hasLogin: true });
  }

  /**
   * Ends the sign-up before leaving. When `enter` leaves, it calls `onCancelClick` alone and gives
   * nothing up.
   */
  giveUp = () => {
    giveUpSignUp();
    this.props.onCancelClick();
  };

  /**
   * The back key and the Cancel button both come here, so neither drops the sign-up without
   * asking.
   */
  showQuestion = () => this.setState({ isLeaving: true });
  hideQuestion = () => this.setState({ isLeaving: false });

  override render() {
    const { measure } = this.props;
    return (
      <View style={styles.form}>
        <BackKey onPress={this.showQuestion} />
        <Image source={otpPicture} style={styles.picture} />
        <AppText style={styles.badge}>✓ {messages.OTP_VERIFIED}</AppText>
        <AppText role="heading" style={styles.title}>
          Set a password
        </AppText>
        <NewPasswordFields
          form={this.form}
          labels={[messages.CREATE_PASSWORD, messages.CONFIRM_PASSWORD]}
          maxLength={16}
          autoFocus
          onSubmit={this.onSubmit}
        />
        <StepButtons
          isStacked={isBelowLaptop(measure)}
          BackButton={WhiteButton}
          NextButton={DarkBlueButton}
          back={{
            label: messages.CANCEL,
            nativeID: 'signup_password_cancel',
            onPress: this.showQuestion,
          }}
          next={{
            label: messages.SIGN_UP,
            nativeID: 'signup_password_submit',
            onPress: this.onSubmit,
          }}
        />
        {this.state.isLeaving && (
          <AlertDialog
            text="Click on Ok to abort registration ."
            measure={measure}
            onCancel={this.hideQuestion}
          >
            <OrangeButton onPress={this.giveUp}>OK</OrangeButton>
          </AlertDialog>
        )}
      </View>
    );
  }
}

export default hocComponentFetcherWithLoader()(SignupSetPassword);

const styles = StyleSheet.create({
  form: { gap: 8, paddingVertical: 24 },
  picture: { width: 90, height: 120, alignSelf: 'center' },
  badge: {
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: palette.success,
    color: palette.white,
    fontSize: fontSizes.information,
  },
  title: {
    marginTop: 8,
    color: palette.darkBlue,
    fontSize: fontSizes.title,
    fontWeight: 'bold',
    textAlign: 'center',
  },
});
