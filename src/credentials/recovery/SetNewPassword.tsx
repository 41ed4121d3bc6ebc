/*
 * Takes the new password twice, saves it for the user id it was given and reports the end of the
 * recovery. `rules` comments on the entries while they are typed, and the function given to
 * `bindForm` judges both on submit. After a successful save the order matters: the biometric login
 * is cleared first, and then the parent is told, which may replace this view.
 */
import { Component } from 'react';
import { forgetTouchId } from '#/chrome/touchId';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { isLastCustomer } from '#/core/customer';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm, type Rules } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { confirmationError, newPasswordError } from '#/core/screen/newPassword';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { messages } from '#/core/tables/messages';
import type { RecoveryProps } from '#/login/registrationPanes';
import { AppText } from '#/ui/AppText';
import { NewPasswordFields } from '#/ui/NewPasswordFields';
import { StepButtons } from '#/ui/StepButtons';
import { isBelowLaptop } from '#/ui/styles/responsive';
import { RecoveryPane, recoveryStyles } from './RecoveryPane';
import { isDone, saveNewPassword } from './recoveryRequests';

interface Props extends ScreenWrapperProps, Pick<RecoveryProps, 'updateParentState'> {
  title: string;
  /**
   * The id for which the code was verified; it isn't asked for again here.
   */
  userId: string;
  onCancel: () => void;
}

interface Entries {
  password: string;
  confirmation: string;
}

/**
 * Changing the password leaves the confirmation's message as it was. The check on submit compares
 * the two again.
 */
const rules: Rules<Entries> = {
  password: (password) => ({ value: password, error: newPasswordError(password) }),
  confirmation(confirmation, { values }) {
    // Equal entries get no message while typing, even if both are empty. On submit
    // `confirmationError` is asked directly, without this shortcut.
    const isSame = confirmation === values.password;
    const error = isSame ? undefined : confirmationError(confirmation, values.password);
    return { value: confirmation, error };
  },
};

const changed = 'Done! Your password was changed successfully. Please login with the new password.';

/** Asks for the password that replaces a forgotten one. */
class SetNewPassword extends Component<Props, { form: Form<Entries> }> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state = { form: newForm({ password: '', confirmation: '' }) };
  form = bindForm(this, rules, ({ values: { password, confirmation } }) => ({
    password: newPasswordError(password),
    confirmation: confirmationError(confirmation, password),
  }));
  once = oneAtATime();

  onSubmit = () =>
    this.once(async () => {
      if (!this.form.check()) return;
      // Read before the first `await`, so the whole submit works with one set of props.
      const { makeAPICall, userId, updateParentState } = this.props;
      try {
        const reply = await saveNewPassword(makeAPICall, userId, this.state.form.values);
        // Throwing skips the steps below, so a refused password leaves the biometric login alone.
        if (!isDone(reply)) throw new Refusal(reply.message);
        // The old password would fail at the next biometric login.
        if (await isLastCustomer(userId)) await forgetTouchId();
        // A customer who has left the view gets a toast, since the parent may no longer be on
        // screen to show the result. If `visits` is undefined, the customer counts as present.
        if (!makeAPICall.visits?.isAway)
          updateParentState({ showResetLink: true, otpText: changed });
        else this.context.ShowToast({ message: changed, align: 'center' });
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
        <NewPasswordFields
          form={this.form}
          labels={['Enter new password', 'Confirm New Password']}
          autoFocus
          onSubmit={this.onSubmit}
        />
        <StepButtons
          back={{ label: messages.CANCEL, onPress: onCancel }}
          next={{ label: 'Submit', onPress: this.onSubmit }}
          isStacked={isBelowLaptop(measure)}
        />
      </RecoveryPane>
    );
  }
}

export default hocComponentFetcherWithLoader()(SetNewPassword);
