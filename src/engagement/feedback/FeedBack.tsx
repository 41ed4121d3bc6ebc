import { Component } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { openLogin } from '#/chrome/openRegistration';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { openUrl } from '#/core/platform/openUrl';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { webPages } from '#/core/tables/links';
import { askAs } from '#/core/transport/csrfToken';
import { isSuccess } from '#/core/transport/request';
import { AppText } from '#/ui/AppText';
import { CheckBox } from '#/ui/CheckBox';
import { FieldNote } from '#/ui/FieldFace';
import { InputField } from '#/ui/InputField';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { fontSizes, palette } from '#/ui/styles/palette';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import {
  checkFeedback,
  type Feedback,
  feedbackRules,
  GOOD,
  hasOther,
  noFeedback,
  reasons,
  toggle,
} from './feedbackForm';
import { sendFeedBack } from './feedbackRequests';
import { StarRating } from './StarRating';

type Props = AppScreenProps<'FeedBack'> & ScreenWrapperProps;

interface State {
  form: Form<Feedback>;
}

/** Asks customers for feedback on the app after they have signed out. */
class FeedBack extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { form: newForm(noFeedback) };

  form = bindForm(this, feedbackRules, checkFeedback);
  once = oneAtATime();

  onSubmit = () => {
    if (!this.state.form.values.stars || !this.form.check()) return undefined;
    return this.once(this.send);
  };

  send = async () => {
    const feedback = this.state.form.values;
    // The user id survives a sign-out on phones, but not in browsers.
    const { userId = '', instId: instanceId = INSTANCE_ID_EUROPE } = await readCustomer();
    const kind = { type: 'REGISTRATION', valueType: 'E' } as const;
    try {
      const { makeAPICall } = this.props;
      const request = sendFeedBack(userId, feedback);
      const { status, message } = await askAs(makeAPICall, { userId, instanceId }, request, kind);
      if (!isSuccess(status)) throw new Refusal(message);
      if (message) this.context.ShowToast({ message, align: 'center' });
      if (feedback.stars >= GOOD) {
        openUrl(Platform.OS === 'android' ? webPages.playStore : webPages.appStore);
      }
      openLogin();
    } catch (failure) {
      showFailure(this.context, failure);
    }
  };

  override render() {
    const { navigation, makeAPICall } = this.props;
    const { stars } = this.state.form.values;
    return (
      <SignedOutPage title="Feedback" navigation={navigation} makeAPICall={makeAPICall}>
        <View style={styles.page}>
          <StarRating
            question="How was your experience with TVO?"
            stars={stars}
            onChoose={this.form.field('stars').onChangeText}
          />
          {stars > 0 && stars < GOOD && this.renderReasons()}
          <View style={styles.buttons}>
            <OrangeGradientButton onPress={this.onSubmit}>Submit</OrangeGradientButton>
            <WhiteOrangeButton onPress={openLogin}>Remind me later</WhiteOrangeButton>
          </View>
        </View>
      </SignedOutPage>
    );
  }

  renderReasons() {
    const { value: ticked, error, onChangeText } = this.form.field('reasons');
    return (
      <View role="group" accessibilityLabel={whatWentWrong} style={styles.reasons}>
        <AppText style={styles.heading}>{whatWentWrong}</AppText>
        {reasons.map((reason) => {
          const isChecked = ticked.includes(reason);
          return (
            <CheckBox
              key={reason}
              isChecked={isChecked}
              onClick={() => onChangeText(toggle(ticked, reason))}
              isTextPressed
              error={error}
              errorId="reasons_error"
              rightTextView={
                <AppText style={[styles.reason, isChecked && styles.ticked]}>{reason}</AppText>
              }
            />
          );
        })}
        {hasOther({ reasons: ticked }) ? (
          <InputField
            {...this.form.field('description')}
            placeholder="Please give us a specific reason"
            returnKeyType="done"
            onSubmitEditing={this.onSubmit}
          />
        ) : (
          <FieldNote id="reasons_error" error={error} />
        )}
      </View>
    );
  }
}

const whatWentWrong = 'Tell us, what went wrong.';

const styles = StyleSheet.create({
  page: {
    alignSelf: 'center',
    gap: 24,
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: 20,
    paddingVertical: 40,
  },
  reasons: { gap: 12 },
  heading: { fontSize: fontSizes.body, fontWeight: 'bold' },
  reason: { fontSize: fontSizes.body },
  ticked: { color: palette.orange },
  buttons: { gap: 16 },
});

export default hocComponentFetcherWithLoader()(FeedBack);
