/*
 * Collects a new customer's first details, checks them and has a code sent before the code view
 * takes over. On mounting, the form loads the countries and fills in known entries, neither
 * waiting for the other. The button checks the entries, begins a sign-up and runs its requests
 * inside one wrapper, which keeps the busy flag, shows failures and works out the pause before
 * another try. If the service knows the email address, the steps stop at a popup, where the
 * customer can log in, start afresh or close it.
 */
import { Component, createRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { openLogin } from '#/chrome/openRegistration';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { pushPageView } from '#/core/platform/dataLayer';
import { tryAsk } from '#/core/screen/ask';
import { showFailure } from '#/core/screen/failures';
import { type Errors, type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { countryArray, germany, type CountryOption, residenceOf } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { operatorDetails } from '#/core/tables/operatorDetails';
import { isSuccess } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import type { SignUpFormProps } from '#/login/registrationPanes';
import type { UserDetail } from '#/login/signUpDetails';
import { getSignUp, noteSignUp, resumeSignUp } from '#/onboarding/begunSignUp';
import { AppText } from '#/ui/AppText';
import { ClickHereMessagePopup } from '#/ui/ClickHereMessagePopup';
import { FieldFace } from '#/ui/FieldFace';
import { isFocusFree } from '#/ui/focus';
import { InputField } from '#/ui/InputField';
import { MobileField } from '#/ui/MobileField';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { ExternalLink } from '#/ui/ExternalLink';
import { PageMeta } from '#/ui/PageMeta';
import { fontSizes } from '#/ui/styles/palette';
import { isBelowLaptop } from '#/ui/styles/responsive';
import { Consents } from './Consents';
import { CountryField } from './CountryField';
import { EmailField } from './EmailField';
import { readPartner } from './partner';
import {
  announce,
  newSignUp,
  type NewSignUp,
  pauseLeft,
  saveContact,
  sendFirstCode,
} from './signUpChain';
import {
  detailsOf,
  entriesOf,
  entryErrors,
  entryRules,
  noEntries,
  type Entries,
} from './signUpRules';
import { getCountryList } from './signUpRequests';

type Props = SignUpFormProps & ScreenWrapperProps;

interface State {
  form: Form<Entries>;
  /** The country that was last chosen from the list. */
  country: CountryOption;
  /** The countries whose residents can sign up; undefined while loading. */
  countries?: CountryOption[];
  /**
   * True while the requests of a sign-up run. Together with `isPaused` it disables the button, so
   * a second press can't begin another sign-up meanwhile.
   */
  isBusy: boolean;
  /** The service requires a pause between two sign-ups. */
  isPaused: boolean;
  /** A sign-up whose email address the service already knows. */
  known?: NewSignUp;
}

/** From top to bottom. */
const inputNames = ['countryName', 'firstName', 'lastName', 'mobileNumber', 'emailId'] as const;

/** Asks for a new customer's first details, and has a one-time password sent. */
class SignUpForm extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * A type only: `declare` creates no field, so construction doesn't reset the context that React
   * provides.
   */
  declare context: AppContextValue;

  override state: State = {
    form: newForm({ ...noEntries, countryName: germany.value }),
    country: germany,
    isBusy: false,
    isPaused: false,
  };

  /**
   * The form is bound once, but the country can change later. The rules therefore get a function
   * that reads the current country, not the country itself.
   */
  form = bindForm(
    this,
    entryRules(() => this.state.country),
    ({ values }) => entryErrors(values, this.state.country),
  );
  /**
   * Has the same keys as `inputNames`, so that `goToFirst` can find the input that belongs to an
   * error.
   */
  inputs = {
    countryName: createRef<TextInput>(),
    firstName: createRef<TextInput>(),
    lastName: createRef<TextInput>(),
    mobileNumber: createRef<TextInput>(),
    emailId: createRef<TextInput>(),
  };
  /**
   * The timer that ends the pause, kept so that it can be replaced or stopped.
   */
  pause?: ReturnType<typeof setTimeout>;
  /** Don't take the focus from the price calculator beside the form, which loads first. */
  takesFocus = isFocusFree();

  /**
   * The pause is read on mounting too, as one may already be running when the form opens.
   */
  override componentDidMount() {
    pushPageView('sign-up');
    void this.loadCountries();
    void this.fillIn();
    this.waitOutPause();
  }

  /**
   * Otherwise the timer could still set the state of a form that is gone.
   */
  override componentWillUnmount() {
    clearTimeout(this.pause);
  }

  /**
   * Keeps the entries of the app's own table whose code the service lists, in the order of the
   * table. An unsuccessful reply leaves no codes and so gives an empty array. That differs from
   * undefined, which means loading, and makes the field load the list again when it is opened.
   */
  loadCountries = async () => {
    this.setState({ countries: undefined });
    const request = getCountryList();
    const reply = await tryAsk(this.props.makeAPICall, request, { isSilent: true });
    const rows = rowsOf(isSuccess(reply?.status) ? reply?.result : [], ['COUNTRYCODE']);
    const codes = rows.map(({ COUNTRYCODE }) => COUNTRYCODE);
    const countries = countryArray.filter(({ resCountryCode }) => codes.includes(resCountryCode));
    this.setState({ countries });
  };

  /** Fills in what was typed before, then what a partner knows where a field is still empty. */
  async fillIn() {
    // The country comes before the entries: choosing another one can clear the mobile number, and
    // the entries then put the earlier number back.
    const visitor = (await resumeSignUp())?.visitor;
    const country = residenceOf(visitor?.resCountryId);
    if (country) this.chooseCountry(country);
    if (visitor) this.form.set(entriesOf(visitor));
    const told = await readPartner(this.props.makeAPICall, this.props.ssoDetails);
    if (!told) return;
    // Read after the partner's reply, so that what the customer typed in the meantime is kept. If
    // the first name is already Nina and the last name is empty, just the last name is taken from
    // the partner.
    const { firstName, lastName, mobileNumber, emailId } = this.state.form.values;
    this.form.set({
      firstName: firstName || told.firstName,
      lastName: lastName || told.lastName,
      mobileNumber: mobileNumber || told.mobileNumber,
      emailId: emailId || told.emailId,
    });
  }

  chooseCountry = (country: CountryOption) => {
    // A mobile number belongs to its country, so another country clears it. The number of a sign-up
    // in progress stays until the customer changes it.
    const { mobileNumber } = this.state.form.values;
    // Compares the objects themselves, so a copy of the same country would count as another one.
    const isOther = country !== this.state.country;
    // Without a sign-up in progress this compares with undefined, so whatever number is there
    // counts as typed. If the sign-up holds 701234567, that number survives a change of country,
    // but 701234568 is cleared.
    const isTyped = mobileNumber !== getSignUp()?.visitor?.mobileNumber;
    this.setState({ country });
    // Spreading `false` adds no key, so the mobile number stays untouched unless both conditions
    // hold.
    this.form.set({ countryName: country.value, ...(isOther && isTyped && { mobileNumber: '' }) });
  };

  /**
   * Can be called again at any time. The earlier timer is stopped first, or it could enable the
   * button before the new pause is over. With nothing left, no timer is started and the button
   * isn't held back.
   */
  waitOutPause() {
    const left = pauseLeft();
    clearTimeout(this.pause);
    this.setState({ isPaused: left > 0 });
    if (left) this.pause = setTimeout(() => this.setState({ isPaused: false }), left);
  }

  onSignUp = async () => {
    const { country, form } = this.state;
    if (!this.form.check()) {
      // The errors are worked out anew from the values instead of being read from the state, which
      // React may update later.
      this.goToFirst(entryErrors(form.values, country));
      return;
    }
    // Begins the sign-up just after the check has passed, so wrong entries never replace one in
    // progress.
    const signUp = this.begin(detailsOf(form.values, country));
    // The steps run in order, and a failure in the first keeps the code from being requested.
    // `signUpAgain` leaves out the announcement and goes straight to the code.
    await this.follow(async () => {
      await announce(this.props.makeAPICall, signUp.visitor);
      await this.sendCode(signUp);
    });
  };

  /**
   * Makes a separate sign-up on each call, even for the same details. The tests expect a second
   * one to have another session id.
   */
  begin = (visitor: UserDetail) =>
    newSignUp(visitor, this.state.country, this.props.isBusiness ? 'BUSINESS' : 'INDIVIDUAL');

  /** Moves to the first field with an error, which may be far above the button. */
  goToFirst(errors: Errors<Entries>) {
    // With errors in both `mobileNumber` and `lastName`, the focus goes to `lastName`, because it
    // comes first in `inputNames`.
    const wrong = inputNames.find((name) => errors[name]);
    if (wrong) this.inputs[wrong].current?.focus();
  }

  /** Starts over for a customer whom the service knows from an earlier sign-up. */
  signUpAgain = async () => {
    // Taken before the popup is hidden, since hiding it clears `known`. The new sign-up uses these
    // details and not the form's current entries.
    const { known } = this.state;
    this.hideKnown();
    if (!known) return;
    const signUp = this.begin(known.visitor);
    // Marked before the code is requested. The tests expect the first request to carry `freshFlag`
    // true and the one made here to carry false.
    noteSignUp(signUp, { isKnown: true });
    await this.follow(() => this.sendCode(signUp));
  };

  /**
   * A true result from `sendFirstCode` means that the address is known: the popup opens, no
   * contact is saved and the code view stays closed. Otherwise the contact is saved first, because
   * its reply gives the note that the code view displays. If saving fails, the code view doesn't
   * open.
   */
  async sendCode(signUp: NewSignUp) {
    const { makeAPICall, showOTPView } = this.props;
    if (await sendFirstCode(makeAPICall, signUp)) {
      this.setState({ known: signUp });
      return;
    }
    const leadMesaage = await saveContact(makeAPICall, signUp);
    this.context.setContext({ leadMesaage });
    showOTPView();
  }

  /**
   * Runs the requests of a sign-up and handles their failure, so callers don't have to catch
   * anything.
   */
  async follow(steps: () => Promise<void>) {
    this.setState({ isBusy: true });
    try {
      await steps();
    } catch (failure) {
      showFailure(this.context, failure);
    } finally {
      // Runs after success and failure alike, so a failed try leaves the form usable. The pause is
      // worked out last, because the steps may have started one. React renders both changes
      // together, so the button isn't enabled for a moment in between.
      this.setState({ isBusy: false });
      this.waitOutPause();
    }
  }

  hideKnown = () => this.setState({ known: undefined });

  goToLogin = () => {
    this.hideKnown();
    openLogin();
  };

  override render() {
    const { measure } = this.props;
    const { country, countries, known, isBusy, isPaused } = this.state;
    // `field` gives an input its value, error and change handler by name. `set` takes some of the
    // entries and leaves the others as they are, which suits the consents.
    const { field, set } = this.form;
    const { wantsNews, wantsCall } = this.state.form.values;
    const isWide = !isBelowLaptop(measure);
    // `XXHDPI` gets the two names side by side even where the layout counts as narrower than a
    // laptop. The button has its fixed width on wide layouts alone.
    const hasNameRow = isWide || measure === 'XXHDPI';
    return (
      <View style={styles.form}>
        <PageMeta {...pageMeta} />
        {this.props.isBusiness && (
          <AppText style={styles.kind}>You are signing up as a business.</AppText>
        )}
        <CountryField
          {...field('countryName')}
          myRef={this.inputs.countryName}
          countries={countries}
          country={country}
          onSelect={this.chooseCountry}
          onOpen={() => {
            // The list may have failed to load.
            if (countries?.length === 0) void this.loadCountries();
          }}
        />
        <View style={hasNameRow ? styles.row : styles.column}>
          <InputField
            {...field('firstName')}
            myRef={this.inputs.firstName}
            placeholder={messages.FIRST_NAME}
            autoFocus={this.takesFocus}
            autoComplete="given-name"
            returnKeyType="next"
            onSubmitEditing={() => this.inputs.lastName.current?.focus()}
            style={hasNameRow && styles.half}
          />
          <InputField
            {...field('lastName')}
            myRef={this.inputs.lastName}
            placeholder={messages.LAST_NAME}
            autoComplete="family-name"
            returnKeyType="next"
            onSubmitEditing={() => this.inputs.mobileNumber.current?.focus()}
            style={hasNameRow && styles.half}
          />
        </View>
        <View style={styles.row}>
          <FieldFace
            label={messages.COUNTRY_CODE}
            isActive={false}
            value={`+${country.phoneCode}`}
          />
          <MobileField
            {...field('mobileNumber')}
            countryCode={country.phoneCode}
            myRef={this.inputs.mobileNumber}
            placeholder={messages.MOBILE_NUMBER}
            maxLength={13}
            autoComplete="tel-national"
            returnKeyType="next"
            onSubmitEditing={() => this.inputs.emailId.current?.focus()}
            style={styles.half}
          />
        </View>
        <EmailField {...field('emailId')} myRef={this.inputs.emailId} />
        <Consents wantsNews={wantsNews} wantsCall={wantsCall} onChange={set} />
        <OrangeGradientButton
          nativeID="sign_up_verify_otp"
          containerStyle={isWide && styles.button}
          disabled={isBusy || isPaused}
          onPress={this.onSignUp}
        >
          {messages.SIGN_UP}
        </OrangeGradientButton>
        <AppText style={styles.help}>
          {messages.NEED_HELP_GIVE_MISSCALL_ON}{' '}
          <ExternalLink url={`mailto:${operatorDetails.supportEmail}`} style={styles.mail}>
            {operatorDetails.supportEmail}
          </ExternalLink>
        </AppText>
        <ClickHereMessagePopup
          isVisible={Boolean(known)}
          fromSignUp
          message="A registration is already initiated with this email ID. Click here to login, else click here to continue with a fresh registration"
          measure={measure}
          submit={this.goToLogin}
          dismissPopup={this.signUpAgain}
          closePopUp={this.hideKnown}
        />
      </View>
    );
  }
}

/** Wrapped so that it has its own `makeAPICall`: a pending sign-up ends when another pane opens. */
export default hocComponentFetcherWithLoader()(SignUpForm);

const { META_TITLE_BUSINESS, META_DESC_BUSINESS, META_KEYWORDS_BUSINESS } = messages.SEO_DATA;
/**
 * Can stand below the class that uses it, because `render` runs after the whole module has been
 * evaluated. The same goes for the styles.
 */
const pageMeta = {
  metaTitle: META_TITLE_BUSINESS,
  metaDesc: META_DESC_BUSINESS,
  metakeywords: META_KEYWORDS_BUSINESS,
};

const styles = StyleSheet.create({
  form: { gap: 8, paddingVertical: 24 },
  kind: { marginBottom: 8, fontWeight: 'bold' },
  column: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  half: { flex: 1 },
  button: { width: 155, alignSelf: 'center' },
  help: { marginTop: 8, fontSize: fontSizes.information, textAlign: 'center' },
  mail: { fontSize: fontSizes.information, fontWeight: 'bold' },
});
