import { StyleSheet } from 'react-native';
import type { LoadedList } from '#/core/screen/loadList';
import { AppText } from './AppText';
import { RetryNotice } from './RetryNotice';
import { fontSizes } from './styles/palette';

interface Props {
  list: LoadedList<unknown>;
  /** What it means that there are none. */
  text: string;
  onTryAgain: () => void;
}

/** Stands in the place of a list that has nothing to show; one that did not come can be asked for again. */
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
