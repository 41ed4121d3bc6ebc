/*
 * Builds the parts that the result pages share. ResultNotice centres a mark above whatever it is
 * given, and RefusedNotice fills that frame with the refusal text, two buttons and
 * FixedRupeeAlert. Nothing here loads data or holds state: the pages pass in finished text and
 * handlers. The shared text styles are exported so that other notices match.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FixedRupeeAlert } from '#/sendmoney/FixedRupeeAlert';
import { AppText } from '#/ui/AppText';
import { StandaloneButton } from '#/ui/StandaloneButton';
import { ResultMark } from '#/ui/ResultMark';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  isGood: boolean;
  children: ReactNode;
}

/** Shows the result of a payment: a clear mark, with the details below. */
export const ResultNotice = ({ isGood, children }: Props) => (
  <View style={styles.notice}>
    <ResultMark isGood={isGood} />
    {children}
  </View>
);

interface RefusedProps {
  amount: string;
  /**
   * The name as customers read it, such as "iDEAL", and not the stored key "ideal"; it goes into
   * the sentence unchanged.
   */
  gateway: string;
  refund: string;
  /**
   * The pages repeat the transfer here, and a refusal of that attempt can appear in the
   * FixedRupeeAlert below the buttons.
   */
  onRetry: () => void;
  onStartAnother: () => void;
}

/** Explains that a payment failed, and what happens to the money. */
export const RefusedNotice = ({
  amount,
  gateway,
  refund,
  onRetry,
  onStartAnother,
}: RefusedProps) => (
  <ResultNotice isGood={false}>
    <AppText style={resultStyles.text}>
      The transfer of <AppText style={resultStyles.strong}>{amount}</AppText> on {gateway} was{' '}
      {'unsuccessful '}
    </AppText>
    <AppText style={[resultStyles.text, styles.refund]}>{refund}</AppText>
    <ResultButton onPress={onRetry}>Retry Payment</ResultButton>
    <ResultButton onPress={onStartAnother}>Start Another Transfer</ResultButton>
    <FixedRupeeAlert />
  </ResultNotice>
);

/** For customers who open a result page without a payment, or with one that is out of date. */
export const NoPayment = ({ onPressTransactions }: { onPressTransactions: () => void }) => (
  <>
    <AppText role="heading" style={resultStyles.text}>
      There is no payment to show here.
    </AppText>
    <ResultButton onPress={onPressTransactions}>My Transactions</ResultButton>
  </>
);

interface ButtonProps {
  children: string;
  onPress: () => void;
}

export const ResultButton = ({ children, onPress }: ButtonProps) => (
  <StandaloneButton nativeID="make_another_transaction" onPress={onPress}>
    {children}
  </StandaloneButton>
);

export const resultStyles = StyleSheet.create({
  card: { padding: 24 },
  text: { fontSize: fontSizes.subtitle, textAlign: 'center' },
  strong: { fontWeight: 'bold' },
});

/**
 * `refund` follows `resultStyles.text` in the style array, so its smaller font size wins while the
 * centring stays.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 20 },
  refund: { fontSize: fontSizes.body, color: palette.rejectText },
});
