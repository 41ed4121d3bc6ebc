/*
 * Asks one Yes/No question in a popup and hands the answer to the host. Choosing an option only
 * stores it; submitting either reports that the answer is missing or calls both callbacks. The
 * popup never hides itself: it shows for as long as the host keeps `visible` true.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { CaptionedInfoTip } from '#/ui/CaptionedInfoTip';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { PopupCard } from '#/ui/PopupCard';
import { RadioButtons } from '#/ui/RadioButtons';
import { commonStyles } from '#/ui/styles/commonStyles';
import { fontSizes, palette } from '#/ui/styles/palette';

/** "Y" when most of the customer's income comes from cash-intensive work. */
type RiskRateValue = 'Y' | 'N';

interface Props {
  /**
   * While this is false nothing renders, but the state survives as long as the component stays
   * mounted, so an earlier answer is still selected when the popup shows again.
   */
  visible: boolean;
  measure?: Measure;
  /** Called when the customer has answered. The host must then hide the popup. */
  onPressClose: (change: { riskRatingFlag: false }) => void;
  /** Called with the answer. The misspelling is intentional. */
  accountVerify: (result: { sucessfulVerify: true; riskRateValue: RiskRateValue }) => void;
}

/** Asks whether most of the customer's income comes from cash-intensive work. */
export function RiskRatingPopup({ visible, measure, onPressClose, accountVerify }: Props) {
  // Starts undefined, so neither option is preselected and the customer has to choose one.
  const [answer, setAnswer] = useState<RiskRateValue>();
  const [isMissing, setMissing] = useState(false);
  // This has to stay below the hooks, as React needs the same hooks to run on every render.
  if (!visible) return null;

  const choose = (value: RiskRateValue) => {
    setAnswer(value);
    // Choosing either option removes the error at once, without waiting for the next submit.
    setMissing(false);
  };
  const submit = () => {
    // Both answers are non-empty strings, so "N" passes this check and only a missing choice fails
    // it.
    if (!answer) {
      setMissing(true);
      return;
    }
    // The host is told to hide the popup before it gets the answer. `answer` belongs to this
    // render, so hiding can't lose it.
    onPressClose({ riskRatingFlag: false });
    accountVerify({ sucessfulVerify: true, riskRateValue: answer });
  };

  return (
    <PopupCard measure={measure} title={messages.RISK_RATING_POPUP_HEADING}>
      <View style={styles.question}>
        <AppText style={[commonStyles.textStyle, styles.questionText]}>{QUESTION}</AppText>
        <CaptionedInfoTip
          headerTxt={messages.RISK_RATE_TOOLTIP_HEADER}
          OptionsField={messages.RISK_RATE_TOOLTIP}
          footerTxt={messages.RISK_RATE_TOOLTIP_FOOTER}
        />
      </View>
      <RadioButtons
        isHorizontal
        accessibilityLabel={QUESTION}
        options={answers}
        value={answer}
        onPress={choose}
        error={isMissing ? MISSING : undefined}
        errorId="risk_error"
      />
      {isMissing && (
        <AppText nativeID="risk_error" role="alert" style={styles.error}>
          {MISSING}
        </AppText>
      )}
      <OrangeGradientButton
        nativeID="remitter_account_verification_next"
        containerStyle={styles.submit}
        onPress={submit}
      >
        Submit
      </OrangeGradientButton>
    </PopupCard>
  );
}

/**
 * Goes both to the radio buttons and to the visible alert, whose `nativeID` must match their
 * `errorId`.
 */
const MISSING = 'Please select Yes or No for cash intensive occupation or profession.';

const QUESTION =
  'Does the majority of your income come from cash intensive occupations / professions?';

/**
 * `as const` keeps the values as the types "Y" and "N" instead of `string`, so they fit what
 * `choose` accepts.
 */
const answers = [
  { label: 'Yes', value: 'Y' },
  { label: 'No', value: 'N' },
] as const;

const styles = StyleSheet.create({
  question: { flexDirection: 'row', gap: 10, marginBottom: 18 },
  questionText: { flex: 1 },
  error: { marginTop: 14, color: palette.error, fontSize: fontSizes.information },
  submit: { alignSelf: 'center', minWidth: 160, marginTop: 24 },
});
