/*
 * Shows the personal details as facts or as fields, and loads what the occupation fields need. The
 * list of occupations is kept in state here, while the questions about the chosen one are stored
 * in the parent's form, next to the answers. Mounting, choosing, cancelling and newly saved values
 * all lead to `loadQuestions`, which skips the request if the form already has the right
 * questions. Saving checks the entries first and calls the parent only if there are no errors.
 */
import { Component } from 'react';
import { tryAsk } from '#/core/screen/ask';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { messages } from '#/core/tables/messages';
import { rowsOf } from '#/core/transport/rows';
import {
  detailNames,
  noDetails,
  noQuestions,
  questionsOf,
} from '#/onboarding/personalDetails/occupation';
import { OccupationFields } from '#/onboarding/personalDetails/OccupationFields';
import { Fields } from '#/ui/Fields';
import { ReadOnlyField } from '#/ui/ReadOnlyField';
import { Fact, Facts } from '../Facts';
import { buttonIds, CardButtons, type Editing } from '../ProfileCard';
import { occupationData, type Occupation, type ProfileDetails } from '../profileRequests';
import { occupationErrors } from './occupationErrors';
import type { ProfileForm, ProfileValues } from './profileValues';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall'>, Editing {
  profile: ProfileDetails;
  values: ProfileValues;
  /** The values that the bank has. */
  saved: ProfileValues;
  form: ProfileForm;
}

interface State {
  /** Undefined while loading. */
  occupations?: Occupation[];
  /** The questions about the occupation failed to load. */
  isStuck: boolean;
}

/**
 * Not an empty string, so a fact with this caption passes the check for a caption and is drawn.
 */
const NO_BREAK_SPACE = '\u00a0';

/** The customer's personal details, of which only the occupation and the income can be edited. */
export class ProfileInformation extends Component<Props, State> {
  override state: State = { isStuck: false };

  questions = new LatestRequest(this.props.makeAPICall);

  override componentDidMount() {
    void this.loadOccupations();
    void this.loadQuestions(this.props.values.occupation);
  }

  override componentDidUpdate({ saved }: Props) {
    // An occupation that is being edited stays, and so must the questions about it.
    if (saved !== this.props.saved) void this.loadQuestions(this.props.values.occupation);
  }

  loadOccupations = async () => {
    // Back to undefined, which marks the list as loading.
    this.setState({ occupations: undefined });
    const request = occupationData('', '');
    const answer = await tryAsk(this.props.makeAPICall, request, { isSilent: true });
    // A failed request gives no answer, hence the optional steps here and below.
    const [list] = rowsOf(answer?.result, []);
    this.setState({ occupations: rowsOf(list?.Occupation, ['OCCUPNAME']) });
  };

  /** Loads the list again if it is empty when the customer opens it. */
  onOpenOccupations = () => {
    // Undefined doesn't equal 0, so opening the list while it loads starts no second request.
    if (this.state.occupations?.length === 0) void this.loadOccupations();
  };

  /** Loads the service's questions about an occupation. Only the latest request counts. */
  loadQuestions = async (occupation: string) => {
    const { form, values } = this.props;
    // Comes before both early returns: if the occupation is cleared, a late answer about the
    // former one must not fill in its questions.
    this.questions.discardPending();
    // The questions carry the name of their occupation, which shows whether they still fit.
    if (values.questions?.occupation === occupation) return;
    this.setState({ isStuck: false });
    // Undefined stands for questions still to come, `noQuestions` for an occupation that isn't
    // chosen.
    form.set({ questions: occupation ? undefined : noQuestions });
    if (!occupation) return;
    try {
      const request = occupationData(occupation, '');
      // Runs to the end so that a customer who comes back to the page finds the questions there.
      const answer = await this.questions.ask(request, { isSilent: true, outlivesPage: true });
      // A newer request or a discard has made this one void, so neither the form nor `isStuck` is
      // touched.
      if (!answer) return;
      const questions = questionsOf(occupation, answer);
      form.set({ questions });
      // An answer without usable questions counts as a failure, like an exception below.
      this.setState({ isStuck: !questions });
    } catch {
      this.setState({ isStuck: true });
    }
  };

  /**
   * The income, the details and the marks in `unanswered` were given for the former occupation, so
   * they are cleared with it.
   */
  onChooseOccupation = ({ OCCUPNAME = '', OCCUPID }: Occupation) => {
    const { form } = this.props;
    form.set({
      occupation: OCCUPNAME,
      occupId: OCCUPID,
      annualIncome: '',
      ...noDetails,
      unanswered: undefined,
    });
    // The name is passed on directly, since the props may still hold the former occupation.
    void this.loadQuestions(OCCUPNAME);
  };

  onCancel = () => {
    const { saved, onCancel } = this.props;
    onCancel();
    // Goes by the saved occupation, because the props may still hold the one just abandoned.
    void this.loadQuestions(saved.occupation);
  };

  onSave = async () => {
    const { values, form, onSave } = this.props;
    // For 'Employed' with an income and two captioned but empty details, neither listed in
    // `unanswered`, this returns errors for `paramName1` and `paramName2`, and nothing is sent.
    const errors = occupationErrors(values);
    form.show(errors);
    if (!Object.keys(errors).length) await onSave();
    // Without the questions, the errors don't show.
    else if (this.state.isStuck) await this.loadQuestions(values.occupation);
  };

  override render() {
    const { isEditing, onEdit } = this.props;
    return (
      <>
        {isEditing ? this.renderFields() : this.renderFacts()}
        <CardButtons
          isEditing={isEditing}
          isCancelFirst
          ids={buttonIds('contact')}
          onEdit={onEdit}
          onCancel={this.onCancel}
          onSave={this.onSave}
        />
      </>
    );
  }

  renderFacts() {
    const { profile, values } = this.props;
    const { occupation, annualIncome, questions } = values;
    return (
      <Facts>
        <Fact isLong label={messages.FIRST_NAME} value={profile.fname} />
        <Fact isLong label={messages.LAST_NAME} value={profile.lname} />
        <Fact label={messages.DATE_OF_BIRTH} value={profile.valueDate} />
        <Fact
          label={messages.GENDER}
          value={profile.gender === 'M' ? messages.MALE : messages.FEMALE}
        />
        <Fact label="Occupation" value={occupation} isMissing={!occupation} />
        <Fact label="Annual Income" value={annualIncome} isMissing={!annualIncome} />
        {detailNames.map((name, index) => {
          // Names and captions belong together by their position in the two lists.
          const value = values[name];
          // While the captions load, each value has a blank one, so that nothing moves later.
          const isComing = !questions && !this.state.isStuck && value;
          // A value still waiting for its caption gets the blank one. Otherwise the service's
          // caption is used, and a detail without any gets no row.
          const caption = isComing ? NO_BREAK_SPACE : questions?.captions[index];
          return (
            caption && <Fact isLong key={name} label={caption} value={value} isMissing={!value} />
          );
        })}
      </Facts>
    );
  }

  renderFields() {
    // The names are shown but can't be changed. Birth date and gender appear only among the facts.
    const { profile, values, form } = this.props;
    return (
      <>
        <Fields pairsFrom={768}>
          <ReadOnlyField label={messages.FIRST_NAME} value={profile.fname} />
          <ReadOnlyField label={messages.LAST_NAME} value={profile.lname} />
        </Fields>
        <OccupationFields
          form={form}
          occupations={this.state.occupations}
          isStuck={this.state.isStuck}
          isIncomeFirst
          pairsFrom={768}
          onOpen={this.onOpenOccupations}
          onChoose={this.onChooseOccupation}
          onRetry={() => void this.loadQuestions(values.occupation)}
        />
      </>
    );
  }
}
