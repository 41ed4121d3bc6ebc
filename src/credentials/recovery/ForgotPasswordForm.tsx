/*
 * Leads a customer from a user id to a new password, either with a one-time password or with an
 * emailed link. `onSubmit` checks the chosen way's field and calls `sendOtp` or `sendLink`; both
 * pass the reply to `isAccepted`, and what it throws ends up in the `catch` of `onSubmit`. The
 * one-time password path moves through the state: setting `code` shows `RecoveryOtp`, and setting
 * `isVerified` then shows `SetNewPassword`. The link path stays on this form, since the rest
 * happens from the email.
 */
import { Component } from 'react';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { messages } from '#/core/tables/messages';
import type { ForgotPasswordFormProps } from '#/login/registrationPanes';
import { AppText } from '#/ui/AppText';
import { ClickHereMessagePopup } from '#/ui/ClickHereMessagePopup';
import { InputField } from '#/ui/InputField';
import { StepButtons } from '#/ui/StepButtons';
import { TabBar } from '#/ui/TabBar';
import { isBelowLaptop } from '#/ui/styles/responsive';
import { FadeIn } from './FadeIn';
import { RecoveryPane, recoveryStyles } from './RecoveryPane';
import {
  isDone,
  passwordCode,
  type RecoveryCode,
  type RecoveryReply,
  sendResetLink,
} from './recoveryRequests';
import RecoveryOtp from './RecoveryOtp';
import { typeUserId } from './recoveryRules';
import SetNewPassword from './SetNewPassword';

/**
 * This text has two uses: `isAccepted` compares the service's message with it exactly, and the
 * popup shows it. If it differed by one character, such a reply would be handled as an ordinary
 * refusal.
 */
const notRegistered = 'As your registration was not complete, Click here to sign up again.';

/** The ways to reset a password. Each has a user id field of its own. */
const ways = [
  {
    name: 'otp',
    label: 'Reset using OTP',
    note: 'A 6 digit OTP will be sent to your registered mobile number',
    action: 'Send OTP',
  },
  {
    name: 'email',
    label: 'Reset using email',
    note: 'A reset password link will be sent to your registered Email',
    action: 'Submit',
  },
] as const;

type Way = (typeof ways)[number];

interface State {
  way: Way;
  /**
   * Keyed by the names in `ways`, so the type checker asks for a field when a way is added.
   */
  form: Form<Record<Way['name'], string>>;
  /** The code to ask for; undefined until it has been sent. */
  code?: RecoveryCode;
  isVerified: boolean;
  isUnregistered: boolean;
}

/** Lets a customer who has forgotten the password, or locked the user id, set a new password. */
class ForgotPasswordForm extends Component<ForgotPasswordFormProps & ScreenWrapperProps, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    way: ways[0],
    form: newForm({ otp: '', email: '' }),
    isVerified: false,
    isUnregistered: false,
  };

  form = bindForm(this, { otp: typeUserId, email: typeUserId });
  once = oneAtATime();

  /**
   * Both the button and the keyboard's done key lead here, and share one `once`.
   */
  onSubmit = () =>
    this.once(async () => {
      const { name } = this.state.way;
      // The id is read before the first `await` and handed on, so the request, the code and the
      // new password all concern the same customer.
      const userId = this.state.form.values[name];
      // Runs the typing rule again for its error alone. A field that was never touched hasn't been
      // checked yet, and the other way's field doesn't matter here.
      const { error } = typeUserId(userId);
      this.form.show({ [name]: error });
      if (error) return;
      try {
        // The `await` has to stay inside the `try`; without it a rejected request would get past
        // the `catch`.
        await (name === 'otp' ? this.sendOtp(userId) : this.sendLink(userId));
      } catch (failure) {
        showFailure(this.context, failure);
      }
    });

  async sendOtp(userId: string) {
    // The code object keeps the user id, so `RecoveryOtp` can verify and resend without being
    // given it again.
    const code = passwordCode(userId);
    const reply = await code.send(this.props.makeAPICall);
    if (!this.isAccepted(reply)) return;
    // The new password is for the same user id, whatever was typed while the code was on its way.
    this.form.set({ otp: userId });
    this.setState({ code });
  }

  async sendLink(userId: string) {
    const reply = await sendResetLink(this.props.makeAPICall, userId);
    if (!this.isAccepted(reply)) return;
    // Clears the field as a sign that the request is finished. The toast leaves open whether the
    // user id exists.
    this.form.set({ email: '' });
    this.context.ShowToast({
      message:
        'If the User ID is correct, you will receive a password reset link shortly on registered email ID',
      align: 'center',
    });
  }

  /**
   * Returns false, with a popup, if the registration was never completed. Throws other refusals.
   */
  isAccepted(reply: RecoveryReply) {
    // An unregistered customer gets a way to sign up instead of an error, so this case is told
    // apart before `isDone` is asked.
    const isUnregistered = reply.message === notRegistered;
    // Set for each reply, so an accepted one also puts the flag back to false.
    this.setState({ isUnregistered });
    if (!isUnregistered && !isDone(reply)) throw new Refusal(reply.message);
    return !isUnregistered;
  }

  /**
   * Without a code, `render` falls back to the form, which still holds the id that was used.
   */
  closeCode = () => {
    this.setState({ code: undefined });
    this.props.dismissOTPView1();
  };

  override render() {
    const { showForgotpassword, cancelButtonClicked, updateParentState } = this.props;
    const { way, form, code, isVerified } = this.state;
    const title = showForgotpassword ? 'Forgot Password?' : 'UserID locked?';
    // This test has to come before the one for `code`, which stays set after the verification. In
    // the other order the customer would never get past the code.
    if (isVerified) {
      return (
        <SetNewPassword
          title={title}
          userId={form.values.otp}
          updateParentState={updateParentState}
          onCancel={cancelButtonClicked}
        />
      );
    }
    if (code) {
      return (
        <RecoveryOtp
          code={code}
          onVerified={() => this.setState({ isVerified: true })}
          onClose={this.closeCode}
        />
      );
    }
    // The `key` on `FadeIn` remounts the content when the way changes, which replays the fade. An
    // index outside `ways` keeps the current way.
    return (
      <RecoveryPane title={title}>
        <TabBar
          tabs={ways}
          selected={ways.indexOf(way)}
          onSelect={(index) => this.setState({ way: ways[index] ?? way })}
        />
        <FadeIn key={way.name}>{this.renderWay(way)}</FadeIn>
        <ClickHereMessagePopup
          isVisible={this.state.isUnregistered}
          message={notRegistered}
          submit={this.props.goToSignUpForgotScreen}
          dismissPopup={() => this.setState({ isUnregistered: false })}
        />
      </RecoveryPane>
    );
  }

  renderWay({ name, note, action }: Way) {
    return (
      <>
        <AppText style={recoveryStyles.note}>{note}</AppText>
        <InputField
          {...this.form.field(name)}
          placeholder="Enter User ID"
          maxLength={50}
          autoCapitalize="none"
          autoComplete="username"
          returnKeyType="done"
          onSubmitEditing={this.onSubmit}
        />
        <StepButtons
          back={{ label: messages.CANCEL, onPress: this.props.cancelButtonClicked }}
          next={{ label: action, onPress: this.onSubmit }}
          isStacked={isBelowLaptop(this.props.measure)}
        />
      </>
    );
  }
}

export default hocComponentFetcherWithLoader()(ForgotPasswordForm);
