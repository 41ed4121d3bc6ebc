/*
 * Identifies a customer by user id, birth date, mobile number and ZIP code before a forgotten MPIN
 * is reset. Entries collect in the form state, and verifying passes them to `identify`, which also
 * has a code sent. The applicant it returns goes into the state, and that makes
 * `ForgottenMpinPage` show the code dialog in place of the fields. The country of residence is
 * loaded after mounting and sets the phone code and the length limit of the mobile number.
 */
import { Component, createRef } from 'react';
import type { TextInput } from 'react-native';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { showFailure } from '#/core/screen/failures';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { countryIds } from '#/core/tables/countries';
import { type CountryOption, residenceOf } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { DateField, type DateFieldHandle } from '#/ui/DateField';
import { formatDate, today } from '#/ui/dateFormat';
import { InputField } from '#/ui/InputField';
import { MobileField } from '#/ui/MobileField';
import { type Applicant, identify } from './forgottenMpin';
import { ForgottenMpinPage } from './ForgottenMpinPage';
import { typeMobileNumber, typeUserId, typeZip } from './forgottenMpinRules';

type Props = AppScreenProps<'ForgetMpinPersonalDetail'> & ScreenWrapperProps;

interface Entries {
  userId: string;
  birthDate: string;
  mobileNumber: string;
  zip: string;
}

interface State {
  form: Form<Entries>;
  applicant?: Applicant;
  /** Where the last signed-in customer lives. */
  residence?: CountryOption;
}

/**
 * Shared by the date field and the request, because `PersonalDetails` wants `dob` in this form: 9
 * March 1985 is 09-03-1985.
 */
const datePattern = 'DD-MM-YYYY';

/**
 * Leaves out the user id on purpose: `closeCode` writes these blanks over the form, and the user
 * id has to survive that.
 */
const noDetails = { birthDate: '', mobileNumber: '', zip: '' } as const;

/** Resets a forgotten MPIN by personal details and a one-time password. */
class ForgetMpinPersonalDetail extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = { form: newForm<Entries>({ userId: '', ...noDetails }) };

  /**
   * The first object holds the rules for typed text, and the function after it gives the errors
   * for the whole form. The birth date has no typing rule, as it comes from the date field, so it
   * is only checked for presence. The mobile number is also only checked for presence here, which
   * fits the rule in `typeMobileNumber` that a number too long for the country can still be sent.
   */
  form = bindForm(
    this,
    {
      userId: typeUserId,
      // The limit is worked out on each call, because the residence arrives after this object is
      // built. A number of 13 digits gets an error at a limit of 12 and none at 13.
      mobileNumber: (text) => typeMobileNumber(text, this.isInAustria() ? 13 : 12),
      zip: typeZip,
    },
    ({ values: { userId, birthDate, mobileNumber, zip } }) => ({
      userId: typeUserId(userId).error,
      birthDate: birthDate ? undefined : messages.DOB_ERROR,
      mobileNumber: mobileNumber ? undefined : messages.ENTER_MOBILE_NO,
      zip: typeZip(zip).error,
    }),
  );
  once = oneAtATime();
  /**
   * Read once per instance, so the latest selectable birth date does not change between renders.
   */
  today = today();
  birthDateField = createRef<DateFieldHandle>();
  mobileField = createRef<TextInput>();
  zipField = createRef<TextInput>();

  override async componentDidMount() {
    // The page renders before this read finishes. Until then the mobile field has no country code
    // and the limit of 12 digits applies.
    this.setState({ residence: residenceOf(await getPrefData(StorageKey.RESCOUNTRYID)) });
  }

  isInAustria = () => this.state.residence?.countryId === countryIds.COUNTRY_AUSTRIA;

  onVerify = () =>
    this.once(async () => {
      if (!this.form.check()) return;
      const { userId, birthDate, mobileNumber, zip } = this.state.form.values;
      const details = { dob: formatDate(birthDate, datePattern), zip, mobile: mobileNumber };
      try {
        // `identify` returns only after the code has been sent and throws otherwise, so a failure
        // leaves the applicant unset and the form on the page with its entries.
        this.setState({ applicant: await identify(this.props.makeAPICall, userId, details) });
      } catch (failure) {
        showFailure(this.context, failure);
      }
    });

  /**
   * Runs when the customer closes the code dialog and also after the right code, just before the
   * page for the new MPIN opens. Clearing the applicant brings the form back with the user id kept
   * and the other details blank.
   */
  closeCode = () => {
    this.setState({ applicant: undefined });
    this.form.set(noDetails);
  };

  override render() {
    const { field, set } = this.form;
    // The date field reports a chosen date through `onChange`, so its value and error are passed
    // by hand and `set` stores the date.
    const { value: birthDate, error } = field('birthDate');
    return (
      <ForgottenMpinPage
        {...this.props}
        applicant={this.state.applicant}
        onVerify={this.onVerify}
        closeCode={this.closeCode}
      >
        <InputField
          {...field('userId')}
          placeholder={messages.MPIN.TARVELO_USERID}
          maxLength={50}
          autoFocus
          autoCapitalize="none"
          autoComplete="username"
          returnKeyType="next"
          onSubmitEditing={() => this.birthDateField.current?.focus()}
        />
        <DateField
          ref={this.birthDateField}
          label={messages.DATE_OF_BIRTH}
          autoComplete="bday"
          value={birthDate}
          error={error}
          maximumDate={this.today}
          pattern={datePattern}
          onChange={(chosen) => set({ birthDate: chosen })}
          onSubmitEditing={() => this.mobileField.current?.focus()}
        />
        <MobileField
          {...field('mobileNumber')}
          countryCode={this.state.residence?.phoneCode}
          myRef={this.mobileField}
          placeholder={messages.MOBILE_NUMBER}
          autoComplete="tel-national"
          maxLength={13}
          returnKeyType="next"
          onSubmitEditing={() => this.zipField.current?.focus()}
        />
        <InputField
          {...field('zip')}
          myRef={this.zipField}
          placeholder={messages.ZIP_POSTALCODE}
          autoComplete="postal-code"
          autoCapitalize="characters"
          returnKeyType="done"
          onSubmitEditing={this.onVerify}
        />
      </ForgottenMpinPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(ForgetMpinPersonalDetail);
