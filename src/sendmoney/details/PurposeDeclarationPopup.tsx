/*
 * Collects the answers to the property declaration and hands them over once they pass
 * `declarationError`. The answers live in the component's state while the popup is open: they are
 * filled from the app context after mounting, changed through `answer`, and written back to the
 * context only by a successful submit. Closing the popup therefore drops any changes. The popup
 * never hides itself; the host unmounts it.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { CheckBox } from '#/ui/CheckBox';
import { getParsedDate } from '#/ui/dateFormat';
import { OrangeButton } from '#/ui/OrangeButton';
import { PopupCard } from '#/ui/PopupCard';
import { RadioButtons } from '#/ui/RadioButtons';
import { fontSizes, palette } from '#/ui/styles/palette';
import { declarationError, type DeclarationAnswers } from './purposeDeclaration';

interface Props {
  measure?: Measure;
  onClose: () => void;
  /** Called once the answers are complete and in the app context. The host closes the popup. */
  submitDeclaration: (answers: DeclarationAnswers) => unknown;
}

/**
 * `showError` only says that the last submit failed. The message is worked out from the current
 * answers in each render, so it changes, or disappears, while the customer corrects them.
 */
interface State {
  answers: DeclarationAnswers;
  showError: boolean;
}

/**
 * The value 0 is a real answer, so code that looks for a missing answer must compare with
 * undefined instead of testing for a falsy value.
 */
const residencies = [
  { value: 0, label: 'a non-resident Indian(NRI) having Indian passport' },
  {
    value: 1,
    label: 'an Overseas Citizen of India(OCI) under foreign exchange regulations of India',
  },
] as const;

const properties = [
  { value: 0, label: 'Residential' },
  { value: 1, label: 'Commercial' },
] as const;

/**
 * Each question is both the visible text and the label of its radio buttons, so screen readers
 * announce the same words.
 */
const residencyQuestion = 'I confirm that currently I am :';
const propertyQuestion =
  'Type of immovable property proposed to be acquired for which remittance is being sent :';

/** The declaration for customers who buy property with the money. It's open while mounted. */
export class PurposeDeclarationPopup extends Component<Props, State> {
  static override contextType = AppContext;
  /**
   * Only gives the type. Without `declare`, the compiled class could define a field here that
   * overwrites the context set by React.
   */
  declare context: AppContextValue;

  /**
   * Worked out once per mount, so the date doesn't change while the popup is open.
   */
  today = getParsedDate(new Date());

  override state: State = { answers: {}, showError: false };

  override componentDidMount() {
    // Restores the answers when the customer comes back to change the transfer.
    const { selectedRadioBtnState, selectedRemittance } = this.context;
    // The first of these has no control in this popup. It is carried along so that submitting
    // passes it on unchanged.
    const { isCheckedTermsAndCondtions, isCheckedSecondTermsAndCondtions } = this.context;
    this.answer({
      selectedRadioBtnState,
      selectedRemittance,
      isCheckedTermsAndCondtions,
      isCheckedSecondTermsAndCondtions,
    });
  }

  /**
   * Merges into the latest state, so an answer keeps the others, even if several updates are
   * batched.
   */
  answer(answer: DeclarationAnswers) {
    this.setState(({ answers }) => ({ answers: { ...answers, ...answer } }));
  }

  /**
   * A box that was never ticked is undefined, which this turns into true.
   */
  onPressVouch = () =>
    this.answer({
      isCheckedSecondTermsAndCondtions: !this.state.answers.isCheckedSecondTermsAndCondtions,
    });

  onPressSubmit = () => {
    const { answers } = this.state;
    const showError = Boolean(declarationError(answers));
    // Also clears the message of an earlier attempt when the answers are now complete.
    this.setState({ showError });
    if (showError) return undefined;
    // Comes before the call to the host, which is promised that the answers are already in the
    // context.
    this.context.setContext(answers);
    return this.props.submitDeclaration(answers);
  };

  override render() {
    const { measure, onClose } = this.props;
    const { showError, answers } = this.state;
    return (
      <PopupCard
        measure={measure}
        title="Declaration"
        onClose={onClose}
        footer={
          <>
            <AppText accessibilityLiveRegion="polite" style={styles.error}>
              {showError && declarationError(answers)}
            </AppText>
            <OrangeButton onPress={this.onPressSubmit}>Submit</OrangeButton>
          </>
        }
      >
        <AppText style={styles.text}>{`Date : ${this.today}`}</AppText>
        <View style={styles.question}>
          <AppText style={styles.text}>{residencyQuestion}</AppText>
          <RadioButtons
            accessibilityLabel={residencyQuestion}
            options={residencies}
            value={answers.selectedRadioBtnState}
            onPress={(selectedRadioBtnState) => this.answer({ selectedRadioBtnState })}
          />
        </View>
        <View style={styles.question}>
          <AppText style={styles.text}>{propertyQuestion}</AppText>
          <RadioButtons
            accessibilityLabel={propertyQuestion}
            options={properties}
            value={answers.selectedRemittance}
            onPress={(selectedRemittance) => this.answer({ selectedRemittance })}
          />
        </View>
        <AppText style={styles.text}>{messages.KINDLY_NOTE_DECLARE}</AppText>
        <CheckBox
          style={styles.vouch}
          isChecked={Boolean(answers.isCheckedSecondTermsAndCondtions)}
          onClick={this.onPressVouch}
          isTextPressed
          rightTextView={
            <AppText style={styles.text}>{messages.KINDLY_NOTE_SECOND_DECLARE}</AppText>
          }
        />
      </PopupCard>
    );
  }
}

const styles = StyleSheet.create({
  text: { fontSize: fontSizes.body, lineHeight: 22 },
  vouch: { marginTop: 16 },
  question: { gap: 14, marginVertical: 20 },
  error: { marginBottom: 8, color: palette.error, fontSize: fontSizes.information },
});
