/*
 * Identifies a customer by the user id alone before a forgotten MPIN is reset. Confirming checks
 * the form and hands the id to `identify`; the applicant that comes back switches
 * `ForgottenMpinPage` from the field to the code dialog. A failure is shown and leaves the form as
 * it was.
 */
import { Component } from 'react';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { messages } from '#/core/tables/messages';
import { InputField } from '#/ui/InputField';
import { type Applicant, identify } from './forgottenMpin';
import { ForgottenMpinPage } from './ForgottenMpinPage';
import { typeUserId } from './forgottenMpinRules';

type Props = AppScreenProps<'ForgetMpinUserId'> & ScreenWrapperProps;

interface State {
  form: Form<{ userId: string }>;
  applicant?: Applicant;
}

/** Resets a forgotten MPIN by the user id and a one-time password. */
class ForgetMpinUserId extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { form: newForm({ userId: '' }) };
  /**
   * `typeUserId` trims the id and keeps it even when it is invalid: 'a+b' stays in the field with
   * an error.
   */
  form = bindForm(this, { userId: typeUserId });
  once = oneAtATime();

  onConfirm = () =>
    this.once(async () => {
      if (!this.form.check()) return;
      try {
        const { userId } = this.state.form.values;
        // Without details the applicant has no mobile number, so the code goes to the registered
        // one.
        this.setState({ applicant: await identify(this.props.makeAPICall, userId) });
      } catch (failure) {
        showFailure(this.context, failure);
      }
    });

  /**
   * Starts over with a new form, so the user id is cleared too, both after closing the dialog and
   * after the right code.
   */
  closeCode = () => this.setState({ applicant: undefined, form: newForm({ userId: '' }) });

  override render() {
    return (
      <ForgottenMpinPage
        {...this.props}
        applicant={this.state.applicant}
        onVerify={this.onConfirm}
        closeCode={this.closeCode}
      >
        <InputField
          {...this.form.field('userId')}
          placeholder={messages.MPIN.TARVELO_USERID}
          maxLength={50}
          autoFocus
          autoCapitalize="none"
          autoComplete="username"
          returnKeyType="done"
          onSubmitEditing={this.onConfirm}
        />
      </ForgottenMpinPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(ForgetMpinUserId);
