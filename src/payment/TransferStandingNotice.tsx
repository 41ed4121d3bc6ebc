import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { announceChanges } from '#/ui/announceChanges';
import { fontSizes, palette } from '#/ui/styles/palette';

const texts = {
  underway: 'Your transfer is being registered.',
  notSent: 'This transfer was not sent.',
  opening:
    'Your transfer is registered. The payment page is opening. If it does not appear, please try again.',
  registered: 'Your transfer is registered.',
  registeredBefore:
    'Your last transfer is registered. Please check its status before you send it again.',
  unknownBefore:
    'We do not know yet whether your last transfer is registered. Please check before you send it again.',
  sentBefore:
    'This transfer has already been sent. Please check its status before you send it again.',
  unpaid:
    'Your transfer is registered but has not been paid. Please try again, or pay another way.',
  toPayByHand: 'Your transfer is registered. The payment instructions are in its receipt.',
  unknown:
    'We could not find out whether your transfer was registered. Please check before you send it again.',
};

/** The state of a transfer that the customer has tried to send. */
export type Standing = keyof typeof texts;

interface Props {
  standing: Standing;
  onPressTransactions: () => void;
  /** Opens the page where a transfer that wasn't sent can be tried again. */
  onPressBack?: () => void;
}

/** Tells the customer the state of a transfer, and where to look it up or try again. */
export const TransferStandingNotice = ({ standing, onPressTransactions, onPressBack }: Props) =>
  announceChanges(
    <View role="alert" style={noticeStyles.notice}>
      <AppText style={noticeStyles.text}>{texts[standing]}</AppText>
      {standing === 'notSent' ? (
        <AppText style={noticeStyles.text}>
          <AppText style={noticeStyles.link} onPress={onPressBack}>
            Go back
          </AppText>{' '}
          to try again, or cancel it.
        </AppText>
      ) : (
        <AppText style={noticeStyles.text}>
          See{' '}
          <AppText style={noticeStyles.link} onPress={onPressTransactions}>
            My Transactions
          </AppText>
          .
        </AppText>
      )}
    </View>,
  );

/** For notices that the customer should read before going on. */
export const noticeStyles = StyleSheet.create({
  notice: {
    gap: 4,
    padding: 16,
    borderWidth: 1,
    borderColor: palette.orange,
    borderRadius: 8,
    backgroundColor: palette.shade,
  },
  text: { fontSize: fontSizes.body, textAlign: 'center' },
  link: { color: palette.orange, fontWeight: 'bold', textDecorationLine: 'underline' },
});
