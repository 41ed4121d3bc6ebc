/*
 * Lets a signed-in customer replace the password, and keeps the biometric login from using the old
 * one. A valid form is sent to the service; after a success the new password goes into the app
 * context, and a popup asks for confirmation. Pressing OK there removes the stored biometric
 * login, and on Android a second popup offers to enable it again. If the customer has left the
 * page by then, the removal happens at once and a toast replaces the popups.
 */
import { Component, createRef } from 'react';
import { Platform, type TextInput } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { enableTouchId, forgetTouchId } from '#/chrome/touchId';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { ask } from '#/core/screen/ask';
import { Refusal, showFailure } from '#/core/screen/failures';
import { subscribeToVisits } from '#/core/screen/subscribeToVisits';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { EnableTouchIdPopup } from '#/ui/EnableTouchIdPopup';
import { NewPasswordFields } from '#/ui/NewPasswordFields';
import { PasswordField } from '#/ui/PasswordField';
import { StepButtons } from '#/ui/StepButtons';
import {
  changePassword,
  type PasswordEntries,
  passwordErrors,
  typingRules,
} from './passwordChange';
import { PasswordChangedPopup } from './PasswordChangedPopup';
import { ShortForm } from './ShortForm';

type Props = AppScreenProps<'ChangePassword'> & ScreenWrapperProps;

/**
 * `popup` names the one dialog that is open; undefined means none. The two dialogs follow each
 * other and are never shown together.
 */
interface State {
  form: Form<PasswordEntries>;
  popup?: 'changed' | 'touchId';
}

const texts = messages.ChangePassword;

class ChangePassword extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * `declare` only states the type. A real field could overwrite the context that React assigns to
   * the instance.
   */
  declare context: AppContextValue;

  /**
   * `current` is the old password, `password` the new one and `confirmation` its repetition.
   */
  override state: State = { form: newForm({ current: '', password: '', confirmation: '' }) };
  form = bindForm(this, typingRules, passwordErrors);
  /**
   * Shared by the button and the keyboard's submit key, which both call `onConfirm`.
   */
  once = oneAtATime();
  passwordField = createRef<TextInput>();
  /**
   * Does nothing until mounting replaces it, so unmounting can call it unconditionally.
   */
  stopVisits = () => {};

  override componentDidMount() {
    // Disables the phone's back key.
    this.stopVisits = subscribeToVisits(this.props.navigation, { onBackKey: () => true });
  }

  override componentWillUnmount() {
    this.stopVisits();
  }

  onConfirm = () =>
    this.once(async () => {
      if (!this.form.check()) return;
      // Read once, before the first await: the password put into the context is then the one that
      // was sent, even if the fields change during the request.
      const { values } = this.state.form;
      try {
        const request = changePassword(await getPrefData(StorageKey.USER_ID), values);
        // `outlivesPage` belongs to the branch for absent customers below: the password may change
        // at the service after they leave, and the device must still follow.
        const { status, message } = await ask(this.props.makeAPICall, request, {
          outlivesPage: true,
        });
        // Thrown so that a refusal by the service reaches the customer through the same `catch` as
        // a failed request.
        if (!isSuccess(status)) throw new Refusal(message);
        // The menu needs the password to switch on the biometric login.
        this.context.setContext({ password: values.password });
        // Without `visits`, the customer counts as present. In this case the biometric login is
        // removed later, when OK is pressed in the popup.
        if (!this.props.makeAPICall.visits?.isAway) {
          this.setState({ popup: 'changed' });
          return;
        }
        // Nobody will press OK on a page that was left, so the removal cannot wait for the popup.
        await forgetTouchId();
        this.context.ShowToast({ message: 'Your password has been changed.', align: 'center' });
      } catch (failure) {
        showFailure(this.context, failure);
      }
    });

  /** The biometric login may still hold the old password. On Android, offers to set it up again. */
  changePasswordConfirm = async () => {
    // Awaited first, so that the offer on Android appears only when the old credential is gone.
    await forgetTouchId();
    this.setState({ popup: Platform.OS === 'android' ? 'touchId' : undefined });
  };

  /**
   * Closes the popup without waiting for the outcome. The context is read at the time of the
   * press, when it already holds the new password.
   */
  confirmEnableTouchId = () => {
    this.setState({ popup: undefined });
    const { makeAPICall } = this.props;
    void enableTouchId({ makeAPICall, context: this.context, isOffered: true });
  };

  /**
   * Stores an explicit "false", whereas `forgetTouchId` leaves no flag behind.
   */
  rejectEnableTouchId = () => {
    storePrefData(StorageKey.TOUCH_ID_FLAG, 'false');
    this.setState({ popup: undefined });
  };

  override render() {
    const { navigation, makeAPICall } = this.props;
    const { popup } = this.state;
    return (
      <SignedInPage title={texts.CHANGE_PASSWORD} navigation={navigation} makeAPICall={makeAPICall}>
        <ShortForm>
          <PasswordField
            {...this.form.field('current')}
            placeholder={texts.CURRENT_PASSWORD}
            autoFocus
            autoComplete="current-password"
            returnKeyType="next"
            onSubmitEditing={() => this.passwordField.current?.focus()}
          />
          <NewPasswordFields
            form={this.form}
            myRef={this.passwordField}
            labels={[texts.NEW_PASSWORD, texts.CONFIRM_NEW_PASSWORD]}
            onSubmit={this.onConfirm}
          />
          <StepButtons next={{ label: messages.CONFIRM_BTN, onPress: this.onConfirm }} />
        </ShortForm>
        {popup === 'changed' && (
          <PasswordChangedPopup resetPassword changePasswordConfirm={this.changePasswordConfirm} />
        )}
        {popup === 'touchId' && (
          <EnableTouchIdPopup
            confirmEnableTouchId={this.confirmEnableTouchId}
            rejectEnableTouchId={this.rejectEnableTouchId}
          />
        )}
      </SignedInPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(ChangePassword);
