/*
 * Signs a customer in by user id and password, and by a captcha where one is demanded. `onSubmit`
 * clears the storage and calls `signIn`, which ends in one of three ways: an unfinished
 * registration continues, a wrong captcha is reported, or a login code is sent and `LoginCodeStep`
 * replaces the form. What either step throws goes to `showRefusal`, which picks between a popup, a
 * message and a new captcha. The entries live in `state.form` and are read and written through the
 * bound `form`.
 */
import { Component, createRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { openForgotPassword, openForgotUserId, openSignUp } from '#/chrome/openRegistration';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm, type Rules } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { clearStorage } from '#/core/store/clearStorage';
import { forgetCredential } from '#/core/store/credentialStore';
import { removePrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { beginSignUp } from '#/onboarding/begunSignUp';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { hideKeyboard } from '#/ui/focus';
import { IconInField } from '#/ui/IconInField';
import { InputField } from '#/ui/InputField';
import { OrangeButton } from '#/ui/OrangeButton';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { PasswordField } from '#/ui/PasswordField';
import { fontSizes, palette } from '#/ui/styles/palette';
import { CaptchaField } from './CaptchaField';
import { HelpMenu } from './HelpMenu';
import { sendLoginCode } from './loginCode';
import LoginCodeStep, { type WaitingLogin } from './LoginCodeStep';
import type { Login } from './loginSession';
import {
  type Captcha,
  fetchCaptcha,
  isCaptchaRight,
  LoginRefused,
  signInByPassword,
} from './passwordSignIn';
import { AlertDialog, ClickHereMessagePopup, VadBankingLoginPopup } from './panes';
import { wrapPassword } from './signUpDetails';
import { captchaErrorOf, passwordError, userIdError } from './userIdRules';

/**
 * Serves two purposes: the popup shows it, and `showRefusal` compares it with the message of a
 * refusal. The comparison is exact, so a changed letter here would stop the popup from opening.
 */
const wrongPassword =
  'The password entered is incorrect, please re-enter your password. In case you have forgotten your password, Click here to sign up again';

const wrongCaptcha = 'You have entered incorrect captcha, Please try again.';

const recoveries = [
  { label: 'Forgot User ID?', onSelect: openForgotUserId },
  { label: 'Forgot Password?', onSelect: openForgotPassword },
];

interface Props extends ScreenWrapperProps {
  /** The email id of the last login on this device. */
  rememberedUserId?: string;
  /** The email address of a sign-up in progress; takes precedence over `rememberedUserId`. */
  newUserId?: string;
}

interface Entries {
  userId: string;
  password: string;
  /** The captcha as typed; undefined while none is shown. */
  captchaText?: string;
}

/**
 * Each rule passes the entry on as typed and adds only its error.
 */
const rules: Rules<Entries> = {
  userId: (userId) => ({ value: userId, error: userIdError(userId) }),
  password: (password) => ({ value: password, error: passwordError(password) }),
  captchaText: (text) => ({ value: text, error: captchaErrorOf(text) }),
};

interface State {
  form: Form<Entries>;
  isRemembered: boolean;
  captcha?: Captcha;
  isBusy: boolean;
  /** Whether the offer to sign in through the bank's portal is open. No control opens it yet. */
  visibleModal?: boolean;
  /**
   * A single field for both popups, so that opening one closes the other.
   */
  popup?: 'wrongPassword' | 'clearUserId';
  /** The login, once its code has been sent. */
  waiting?: WaitingLogin;
}

class PasswordLogin extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  /**
   * An address from a sign-up wins over the remembered one and stays editable. With `newUserId`
   * "a" and `rememberedUserId` "b", the field starts with "a" and `isRemembered` is false; with
   * "b" alone, the field is locked until the customer removes the id.
   */
  override state: State = {
    form: newForm({
      userId: this.props.newUserId ?? this.props.rememberedUserId ?? '',
      password: '',
    }),
    isRemembered: !this.props.newUserId && Boolean(this.props.rememberedUserId),
    isBusy: false,
  };

  form = bindForm(this, rules);
  passwordField = createRef<TextInput>();
  captchaField = createRef<TextInput>();

  override componentDidMount() {
    storePrefData(StorageKey.INSTID, INSTANCE_ID_EUROPE);
  }

  /**
   * Worked out at each reading from the user id now in the field. `signIn` reads it once, so all
   * its requests name the same owner even if the state changes meanwhile.
   */
  get owner() {
    return { userId: this.state.form.values.userId, instanceId: INSTANCE_ID_EUROPE };
  }

  /**
   * Reached from the button and from the submit keys of the password and captcha fields. Invalid
   * entries or a login under way stop it before the storage is touched.
   */
  onSubmit = async () => {
    if (!this.form.check() || this.state.isBusy) return;

    hideKeyboard();
    this.setState({ isBusy: true });
    try {
      // Has to finish before `signIn`, which may itself store a value for the registration;
      // clearing later could remove that again.
      await clearStorage();
      await this.signIn();
    } catch (failure) {
      // Awaited, so the button stays disabled until a captcha that the refusal calls for has been
      // requested and answered.
      await this.showRefusal(failure);
    } finally {
      this.setState({ isBusy: false });
    }
  };

  /**
   * The password comes first, because the captcha check needs the login that it yields. A login
   * that fails the captcha is not kept: the next submission starts again with the password.
   */
  async signIn() {
    const { owner } = this;
    const { makeAPICall } = this.props;
    // Read before the first request, so the captcha and the text typed for it belong together.
    const { captcha, form } = this.state;
    const { password, captchaText = '' } = form.values;
    const login = await signInByPassword(makeAPICall, owner, password);
    // A temporary login gets no code and never sets `waiting`; it only serves to resume the
    // registration.
    if (login.isTemporary) {
      this.continueRegistration(login, password);
      return;
    }
    if (captcha) {
      if (!(await isCaptchaRight(makeAPICall, login, captcha, captchaText))) {
        // Shown before the new captcha is requested, so the message doesn't depend on that answer.
        // The focus moves last, when the field has been emptied for the new picture.
        showFailure(this.context, new Refusal(wrongCaptcha));
        await this.renewCaptcha();
        this.captchaField.current?.focus();
        return;
      }
      // The text and the captcha go together, so the form has no used captcha if the customer
      // comes back from the code.
      this.form.set({ captchaText: undefined });
      this.setState({ captcha: undefined });
    }
    const otpID = await sendLoginCode(makeAPICall, owner, login);
    this.setState({ waiting: { login, way: { password }, otpID } });
  }

  /**
   * The sign-up is set up before the navigation, so that it is in place when the next page opens.
   * `pword` is made with the session id of this very login and can't be carried over to another
   * one.
   */
  continueRegistration({ values }: Login, password: string) {
    beginSignUp({
      values,
      isKnown: true,
      password,
      pword: wrapPassword(password, values.sessionId),
    });
    storePrefData(StorageKey.SIGNUP_OTP_VERIFIED, true);
    navigate('PersonalDetail');
  }

  /**
   * Sorts failures into three cases. Anything but a `LoginRefused` is merely shown and the entries
   * stay. A refusal with the text of `wrongPassword` opens the popup. Other refusals are shown,
   * and the password field gets the focus for another try.
   */
  async showRefusal(failure: unknown) {
    if (!(failure instanceof LoginRefused)) {
      showFailure(this.context, failure);
      return;
    }
    // The refused password goes, while the user id stays for the next attempt.
    this.form.set({ password: '' });
    if (failure.message === wrongPassword) {
      this.setState({ popup: 'wrongPassword' });
      return;
    }
    showFailure(this.context, failure);
    // Comes before the captcha, so the customer can type while it is still loading.
    this.passwordField.current?.focus();
    if (failure.needsCaptcha) await this.renewCaptcha();
  }

  /**
   * Handles its own failures, so callers can await it without a `catch`. If the request fails or
   * brings no captcha, the current one stays with its text.
   */
  renewCaptcha = async () => {
    try {
      const captcha = await fetchCaptcha(this.props.makeAPICall, this.owner);
      if (!captcha) return;
      // The text belonged to the previous captcha. An empty string, unlike undefined, means that a
      // captcha is on show and awaits an entry.
      this.form.set({ captchaText: '' });
      this.setState({ captcha });
    } catch (failure) {
      showFailure(this.context, failure);
    }
  };

  /**
   * The form returns with the user id and password still filled in, as they are part of the state
   * that stays here.
   */
  hideCode = () => this.setState({ waiting: undefined });

  hidePopup = () => this.setState({ popup: undefined });

  /**
   * The stored credential is dropped at once; the user id goes only when the dialog is confirmed,
   * in `clearEmailId`.
   */
  onPressClearUserId = () => {
    void forgetCredential();
    this.setState({ popup: 'clearUserId' });
  };

  /**
   * Removes the id from the device as well as from the field, which becomes editable because
   * `isRemembered` is now false.
   */
  clearEmailId = () => {
    void removePrefData(StorageKey.PREF_EMAIL_ID);
    this.form.set({ userId: '' });
    this.setState({ isRemembered: false, popup: undefined });
  };

  signUpAgain = () => {
    this.hidePopup();
    openSignUp();
  };

  override render() {
    const { measure } = this.props;
    const { isRemembered, isBusy, popup, waiting, captcha, visibleModal } = this.state;
    // Only the output changes here. The component stays mounted, so the entries and the popup
    // state outlast the code step.
    if (waiting) return <LoginCodeStep waiting={waiting} hideCode={this.hideCode} />;
    return (
      <View style={styles.form}>
        <View>
          <InputField
            placeholder="User ID / Email ID"
            {...this.form.field('userId')}
            editable={!isRemembered}
            autoCapitalize="none"
            autoComplete="username"
            returnKeyType="next"
            onSubmitEditing={() => this.passwordField.current?.focus()}
          />
          {isRemembered && (
            <IconInField
              name="cancel"
              accessibilityLabel="Use another user ID"
              onPress={this.onPressClearUserId}
            />
          )}
        </View>
        <PasswordField
          myRef={this.passwordField}
          placeholder="Password"
          {...this.form.field('password')}
          autoComplete="current-password"
          returnKeyType="done"
          onSubmitEditing={this.onSubmit}
        />
        {captcha && (
          <CaptchaField
            captcha={captcha}
            myRef={this.captchaField}
            {...this.form.field('captchaText')}
            onSubmitEditing={this.onSubmit}
            onRenew={this.renewCaptcha}
          />
        )}
        <View style={styles.links}>
          <HelpMenu title="Trouble Logging In?" choices={recoveries} />
          <View style={styles.divider} />
          <AnalyticsTouchable nativeID="login_new_user_sign_up" onPress={openSignUp}>
            <AppText style={styles.link}>{messages.SIGN_UP}</AppText>
          </AnalyticsTouchable>
        </View>
        <OrangeGradientButton
          nativeID="login_withpassword_submit"
          disabled={isBusy}
          onPress={this.onSubmit}
        >
          Login
        </OrangeGradientButton>
        {popup === 'wrongPassword' && (
          <ClickHereMessagePopup
            isVisible
            message={wrongPassword}
            measure={measure}
            submit={this.signUpAgain}
            dismissPopup={this.hidePopup}
          />
        )}
        {visibleModal !== undefined && (
          <VadBankingLoginPopup
            visible={visibleModal}
            measure={measure}
            onPressClose={(state) => this.setState(state)}
          />
        )}
        {popup === 'clearUserId' && (
          <AlertDialog
            text="Are you sure you want to remove the loginId?"
            measure={measure}
            onCancel={this.hidePopup}
          >
            <OrangeButton onPress={this.clearEmailId}>OK</OrangeButton>
          </AlertDialog>
        )}
      </View>
    );
  }
}

/** Wrapped so that it has its own `makeAPICall`: a pending login ends when another pane opens. */
export default hocComponentFetcherWithLoader()(PasswordLogin);

const styles = StyleSheet.create({
  form: { gap: 8, paddingVertical: 24 },
  links: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginBottom: 16 },
  divider: { width: 1, height: 16, marginHorizontal: 12, backgroundColor: palette.fieldBorder },
  link: { color: palette.orange, fontSize: fontSizes.information, paddingVertical: 8 },
});
