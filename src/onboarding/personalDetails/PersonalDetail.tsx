import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLogin } from '#/chrome/openRegistration';
import type { PageHandle } from '#/chrome/PageFrame';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { type Customer, readCustomer } from '#/core/customer';
import type { AppScreenProps } from '#/core/navigation/types';
import { pushCustomEvent, pushPageView, pushSignUpStep } from '#/core/platform/dataLayer';
import { ask, askOrNothing } from '#/core/screen/ask';
import { Refusal, showFailure } from '#/core/screen/failures';
import { type Form, formOf, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import {
  keepRegistration,
  saveDetails,
  signInRegistered,
  type Registered,
} from '#/onboarding/registration';
import { SignUpStep, StepHeading } from '#/onboarding/SignUpStep';
import { occupationData, type Occupation } from '#/profile/profileRequests';
import { AppText } from '#/ui/AppText';
import { ChoiceButtons } from '#/ui/ChoiceButtons';
import { DateField } from '#/ui/DateField';
import { StepButtons } from '#/ui/StepButtons';
import { formStyles } from '#/ui/styles/formStyles';
import { AddressFields } from './AddressFields';
import { Consents } from './Consents';
import { noDetails, questionsOf } from './occupation';
import { OccupationFields } from './OccupationFields';
import {
  birthDateOf,
  firstWrongPart,
  latestBirthDate,
  noEntries,
  personalErrors,
  personalRules,
  type PersonalEntries,
} from './personalForm';
import { registrationOf } from './registrationRequest';

declare module '#/core/navigation/types' {
  interface RouteParams {
    PersonalDetail: { personalDetail?: PersonalEntries };
  }
}

type Props = AppScreenProps<'PersonalDetail'> & ScreenWrapperProps;

interface State {
  form: Form<PersonalEntries>;
  /** Absent while they are on their way. */
  occupations?: Occupation[];
  /** What the service wants to know about the occupation did not come. */
  isStuck: boolean;
}

/** The occupation whose questions show until one is chosen. */
const USUAL_OCCUPATION = 'Employed';

/** The last form of a sign-up. It registers the customer, who is signed in with that. */
class PersonalDetail extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State = {
    form: newForm(this.props.params.personalDetail ?? noEntries),
    isStuck: false,
  };

  form = formOf(this, personalRules, personalErrors);
  questions = new LatestRequest(this.props.makeAPICall);
  once = oneAtATime();
  customer?: Customer;
  /** Set once the registration is accepted: then only the sign-in is left to do. */
  registered?: Registered;
  page = createRef<PageHandle>();
  parts = { person: createRef<View>(), address: createRef<View>() };

  override componentDidMount() {
    if (!this.context.pword) {
      // The password is gone with the page that was loaded before.
      openLogin();
      this.context.ShowToast({ message: 'Please log in to complete your registration.' });
      return;
    }
    pushPageView('sign-up/personal-detail');
    void this.loadData();
  }

  get entries() {
    return this.state.form.values;
  }

  async loadData() {
    const customer = await readCustomer();
    const partner = await getPrefData(StorageKey.SSO_REG_DATA);
    this.customer = customer;
    this.context.setContext({ selectedCountryDetails: undefined });
    const country = customer.details?.countryName ?? '';
    const dob = this.entries.dob || birthDateOf(partner?.dtobirth) || '';
    this.form.set({ country, dob });
    await this.loadOccupations();
    if (!this.entries.questions) await this.loadQuestions();
  }

  loadOccupations = async () => {
    this.setState({ occupations: undefined });
    const reply = await askOrNothing(this.props.makeAPICall, occupationData('', ''));
    const rows = isSuccess(reply?.status) ? reply?.result?.[0]?.Occupation : [];
    const occupations = rowsOf(rows, ['OCCUPNAME']).filter(({ OCCUPID }) => OCCUPID != null);
    this.setState({ occupations });
  };

  loadQuestions = async (occupation = this.entries.occupation || USUAL_OCCUPATION) => {
    this.setState({ isStuck: false });
    const reply = await this.questions
      .ask(occupationData(occupation, ''), { isSilent: true })
      .catch(() => ({}));
    if (!reply) return;
    const questions = questionsOf(occupation, reply);
    this.form.set({ questions });
    this.setState({ isStuck: !questions });
  };

  /** A list that did not come is asked for again when the customer opens it. */
  onOpenOccupations = () => {
    if (this.state.occupations?.length === 0) void this.loadOccupations();
  };

  chooseOccupation = ({ OCCUPNAME = '', OCCUPID }: Occupation) => {
    this.form.set({ occupation: OCCUPNAME, occupId: OCCUPID });
    // What was said already is lost only when other questions take its place.
    if (this.entries.questions?.occupation === OCCUPNAME) return;
    this.form.set({ ...noDetails, annualIncome: '', incomeID: '', questions: undefined });
    void this.loadQuestions(OCCUPNAME);
  };

  onSignUp = () => this.once(this.signUp);

  signUp = async () => {
    const isComplete = this.form.check();
    const { questions } = this.entries;
    if (isComplete && questions) {
      await this.complete();
      return;
    }
    this.showErrors();
    if (!questions) await this.loadQuestions();
  };

  /** The button stands far below the first fields. */
  showErrors() {
    const part = firstWrongPart(this.state.form);
    if (part) this.page.current?.scrollTo(this.parts[part].current);
  }

  async complete() {
    try {
      this.registered ??= await this.register();
      await signInRegistered(this.props.makeAPICall, this.registered);
      const { setContext } = this.context;
      setContext({ pword: undefined, usrDetails: undefined, showTouchId: true }, () =>
        this.props.navigation.navigate('SendMoneyForRegUser'),
      );
    } catch (failure) {
      showFailure(this.context, failure);
    }
  }

  async register(): Promise<Registered> {
    const { customer = await readCustomer() } = this;
    const { pword = '', setContext } = this.context;
    setContext({ cCodeId: customer.resCountryId });
    const request = saveDetails(registrationOf(customer, this.entries, pword));
    const reply = await ask(this.props.makeAPICall, request);
    pushCustomEvent('personal_detail', 'signup_clicked');
    pushSignUpStep(4);
    if (!('CUSTID' in reply)) throw new Refusal(reply.message);
    return keepRegistration(customer, reply);
  }

  override render() {
    const { occupations, isStuck } = this.state;
    return (
      <SignUpStep {...this.props} ref={this.page}>
        <StepHeading ref={this.parts.person} glyph="user">
          {messages.ABOUT_YOURSELF}
        </StepHeading>
        {this.renderPerson()}
        <OccupationFields
          form={this.form}
          occupations={occupations}
          isStuck={isStuck}
          detailLength={50}
          onOpen={this.onOpenOccupations}
          onChoose={this.chooseOccupation}
          onRetry={() => void this.loadQuestions()}
        />
        <StepHeading ref={this.parts.address} glyph="location">
          {messages.CURRENT_ADDRESS}
        </StepHeading>
        <AddressFields form={this.form} makeAPICall={this.props.makeAPICall} />
        <Consents form={this.form} />
        <StepButtons
          next={{
            label: messages.SIGN_UP,
            nativeID: 'signup_individual_about_us_next',
            onPress: this.onSignUp,
          }}
        />
      </SignUpStep>
    );
  }

  renderPerson() {
    const { field, set } = this.form;
    const gender = field('gender');
    const choice = (label: 'Male' | 'Female') => ({
      label,
      isChosen: gender.value === label,
      onChoose: () => set({ gender: label }),
    });
    return (
      <View style={[formStyles.fields, styles.person]}>
        <View style={formStyles.field}>
          <DateField
            label={messages.DATE_OF_BIRTH}
            value={field('dob').value}
            error={field('dob').error}
            maximumDate={latestBirthDate()}
            onChange={(dob) => set({ dob })}
          />
        </View>
        <View style={formStyles.field}>
          <ChoiceButtons
            question={messages.GENDER}
            choices={[choice(messages.MALE), choice(messages.FEMALE)]}
          />
          <AppText aria-live="polite" style={formStyles.error}>
            {gender.error}
          </AppText>
        </View>
      </View>
    );
  }
}

// Below the date of birth the question about the gender keeps its distance.
const styles = StyleSheet.create({ person: { alignItems: 'flex-end', rowGap: 16 } });

export default hocComponentFetcherWithLoader()(PersonalDetail);
