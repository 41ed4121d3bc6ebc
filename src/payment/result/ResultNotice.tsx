import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { LoneButton } from '#/ui/LoneButton';
import { ResultMark } from '#/ui/ResultMark';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  isGood: boolean;
  children: ReactNode;
}

/** What became of a payment: a mark that can be read at a glance, and what belongs to it. */
export const ResultNotice = ({ isGood, children }: Props) => (
  <View style={styles.notice}>
    <ResultMark isGood={isGood} />
    {children}
  </View>
);

interface RefusedProps {
  amount: string;
  gateway: string;
  refund: string;
  onRetry: () => void;
  onStartAnother: () => void;
}

/** Tells that a payment did not go through, and what becomes of the money. */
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
  </ResultNotice>
);

/** For who comes to a result without a payment, or comes back to it when it no longer counts. */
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
  <LoneButton nativeID="make_another_transaction" onPress={onPress}>
    {children}
  </LoneButton>
);

export const resultStyles = StyleSheet.create({
  card: { padding: 24 },
  text: { fontSize: fontSizes.subtitle, textAlign: 'center' },
  strong: { fontWeight: 'bold' },
});

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 20 },
  refund: { fontSize: fontSizes.body, color: palette.rejectText },
});
