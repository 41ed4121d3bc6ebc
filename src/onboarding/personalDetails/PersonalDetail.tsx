/*
 * Runs the last step of a sign-up: it keeps the entries in its state, loads the occupations and
 * the questions that belong to one of them, and finally registers the customer and signs them in.
 * On mounting, it first completes a registration already noted in the sign-up, then fills in the
 * form and loads the lists. A press on the button checks the form, and either completes the
 * registration or scrolls to the first errors. On unmounting, the entries are handed to the
 * sign-up, from which a later visit can start.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageHandle } from '#/chrome/PageFrame';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { AppScreenProps } from '#/core/navigation/types';
import { pushPageView } from '#/core/platform/dataLayer';
import { tryAsk } from '#/core/screen/ask';
import { type Form, bindForm, newForm } from '#/core/screen/form';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { oneAtATime } from '#/core/screen/oneAtATime';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { rowsOf } from '#/core/transport/rows';
import { noteSignUp } from '#/onboarding/begunSignUp';
import { RequireSignUp, type SignUpStepProps } from '#/onboarding/RequireSignUp';
import type { AddressEntries } from '#/onboarding/longSignUp/addressForm';
import {
  customerOf,
  explain,
  isChanged,
  isSignUpEnded,
  register,
  registeredText,
  signInRegistered,
} from '#/onboarding/registration';
import { SignUpStep, StepHeading } from '#/onboarding/SignUpStep';
import { occupationData, type Occupation } from '#/profile/profileRequests';
import { ChoiceButtons } from '#/ui/ChoiceButtons';
import { DateField } from '#/ui/DateField';
import { FieldNote } from '#/ui/FieldFace';
import { Fields } from '#/ui/Fields';
import { StepButtons } from '#/ui/StepButtons';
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
    /** Both are returned by the later steps of the long sign-up. */
    PersonalDetail: { personalDetail?: PersonalEntries; personalAddress?: AddressEntries };
  }
}

type PageProps = AppScreenProps<'PersonalDetail'> & ScreenWrapperProps;
type Props = PageProps & SignUpStepProps;

interface State {
  form: Form<PersonalEntries>;
  /** Undefined while loading. */
  occupations?: Occupation[];
  /** The questions about the occupation failed to load. */
  isStuck: boolean;
}

/** The occupation whose questions are shown until the customer chooses one. */
const USUAL_OCCUPATION = 'Employed';

/** The last form of a sign-up. It registers the customer and signs them in. */
class PersonalDetail extends Component<Props, State> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  /**
   * Entries passed back by a later step win over those noted in the sign-up, and empty ones are
   * the last resort. This is read once per mounted page; later changes of the params don't reach
   * the form.
   */
  override state: State = {
    form: newForm(this.props.params.personalDetail ?? this.props.signUp.entries ?? noEntries),
    isStuck: false,
  };

  form = bindForm(this, personalRules, personalErrors);
  questions = new LatestRequest(this.props.makeAPICall);
  /**
   * Shared by the button and by the completion on mounting, so that a press during the latter
   * doesn't start a second registration.
   */
  once = oneAtATime();
  page = createRef<PageHandle>();
  parts = { person: createRef<View>(), address: createRef<View>() };

  override componentDidMount() {
    pushPageView('sign-up/personal-detail');
    void this.open();
  }

  override componentWillUnmount() {
    noteSignUp(this.props.signUp, { entries: this.entries });
  }

  async open() {
    // The customer left while the registration was pending, and has nothing more to fill in.
    if (this.props.signUp.registration) {
      // `complete` catches its failures itself, so the loader is hidden and the form is loaded
      // even if the sign-in fails. The customer can then try again with the button.
      this.props.showLoader();
      await this.once(this.complete);
      this.props.hideLoader();
    }
    await this.loadData();
  }

  get entries() {
    return this.state.form.values;
  }

  async loadData() {
    const partner = await getPrefData(StorageKey.SSO_REG_DATA);
    const country = this.props.signUp.values.user_detail?.countryName ?? '';
    // A date already entered wins over the partner's. `birthDateOf` brings the latter into the
    // form's format, '05/03/1990' into '1990-03-05' for example, and returns an empty string for a
    // date that is invalid or too recent.
    const dob = this.entries.dob || birthDateOf(partner?.dtobirth);
    this.form.set({ country, dob });
    await this.loadOccupations();
    // Questions kept from an earlier visit are used as they are, together with their answers.
    if (!this.entries.questions) await this.loadQuestions();
  }

  /**
   * Undefined shows the list as loading. A failed request ends as an empty list rather than as an
   * error, and that is what `onOpenOccupations` looks for when it decides to load again.
   */
  loadOccupations = async () => {
    this.setState({ occupations: undefined });
    const request = occupationData('', '');
    const reply = await tryAsk(this.props.makeAPICall, request, { isSilent: true });
    const [list] = rowsOf(reply?.result, []);
    const rows = rowsOf(list?.Occupation, ['OCCUPNAME']);
    // The id is stored along with the name on a choice, so a row without one can't be offered. The
    // loose comparison drops both null and undefined but keeps an id of 0.
    const occupations = rows.filter(({ OCCUPID }) => OCCUPID != null);
    this.setState({ occupations });
  };

  /**
   * The default is worked out at each call, so a retry without an argument asks about the
   * occupation chosen by then. `||` is needed because an occupation not yet chosen is an empty
   * string, which `??` would let through.
   */
  loadQuestions = async (occupation = this.entries.occupation || USUAL_OCCUPATION) => {
    this.setState({ isStuck: false });
    // A failure becomes an empty response, from which `questionsOf` reads no questions, so it ends
    // in the retry notice.
    const reply = await this.questions
      .ask(occupationData(occupation, ''), { isSilent: true })
      .catch((failure: unknown) => {
        // Trying again wouldn't help.
        const { makeAPICall, signUp } = this.props;
        if (isSignUpEnded(failure)) explain(makeAPICall, this.context, signUp, failure);
        return {};
      });
    // There is no response if a later request has overtaken this one. Going on would put the
    // questions of the earlier occupation in place of those chosen last.
    if (!reply) return;
    const questions = questionsOf(occupation, reply);
    this.form.set({ questions });
    this.setState({ isStuck: !questions });
  };

  /** Loads a missing list again when the customer opens it. */
  onOpenOccupations = () => {
    if (this.state.occupations?.length === 0) void this.loadOccupations();
  };

  chooseOccupation = ({ OCCUPNAME = '', OCCUPID }: Occupation) => {
    // The name and id are stored even if the questions stay. Before the first choice, for example,
    // the questions for 'Employed' are shown: choosing 'Employed' then keeps what has been typed,
    // while choosing another occupation empties the details and the income.
    this.form.set({ occupation: OCCUPNAME, occupId: OCCUPID });
    // Keep the answers unless the questions change.
    if (this.entries.questions?.occupation === OCCUPNAME) return;
    // The questions have to go along with the answers: their absence brings back the placeholder
    // and keeps `signUp` from registering until the new ones are there.
    this.form.set({ ...noDetails, annualIncome: '', incomeID: '', questions: undefined });
    // Passes the name on, as the state may not yet hold the new occupation at this point.
    void this.loadQuestions(OCCUPNAME);
  };

  onSignUp = () => this.once(this.signUp);

  signUp = async () => {
    // Checked even if the questions are missing, so that the errors of the other fields show at
    // the same press.
    const isComplete = this.form.check();
    const { questions } = this.entries;
    if (isComplete && questions) {
      await this.complete();
      return;
    }
    this.showErrors();
    // A form without errors gets here too if its questions are missing. Nothing is registered
    // then, as the customer hasn't seen what is asked about the occupation.
    if (!questions) await this.loadQuestions();
  };

  /** Scrolls to the first errors, as the button is far below the first fields. */
  showErrors() {
    const part = firstWrongPart(this.state.form);
    if (part) this.page.current?.scrollTo(this.parts[part].current);
  }

  complete = async () => {
    const { makeAPICall, navigation, signUp } = this.props;
    try {
      const registration = registrationOf(customerOf(signUp), this.entries, signUp.pword ?? '');
      // Once a registration has been accepted, a repeated call sends no second one but goes on to
      // the sign-in. This is what makes `complete` repeatable after a failed sign-in.
      const registered = await register(makeAPICall, signUp, registration);
      // A customer who has left the page is signed in only on returning to it.
      if (makeAPICall.visits?.isAway || isChanged(signUp, registration)) {
        this.context.ShowToast({ message: registeredText(signUp, registration) });
      }
      await signInRegistered(makeAPICall, this.context, signUp, registered);
      // Navigates from the callback, so that the flag is set in the context before the next page
      // opens.
      this.context.setContext({ showTouchId: true }, () =>
        navigation.navigate('SendMoneyForRegUser'),
      );
    } catch (failure) {
      explain(makeAPICall, this.context, signUp, failure);
    }
  };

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
          pairsFrom={640}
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
    // The label is also the value stored in the form, so a translated label would change the
    // entry; the parameter's type restricts it to the two words.
    const choice = (label: 'Male' | 'Female') => ({
      label,
      isChosen: gender.value === label,
      onChoose: () => set({ gender: label }),
    });
    return (
      <Fields pairsFrom={640} style={styles.person}>
        <DateField
          label={messages.DATE_OF_BIRTH}
          autoComplete="bday"
          value={field('dob').value}
          error={field('dob').error}
          maximumDate={latestBirthDate()}
          onChange={(dob) => set({ dob })}
          onSubmitEditing={this.onSignUp}
        />
        <View>
          <ChoiceButtons
            question={messages.GENDER}
            error={gender.error}
            errorId="gender_error"
            choices={[choice(messages.MALE), choice(messages.FEMALE)]}
          />
          <FieldNote id="gender_error" error={gender.error} />
        </View>
      </Fields>
    );
  }
}

// Separates the gender from the date of birth when one is below the other.
const styles = StyleSheet.create({ person: { alignItems: 'flex-end', rowGap: 16 } });

/**
 * The step is rendered with what `RequireSignUp` passes on, `signUp` among it. The password is
 * required because `complete` builds the registration from it and would otherwise fall back to an
 * empty one.
 */
const PersonalDetailPage = (props: PageProps) => (
  <RequireSignUp {...props} needsPassword>
    {(step) => <PersonalDetail {...props} {...step} />}
  </RequireSignUp>
);

export default hocComponentFetcherWithLoader()(PersonalDetailPage);
