import { StyleSheet } from 'react-native';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { PopupCard } from '#/ui/PopupCard';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  measure: Measure;
  dismissPopup: () => void;
  submit: () => void;
}

/** Tells the customer that a payment gateway comes next. It shows for as long as it is mounted. */
export const RedirectionPopup = ({ measure, dismissPopup, submit }: Props) => (
  <PopupCard measure={measure} accessibilityLabel="Online payment" onClose={dismissPopup}>
    <AppText style={styles.tip}>
      <AppText style={styles.label}>Tip :</AppText> Please use an account held by you to fund this
      transfer for a hassle free experience.
    </AppText>
    <AppText style={styles.message}>{messages.PAYMENT_REDIRECTION_NOTE}</AppText>
    <OrangeGradientButton containerStyle={styles.ok} onPress={submit}>
      OK
    </OrangeGradientButton>
  </PopupCard>
);

const styles = StyleSheet.create({
  tip: { fontSize: fontSizes.body, color: palette.darkBlue },
  label: { fontWeight: 'bold', color: palette.text },
  message: { marginTop: 12, fontSize: fontSizes.body },
  ok: { alignSelf: 'center', minWidth: 160, marginTop: 24 },
});
