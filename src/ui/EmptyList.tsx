import { StyleSheet } from 'react-native';
import type { LoadedList } from '#/core/screen/loadList';
import { AppText } from './AppText';
import { RetryNotice } from './RetryNotice';
import { fontSizes } from './styles/palette';

interface Props {
  list: LoadedList<unknown>;
  /** Shown if there are no rows. */
  text: string;
  onTryAgain: () => void;
}

/** Shown in place of a list without rows. Offers a retry if loading has failed. */
export function EmptyList({ list: { rows, hasFailed }, text, onTryAgain }: Props) {
  if (hasFailed && !rows?.length) return <RetryNotice onPress={onTryAgain} />;
  return (
    rows && (
      <AppText aria-live="polite" style={styles.text}>
        {text}
      </AppText>
    )
  );
}

const styles = StyleSheet.create({
  text: { paddingVertical: 48, textAlign: 'center', fontSize: fontSizes.body },
});
