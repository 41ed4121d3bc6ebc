/*
 * Asks for the registered mobile number, sends a code to it and, once the code is verified, tells
 * the parent that the user id is on its way by email. `sendOtp` checks the form, builds a
 * `RecoveryCode` from the entries and stores it in the state when the service has accepted it;
 * from then on `render` shows `RecoveryOtp` in place of the form. `onVerified` makes no request of
 * its own: it hands the closing text to the parent, which takes over from there.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { countryPhoneCodes } from '#/core/tables/countries';
import { messages } from '#/core/tables/messages';
import type { RecoveryProps } from '#/login/registrationPanes';
import { AppText } from '#/ui/AppText';
import { MobileField } from '#/ui/MobileField';
import { SelectField } from '#/ui/SelectField';
import { StepButtons } from '#/ui/StepButtons';
import { isSmall } from '#/ui/styles/responsive';
import { RecoveryPane, recoveryStyles } from './RecoveryPane';
import { isDone, type RecoveryCode, userIdCode } from './recoveryRequests';
import RecoveryOtp from './RecoveryOtp';
import { mobileNumberError, typeMobileNumber } from './recoveryRules';

interface Entries {
  /**
   * Kept as a bare number for the requests; the plus sign is added where it is shown.
   */
  phoneCode: number;
  mobileNumber: string;
}

interface State {
  form: Form<Entries>;
  /** The code to ask for; undefined until it has been sent. */
  code?: RecoveryCode;
}

/** Emails the user id to a customer who can verify the registered mobile number. */
class ForgotUserIdForm extends Component<RecoveryProps & ScreenWrapperProps, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    form: newForm({
      phoneCode: countryPhoneCodes.COUNTRY_PHONECODE_INDIA,
      mobileNumber: '',
    }),
  };
  /**
   * The first function judges the number while it is typed, the second when the form is checked.
   * `phoneCode` has no rule because it is picked from a list and can't be mistyped.
   */
  form = bindForm(this, { mobileNumber: typeMobileNumber }, ({ values }) => ({
    mobileNumber: mobileNumberError(values.mobileNumber),
  }));
  once = oneAtATime();

  sendOtp = () =>
    this.once(async () => {
      // Stops before any request if an entry is wrong, for example when the number was left empty.
      if (!this.form.check()) return;
      const { mobileNumber, phoneCode } = this.state.form.values;
      // The code keeps this number and country code, so sending it again repeats the same request.
      const code = userIdCode(mobileNumber, phoneCode);
      try {
        const reply = await code.send(this.props.makeAPICall);
        // A refusal is thrown so that it reaches the same `catch` as a failed request. `code`
        // stays undefined, and the form remains on screen with its entries.
        if (!isDone(reply)) throw new Refusal(reply.message);
        // Stored after the reply, not before it, so that nobody is asked for a code that wasn't
        // sent.
        this.setState({ code });
      } catch (failure) {
        showFailure(this.context, failure);
      }
    });

  onVerified = () =>
    this.props.updateParentState({
      showResetLink: true,
      otpText:
        'Done! Your Tarvelo Europe User ID is sent to your registered email ID. Please check your email and login',
    });

  /**
   * Closing the code view keeps the entries, since this component stays mounted behind it. The
   * customer can correct the number and ask for another code.
   */
  closeCode = () => {
    this.setState({ code: undefined });
    this.props.dismissOTPView1();
  };

  override render() {
    const { cancelButtonClicked, measure } = this.props;
    const { form, code } = this.state;
    if (code)
      return <RecoveryOtp code={code} onVerified={this.onVerified} onClose={this.closeCode} />;
    // The country code is set directly on the form, while the number goes through the bound field
    // and its typing rule.
    return (
      <RecoveryPane title="Forgot Your User ID?">
        <AppText style={recoveryStyles.note}>
          A 6 digit OTP will be sent to your registered mobile number
        </AppText>
        <View style={styles.number}>
          <SelectField
            label={messages.COUNTRY_CODE}
            value={`+${form.values.phoneCode}`}
            choices={Object.values(countryPhoneCodes)}
            renderChoice={(phoneCode) => `+${phoneCode}`}
            onSelect={(phoneCode) => this.form.set({ phoneCode })}
            style={styles.code}
          />
          <MobileField
            {...this.form.field('mobileNumber')}
            countryCode={form.values.phoneCode}
            placeholder="Enter your registered mobile number"
            autoComplete="tel-national"
            maxLength={13}
            returnKeyType="done"
            onSubmitEditing={this.sendOtp}
            style={styles.digits}
          />
        </View>
        <StepButtons
          back={{ label: messages.CANCEL, onPress: cancelButtonClicked }}
          next={{ label: 'Send OTP', onPress: this.sendOtp }}
          first={isSmall(measure) ? undefined : 'back'}
        />
      </RecoveryPane>
    );
  }
}

/**
 * The two fields need 100 + 16 + 280 = 396 to share a row; below that the number wraps onto its
 * own line. Spare width is split 1 to 3: at 496, the 100 left over makes them 125 and 355 wide.
 */
const styles = StyleSheet.create({
  // Narrow screens have no room for the number's label beside the country code.
  number: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  code: { flexGrow: 1, flexBasis: 100 },
  digits: { flexGrow: 3, flexBasis: 280 },
});

export default hocComponentFetcherWithLoader()(ForgotUserIdForm);
