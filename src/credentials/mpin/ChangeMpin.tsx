/*
 * Lets a signed-in customer replace the MPIN by entering the current one once and the new one
 * twice. The typed text lives in the form state, and confirming checks it, combines it with the
 * stored customer into one request, and sends that. The outcome is told by a toast, and success
 * also moves on to `SendMoneyForRegUser`. The button and the last field's done key share one
 * handler, which runs inside `once`.
 */
import { Component, createRef } from 'react';
import type { TextInput } from 'react-native';
import { SignedInPage } from '#/chrome/SignedInPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { tryAsk } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { StepButtons } from '#/ui/StepButtons';
import { ShortForm } from '../ShortForm';
import { MpinField } from './MpinField';
import { changeMpin } from './mpinRequests';
import { type ChangedMpin, changedMpinErrors, changedMpinRules } from './mpinRules';

type Props = AppScreenProps<'ChangeMpin'> & ScreenWrapperProps;

class ChangeMpin extends Component<Props, { form: Form<ChangedMpin> }> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state = { form: newForm({ current: '', mpin: '', confirmation: '' }) };
  form = bindForm(this, changedMpinRules, changedMpinErrors);
  once = oneAtATime();
  /**
   * The next key moves the focus from field to field through these refs. The first field has none,
   * because it takes the focus itself with `autoFocus`.
   */
  mpinField = createRef<TextInput>();
  confirmationField = createRef<TextInput>();

  onConfirm = () =>
    this.once(async () => {
      if (!this.form.check()) return;
      const request = changeMpin(await readCustomer(), this.state.form.values);
      const { makeAPICall, navigation } = this.props;
      // The request is sent with `outlivesPage`, so its reply can arrive after the customer has
      // left. The toast is still requested then, but the navigation below is skipped.
      const reply = await tryAsk(makeAPICall, request, { outlivesPage: true });
      // Without a reply there is no status to judge, so this handler shows no toast and stays on
      // the page.
      if (!reply) return;
      if (!isSuccess(reply.status)) {
        // Any unsuccessful status gets this fixed text, and the reply's own message is not used.
        this.context.ShowToast(errorToast(wrongMpin));
        return;
      }
      // `||` rather than `??` lets an empty message fall back to the fixed text too.
      const message = reply.message || 'Your MPIN has been changed.';
      this.context.ShowToast({ message, align: 'center' });
      if (!makeAPICall.visits?.isAway) navigation.navigate('SendMoneyForRegUser');
    });

  override render() {
    const { navigation, makeAPICall } = this.props;
    const { field } = this.form;
    return (
      <SignedInPage title="Change MPIN" navigation={navigation} makeAPICall={makeAPICall}>
        <ShortForm>
          <MpinField
            {...field('current')}
            placeholder={messages.MPIN.Current_MPIN}
            autoFocus
            returnKeyType="next"
            onSubmitEditing={() => this.mpinField.current?.focus()}
          />
          <MpinField
            {...field('mpin')}
            myRef={this.mpinField}
            placeholder={messages.MPIN.New_MPIN}
            returnKeyType="next"
            onSubmitEditing={() => this.confirmationField.current?.focus()}
          />
          <MpinField
            {...field('confirmation')}
            myRef={this.confirmationField}
            placeholder={messages.MPIN.Confirm_MPIN}
            returnKeyType="done"
            onSubmitEditing={this.onConfirm}
          />
          <StepButtons
            next={{
              label: messages.CONFIRM_BTN,
              nativeID: 'mpn_confirm',
              onPress: this.onConfirm,
            }}
          />
        </ShortForm>
      </SignedInPage>
    );
  }
}

/**
 * `onConfirm` can use this constant although it is declared below the class, because the handler
 * runs only after the whole module has been evaluated.
 */
const wrongMpin =
  'Entered current MPIN is incorrect. To reset MPIN, use Forgot MPIN link on login screen';

export default hocComponentFetcherWithLoader()(ChangeMpin);
