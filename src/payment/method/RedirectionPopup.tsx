/*
 * Tells the customer that a redirection follows, with a tip on which account to use. OK calls
 * `submit` and closing the dialog calls `dismissPopup`; the two are separate, and the component
 * holds no state of its own.
 */
import { StyleSheet } from 'react-native';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { AlertDialog } from '#/ui/AlertDialog';
import { commonStyles } from '#/ui/styles/commonStyles';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  measure: Measure;
  dismissPopup: () => void;
  /**
   * Runs on OK alone, without `dismissPopup`, so the owner decides when the popup goes away.
   */
  submit: () => void;
}

/** Announces the redirection to a payment gateway. Render it only while it should be open. */
export const RedirectionPopup = ({ measure, dismissPopup, submit }: Props) => (
  <AlertDialog measure={measure} text={<Tip />} onClose={dismissPopup}>
    <OrangeGradientButton onPress={submit}>OK</OrangeGradientButton>
  </AlertDialog>
);

/**
 * The label is nested inside the tip's text so that both flow as one paragraph.
 */
const Tip = () => (
  <>
    <AppText style={styles.tip}>
      <AppText style={styles.label}>Tip :</AppText> Please use an account held by you to fund this
      transfer for a hassle free experience.
    </AppText>
    <AppText style={commonStyles.textStyle}>{messages.PAYMENT_REDIRECTION_NOTE}</AppText>
  </>
);

const styles = StyleSheet.create({
  tip: { fontSize: fontSizes.body, color: palette.darkBlue },
  label: { fontWeight: 'bold', color: palette.text },
});
