/*
 * Takes a customer through three steps: entering an email address, entering the code sent to it,
 * and choosing a password. One form holds the entries of all the steps, and `step` picks the
 * fields, the note, the buttons, the checks and the handler in use. A press on the main button
 * checks the form and then runs the handler of the current step through `take`, which shows
 * whatever the handler throws. A handler moves on to the next step only after the service reports
 * success, and the last one sets `isDone`, which replaces the form with a closing message.
 */
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import globe from '#/assets/images/globe.webp';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { makeSessionId } from '#/core/serviceIds';
import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { askAs } from '#/core/transport/csrfToken';
import { isSuccess, type Request } from '#/core/transport/request';
import { RecoveryPane, recoveryStyles } from '#/credentials/recovery/RecoveryPane';
import ResetPasswordLink from '#/credentials/recovery/ResetPasswordLink';
import { AppText } from '#/ui/AppText';
import { PageMeta } from '#/ui/PageMeta';
import { CODE_NOT_VERIFIED } from '#/ui/codeRules';
import { DarkBlueButton } from '#/ui/DarkBlueButton';
import { InputField } from '#/ui/InputField';
import { NewPasswordFields } from '#/ui/NewPasswordFields';
import { StepButtons } from '#/ui/StepButtons';
import { WhiteButton } from '#/ui/WhiteButton';
import { palette } from '#/ui/styles/palette';
import { isNarrow } from '#/ui/styles/responsive';
import { createPassword } from '../migrated/migratedRequests';
import { sendOtp, verifyOTP } from './firstPasswordRequests';
import { type Entries, type Step, stepErrors, typingRules } from './firstPasswordRules';
import { TransferGuide } from './TransferGuide';

type Props = AppScreenProps<'SignupSSO'> & ScreenWrapperProps;

interface State {
  step: Step;
  /**
   * Set after the password is created. `step` stays at "password" then, so this flag alone decides
   * whether the form or the closing message is drawn.
   */
  isDone: boolean;
  /**
   * Spans all steps, because the later ones still need the email address from the first.
   */
  form: Form<Entries>;
}

/** Lets a customer whose email address the bank knows create a password. */
class SignupSSO extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    step: 'email',
    isDone: false,
    form: newForm({ email: '', otp: '', password: '', confirmation: '' }),
  };
  /**
   * The callback reads the step when it is called, so one form can serve all three: at "code" it
   * judges the code alone and doesn't object to the password, which is still empty.
   */
  form = bindForm(this, typingRules, ({ values }) => stepErrors[this.state.step](values));
  /**
   * `submit` and `resendOtp` share this one guard, so asking for a new code and checking the old
   * one aren't guarded separately.
   */
  once = oneAtATime();
  /** The app's own id for the latest code. */
  codeId = '';

  submit = () =>
    this.once(async () => {
      if (this.form.check()) await this.take(this.state.step);
    });

  /**
   * Runs the email handler while `step` is still "code", which is how that handler recognises a
   * resend. The form isn't checked first, because an empty code field would fail the check and
   * block the resend.
   */
  resendOtp = () => this.once(() => this.take('email'));

  async take(step: Step) {
    try {
      // The instance id is read from the device for each attempt, inside the `try`, so a failed
      // read is shown like a failed request. Without the outer `await`, a rejected handler would
      // escape the `catch`.
      await this.steps[step](await getPrefData(StorageKey.INSTID));
    } catch (failure) {
      // The password step throws a `Refusal` with whatever message the service gave, which may be
      // none. A general text stands in for it; failures of other kinds pass through as they are.
      const isUnexplained = failure instanceof Refusal && !failure.message;
      showFailure(this.context, isUnexplained ? new Refusal(unable) : failure);
    }
  }

  /**
   * These are arrow functions so that `this` is the component. Methods called as
   * `this.steps[step](…)` would get the `steps` object instead.
   */
  steps: Record<Step, (instanceId?: ServiceId) => Promise<void>> = {
    email: async (instanceId) => {
      const { email } = this.state.form.values;
      // Kept in a local until the service accepts the request. If a resend fails, `this.codeId`
      // still names the earlier code, and a check of that code carries the right id.
      const codeId = makeSessionId(18);
      const wish = sendOtp({ userId: email, codeId, instanceId });
      const { status, message } = await this.ask(wish, instanceId);
      if (!isSuccess(status)) {
        // A code can be requested in two steps, each of which shows the error under its own field.
        const error = message || unable;
        this.form.show({ email: error, otp: error });
        return;
      }
      // Only a resend gets a toast, since the first code already shows its success by opening the
      // next step. This must come before `setState` below, which makes the step "code" in both
      // cases.
      if (this.state.step === 'code') this.context.ShowToast({ message: 'OTP sent successfully' });
      this.codeId = codeId;
      // The next steps must use the address that got the code, whatever was typed since.
      this.form.set({ email, otp: '' });
      this.setState({ step: 'code' });
    },

    code: async (instanceId) => {
      // The email field isn't drawn at this step, so this is the address that the email handler
      // put back into the form.
      const { email, otp } = this.state.form.values;
      const check = verifyOTP({ userId: email, codeId: this.codeId, instanceId }, otp);
      const { status } = await this.ask(check, instanceId);
      // A wrong code leaves the step as it is, so the customer can correct the entry or ask for
      // another code.
      if (isSuccess(status)) this.setState({ step: 'password' });
      else this.form.show({ otp: CODE_NOT_VERIFIED });
    },

    password: async (instanceId) => {
      const { email, password } = this.state.form.values;
      const wish = createPassword(instanceId, email, password);
      const { status, message } = await this.ask(wish, instanceId);
      // Ends up in the `catch` of `take`, unlike the refusals of the other two steps, which are
      // shown under a field.
      if (!isSuccess(status)) throw new Refusal(message);
      this.setState({ isDone: true });
    },
  };

  /** Sends a request with a token of its own. */
  ask(request: Request, instanceId?: ServiceId) {
    // The token is requested for the same address and instance as the request it goes with.
    const owner = { userId: this.state.form.values.email, instanceId };
    const token = { type: 'REGISTRATION', valueType: 'E' } as const;
    return askAs(this.props.makeAPICall, owner, request, token);
  }

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    const { step, isDone } = this.state;
    const isWide = !isNarrow(measure);
    return (
      <SignedOutPage navigation={navigation} makeAPICall={makeAPICall} hideIcons hasCopyright>
        <PageMeta title="Create Password" />
        <View style={[styles.welcome, isWide && styles.sideBySide]}>
          <Image source={globe} style={styles.globe} />
          <View style={styles.form}>
            {isDone ? (
              <ResetPasswordLink otpText={done} />
            ) : (
              <RecoveryPane title="Create Password">
                <AppText style={[recoveryStyles.note, step === 'password' && styles.verified]}>
                  {notes[step]}
                </AppText>
                {this.renderFields(step)}
                <StepButtons
                  {...this.buttons(step)}
                  BackButton={WhiteButton}
                  NextButton={DarkBlueButton}
                />
              </RecoveryPane>
            )}
          </View>
        </View>
        <TransferGuide />
      </SignedOutPage>
    );
  }

  /**
   * The distinct keys make React mount a new input when the step changes. Without them it could
   * reuse the email input for the code, and `autoFocus`, which acts on mounting, would not move
   * the focus.
   */
  renderFields(step: Step) {
    const { field } = this.form;
    if (step === 'email') {
      return (
        <InputField
          key="email"
          {...field('email')}
          placeholder="Enter Email"
          autoComplete="email"
          keyboardType="email-address"
          autoCapitalize="none"
          autoFocus
          onSubmitEditing={this.submit}
        />
      );
    }
    if (step === 'code') {
      return (
        <InputField
          key="code"
          {...field('otp')}
          placeholder="Enter OTP"
          autoComplete="one-time-code"
          keyboardType="number-pad"
          canPaste
          autoFocus
          onSubmitEditing={this.submit}
        />
      );
    }
    return (
      <NewPasswordFields
        form={this.form}
        labels={[messages.CREATE_PASSWORD, messages.CONFIRM_PASSWORD]}
        autoFocus
        onSubmit={this.submit}
      />
    );
  }

  /**
   * The back button has two roles: it resends at the code step and leaves for the home page at the
   * other two. The code step therefore offers no cancel button.
   */
  buttons(step: Step) {
    const cancel = {
      label: messages.CANCEL,
      onPress: () => this.props.navigation.navigate('HomePage'),
    };
    const resend = { label: messages.RESEND_OTP, onPress: this.resendOtp };
    return {
      back: step === 'code' ? resend : cancel,
      next: { label: actions[step], onPress: this.submit },
    };
  }
}

/**
 * This and the constants below can follow the class because its methods read them when they run,
 * after the whole module has been evaluated.
 */
const notes: Record<Step, string> = {
  email: 'A 6 digit OTP will be sent to your Email ID',
  code: 'A 6 digit one time password has been sent to your email ID. The OTP is valid for a single use for the next 30 mins. Please enter the OTP to continue.',
  password: `✓ ${messages.OTP_VERIFIED}`,
};
const actions: Record<Step, string> = {
  email: 'Send OTP',
  code: 'Submit OTP',
  password: 'Submit',
};
const done =
  'Done! Your password was successfully created.\nPlease login again with your new password.';
const unable = 'Unable to request at the moment';

const styles = StyleSheet.create({
  welcome: { alignItems: 'center', gap: 24, paddingHorizontal: 16, paddingVertical: 24 },
  sideBySide: { flexDirection: 'row', justifyContent: 'center', gap: 80, paddingVertical: 48 },
  globe: { width: 200, height: 200 },
  verified: {
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: '#eaf3e0',
    color: palette.success,
  },
  form: { width: '100%', maxWidth: 420, flexShrink: 1 },
});

export default hocComponentFetcherWithLoader()(SignupSSO);
