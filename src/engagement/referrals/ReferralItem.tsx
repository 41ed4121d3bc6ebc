/*
 * Renders one row of the invitation list: the friend's address, the day of the invitation and two
 * progress lines built by `Status`. The row holds no state; what it shows follows from the flags
 * of the referral it is given. `isAwaited` decides on the reminder button, so a row in which
 * neither flag is "N" has none, and a press goes to the parent through `onRemind`.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { getParsedDate } from '#/ui/dateFormat';
import { breakableEmail } from '#/ui/breakableEmail';
import { fontSizes } from '#/ui/styles/palette';
import { WhiteButton } from '#/ui/WhiteButton';
import type { Referral } from './referralRequests';
import { isAwaited } from './referralRows';

interface Props {
  referral: Referral;
  /**
   * Takes no argument, since the parent has already bound it to this row's referral.
   */
  onRemind: () => Promise<void>;
}

/** An invited friend, with the status of their registration and transaction. */
export const ReferralItem = ({ referral, onRemind }: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <AppText style={styles.email}>{breakableEmail(referral.REFEMAIL)}</AppText>
      <AppText style={styles.text}>Referral sent on {getParsedDate(referral.REFDATE)}</AppText>
      <Status label="Registration Status:" flag={referral.REGISTERED_FLAG} />
      <Status label="Transaction Completion Status:" flag={referral.REM_FLAG} />
    </View>
    {isAwaited(referral) && (
      <WhiteButton
        accessibilityLabel={`Send Reminder to ${referral.REFEMAIL}`}
        containerStyle={styles.button}
        onPress={onRemind}
      >
        Send Reminder
      </WhiteButton>
    )}
  </View>
);

/**
 * Turns a flag into words and a colour: "Y" gives a green "Done", "N" an amber "Pending". The
 * result is nested inside the label's text, so the two flow and wrap as one sentence.
 */
const Status = ({ label, flag }: { label: string; flag?: string }) => (
  <AppText style={styles.text}>
    {label}{' '}
    <AppText style={flag === 'N' ? styles.pending : styles.done}>
      {flag === 'Y' ? 'Done' : 'Pending'}
    </AppText>
  </AppText>
);

const styles = StyleSheet.create({
  // Wraps the button below the texts if there is no room beside them.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#e9e9e9',
  },
  texts: { flexGrow: 3, flexShrink: 1, flexBasis: 280, gap: 6 },
  email: { fontSize: fontSizes.body, fontWeight: 'bold' },
  text: { fontSize: fontSizes.information },
  pending: { color: '#edbd42', fontWeight: 'bold' },
  done: { color: '#4da831', fontWeight: 'bold' },
  button: { flexGrow: 1, flexBasis: 200 },
});
