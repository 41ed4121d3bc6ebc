import { StyleSheet, View } from 'react-native';
import { Step } from '#/receipts/TransferSteps';
import { AppText } from '#/ui/AppText';
import { fontSizes } from '#/ui/styles/palette';

/** The steps for wiring the money: print the form, and take it to the customer's own bank. */
export const WireSteps = ({ printing }: { printing: string }) => (
  <View style={styles.steps}>
    <Step isTitleOrange glyph="pdf" title="Step1" text={printing} />
    <Step
      isTitleOrange
      glyph="strategy"
      title="Step2"
      text="Visit your local branch along with the print out and initiate a wire transfer to Quorlan Bank’s correspondent bank account."
    />
  </View>
);

interface NoteProps {
  title?: string;
  trackingNumber?: string;
  /** How the text refers to the recipient, such as "the beneficiary". */
  recipient: string;
}

/** Asks the customer to quote the tracking number, without which the money can't be credited. */
export const NumberNote = ({ title, trackingNumber = '', recipient }: NoteProps) => (
  <View style={styles.note}>
    {title && <AppText style={styles.title}>{title}</AppText>}
    <AppText style={styles.text}>
      {`Please ensure that the tracking number for this transaction, ${trackingNumber} is mentioned in the “payment reference/additional information/payment details for beneficiary’s bank” field. This is critical for ${recipient} to get appropriate credit into his account.`}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  steps: { gap: 20 },
  note: { gap: 8, padding: 16, backgroundColor: '#fcf2ec' },
  title: {
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: '#e9d5c8',
    fontSize: fontSizes.body,
    fontStyle: 'italic',
  },
  text: { fontSize: fontSizes.information, lineHeight: 20 },
});
