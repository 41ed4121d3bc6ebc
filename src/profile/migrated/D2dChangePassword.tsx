/*
 * Finishes the move of a migrated customer: it takes the profile confirmed on MyProfileD2D from
 * the app context, saves it, and then creates the new password. The login ID comes from the
 * device's storage and can't be edited here. On submit the profile goes first, then the form is
 * checked, and a valid form leads to the password request. Failures of either request end in the
 * same catch block. Success shows a popup that leads to the login, or a toast if the customer has
 * left the page.
 */
import { Component } from 'react';
import { openLogin } from '#/chrome/openRegistration';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { ask } from '#/core/screen/ask';
import { Refusal, showFailure } from '#/core/screen/failures';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { type Form, bindForm, newForm, type Rules } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { confirmationError, newPasswordError } from '#/core/screen/newPassword';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { PasswordChangedPopup } from '#/credentials/PasswordChangedPopup';
import { ShortForm } from '#/credentials/ShortForm';
import { InputField } from '#/ui/InputField';
import { NewPasswordFields } from '#/ui/NewPasswordFields';
import { StepButtons } from '#/ui/StepButtons';
import { createPassword, saveD2dProfileDetails } from './migratedRequests';

type Props = AppScreenProps<'D2dChangePassword'> & ScreenWrapperProps;

/**
 * `confirmation` is the password typed a second time. It is compared here and isn't part of the
 * request.
 */
interface Entries {
  loginId: string;
  password: string;
  confirmation: string;
}

interface State {
  form: Form<Entries>;
  isCreated: boolean;
}

const texts = messages.resetPAssword;

/** Spaces at either end don't count towards the password's length. */
const passwordError = (password: string, emptyText: string) =>
  newPasswordError(password, emptyText) ?? newPasswordError(password.trim());

/**
 * Applied while typing. Text with an error is still stored, so the customer can go on and correct
 * it. The login ID has no rule, as its field is read-only.
 */
const rules: Rules<Entries> = {
  password: (value) => ({ value, error: passwordError(value, messages.ERROR_INVALID_PASSWORD) }),
  confirmation: (value, { values }) => ({
    value,
    error: confirmationError(value, values.password),
  }),
};

/**
 * Checks all the entries again on submit. The confirmation is compared with the password as it is
 * now, which covers a password changed after the confirmation was typed. The empty texts also
 * differ from those shown while typing.
 */
const submitErrors = ({ values: { loginId, password, confirmation } }: Form<Entries>) => ({
  loginId: loginId ? undefined : 'Please enter login ID',
  password: passwordError(password, 'Please enter your new password'),
  confirmation: confirmation
    ? confirmationError(confirmation, password)
    : 'Please confirm your password',
});

/** Sets a migrated customer's new password, and saves the confirmed profile. */
class D2dChangePassword extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    form: newForm({ loginId: '', password: '', confirmation: '' }),
    isCreated: false,
  };
  /**
   * Must come after the initial state, since class fields are set in order and the form is bound
   * to this component.
   */
  form = bindForm(this, rules, submitErrors);
  once = oneAtATime();
  stopVisits?: () => void;

  override componentDidMount() {
    void this.enter();
    // Disables the phone's back key.
    this.stopVisits = subscribeToVisits(this.props.navigation, { onBackKey: () => true });
  }

  override componentWillUnmount() {
    this.stopVisits?.();
  }

  async enter() {
    // After a browser reload the confirmed profile is gone, and has to be confirmed again.
    if (!this.context.payloadChangePasswordD2D) this.props.navigation.replace('MyProfileD2D');
    // A missing ID becomes an empty text, which submitErrors refuses.
    this.form.set({ loginId: (await getPrefData(StorageKey.USER_ID)) ?? '' });
  }

  /**
   * Both the Confirm button and the keyboard's submit key lead here, so they share the same guard.
   */
  submit = () => this.once(this.savePassword);

  /**
   * Does nothing without a confirmed profile, which is the case while `enter` is sending the
   * customer back to confirm it.
   */
  savePassword = async () => {
    const { makeAPICall } = this.props;
    const { payloadChangePasswordD2D: profile } = this.context;
    if (!profile) return;
    try {
      const saved = await ask(makeAPICall, saveD2dProfileDetails(profile));
      // Thrown instead of returned, so that a reply without success is shown in the same way as a
      // failed request.
      if (!isSuccess(saved.status)) throw new Refusal('something went wrong');
      if (!this.form.check()) return;
      // Read after the profile has been saved, so these are the entries that the form has just
      // checked.
      const { loginId, password } = this.state.form.values;
      const wish = createPassword(INSTANCE_ID_EUROPE, loginId, password);
      // The request may finish after the customer has left the page. That is why the next step
      // looks at `isAway`: a popup on this page would not be seen then, but a toast from the app
      // context would.
      const created = await ask(makeAPICall, wish, { outlivesPage: true });
      if (!isSuccess(created.status)) throw new Refusal(created.message);
      if (!makeAPICall.visits?.isAway) this.setState({ isCreated: true });
      else this.context.ShowToast({ message: messages.PASSWORD_CHANGE_D2D, align: 'center' });
    } catch (failure) {
      showFailure(this.context, failure);
    }
  };

  override render() {
    const { navigation, makeAPICall } = this.props;
    return (
      <SignedInPage
        title={messages.ChangePassword.FORGOT_PASSWORD_TVO}
        hideIcons
        navigation={navigation}
        makeAPICall={makeAPICall}
      >
        <ShortForm>
          <InputField
            {...this.form.field('loginId')}
            placeholder={texts.login_id}
            autoComplete="username"
            editable={false}
          />
          <NewPasswordFields
            form={this.form}
            labels={[texts.New_Password, texts.Confirm_Password]}
            maxLength={16}
            autoFocus
            onSubmit={this.submit}
          />
          <StepButtons next={{ label: messages.CONFIRM, onPress: this.submit }} />
        </ShortForm>
        {this.state.isCreated && <PasswordChangedPopup changePasswordConfirm={openLogin} />}
      </SignedInPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(D2dChangePassword);
