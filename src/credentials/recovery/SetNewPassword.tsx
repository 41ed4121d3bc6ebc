import { Component, createRef } from 'react';
import { Platform, type TextInput } from 'react-native';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, formOf, newForm, type Rules } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { confirmationError, newPasswordError } from '#/core/screen/newPassword';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { messages } from '#/core/tables/messages';
import type { RecoveryProps } from '#/login/panes';
import { AppText } from '#/ui/AppText';
import { PasswordField } from '#/ui/PasswordField';
import { StepButtons } from '#/ui/StepButtons';
import { RecoveryPane, recoveryStyles } from './RecoveryPane';
import { isDone, saveNewPassword } from './recoveryRequests';

interface Props extends ScreenWrapperProps, Pick<RecoveryProps, 'updateParentState'> {
  title: string;
  userId: string;
  onCancel: () => void;
}

interface Entries {
  password: string;
  confirmation: string;
}

const rules: Rules<Entries> = {
  password: (password) => ({ value: password, error: newPasswordError(password) }),
  confirmation(confirmation, { values }) {
    // A browser has many ways to put in a whole text; the second entry is there to be typed.
    const isTyped = confirmation.length < values.confirmation.length + 2;
    if (Platform.OS === 'web' && !isTyped) return undefined;
    const isSame = confirmation === values.password;
    const error = isSame ? undefined : confirmationError(confirmation, values.password);
    return { value: confirmation, error };
  },
};

/** Takes the password that replaces a forgotten one. */
class SetNewPassword extends Component<Props, { form: Form<Entries> }> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state = { form: newForm({ password: '', confirmation: '' }) };
  form = formOf(this, rules, ({ values: { password, confirmation } }) => ({
    password: newPasswordError(password),
    confirmation: confirmationError(confirmation, password),
  }));
  confirmation = createRef<TextInput>();
  once = oneAtATime();

  onSubmit = () =>
    this.once(async () => {
      if (!this.form.check()) return;
      const { makeAPICall, userId, updateParentState } = this.props;
      try {
        const reply = await saveNewPassword(makeAPICall, userId, this.state.form.values);
        if (!isDone(reply)) throw new Refusal(reply.message);
        updateParentState({
          showResetLink: true,
          otpText:
            'Done! Your password was changed successfully. Please login with the new password.',
          currentScreen: 'forgot_password',
        });
      } catch (failure) {
        showFailure(this.context, failure);
      }
    });

  override render() {
    const { title, measure, onCancel } = this.props;
    return (
      <RecoveryPane title={title}>
        <AppText role="heading" aria-level={2} style={recoveryStyles.heading}>
          Set New Password
        </AppText>
        <PasswordField
          {...this.form.field('password')}
          placeholder="Enter new password"
          autoFocus
          autoComplete="new-password"
          returnKeyType="next"
          onSubmitEditing={() => this.confirmation.current?.focus()}
        />
        <PasswordField
          {...this.form.field('confirmation')}
          myRef={this.confirmation}
          placeholder="Confirm New Password"
          autoComplete="new-password"
          returnKeyType="done"
          onSubmitEditing={this.onSubmit}
        />
        <StepButtons
          back={{ label: messages.CANCEL, onPress: onCancel }}
          next={{ label: 'Submit', onPress: this.onSubmit }}
          isStacked={measure !== 'LAPTOP'}
        />
      </RecoveryPane>
    );
  }
}

export default hocComponentFetcherWithLoader()(SetNewPassword);
