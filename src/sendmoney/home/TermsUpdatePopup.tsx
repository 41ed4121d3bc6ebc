/*
 * Shows the card that asks for the acceptance of updated terms, with a link to them, a check box
 * and a "Submit" button. The parent owns the state of the box and changes it through
 * `toggleCheck`, while the card itself remembers only that "Submit" was pressed. Both exported
 * popups render the same `Terms` and differ only in the backdrop.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Measure } from '#/core/measure';
import { openUrl } from '#/core/platform/openUrl';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { CheckBox } from '#/ui/CheckBox';
import { OrangeButton } from '#/ui/OrangeButton';
import { PopupCard } from '#/ui/PopupCard';
import { commonStyles } from '#/ui/styles/commonStyles';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  /** Shown above the link to the terms. */
  description: string;
  measureWidth?: Measure;
  /** Whether the terms are accepted. */
  checkButton: boolean;
  toggleCheck: () => void;
  /**
   * Runs on every press of "Submit", even while `checkButton` is false, so the parent has to look
   * at that before it takes the terms as accepted.
   */
  onSubmit: () => void;
}

/** Asks for the acceptance of new terms in the phone app. "Submit" is the only way out. */
export const TermsUpdatePopup = (props: Props) => <Terms {...props} />;

/** The same for the browser, without dimming the page. */
export const TermsUpdatePopupWeb = (props: Props) => <Terms {...props} backdropOpacity={0} />;

const handleRedirect = () => openUrl(webPages.terms);

function Terms({
  description,
  measureWidth,
  checkButton,
  toggleCheck,
  onSubmit,
  backdropOpacity,
}: Props & { backdropOpacity?: number }) {
  // Stays true after the first press, until the popup is unmounted.
  const [isSubmitted, setSubmitted] = useState(false);
  // Derived on each render: nothing shows before the first press, checking the box clears the
  // error at once, and unchecking it brings the error back.
  const error = isSubmitted && !checkButton ? messages.TERMS_AND_CONDITIONS_ERROR1 : undefined;
  const submit = () => {
    setSubmitted(true);
    onSubmit();
  };
  // The error text stays mounted while it is empty, so that its live region can announce a later
  // error. `errorId` below has to match its `nativeID`.
  return (
    <PopupCard
      measure={measureWidth}
      title="Terms & Conditions Update"
      backdropOpacity={backdropOpacity}
      contentStyle={styles.content}
      footer={
        <>
          <AppText nativeID="terms_error" aria-live="polite" style={styles.error}>
            {error}
          </AppText>
          <OrangeButton containerStyle={styles.submit} onPress={submit}>
            Submit
          </OrangeButton>
        </>
      }
    >
      <AppText style={commonStyles.textStyle}>{description}</AppText>
      <AppText style={styles.link} accessibilityRole="link" onPress={handleRedirect}>
        Updated Terms & Conditions
      </AppText>
      <CheckBox
        isChecked={checkButton}
        onClick={toggleCheck}
        error={error}
        errorId="terms_error"
        rightTextView={
          <AppText style={commonStyles.textStyle}>
            I have read, understood and accept the applicable terms and conditions referred to
            above.
          </AppText>
        }
      />
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  content: { gap: 18 },
  link: {
    paddingVertical: 4,
    alignSelf: 'center',
    color: palette.orange,
    fontSize: fontSizes.body,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
  },
  error: { marginBottom: 8, color: palette.error, fontSize: fontSizes.information },
  submit: { alignSelf: 'center', minWidth: 160 },
});
