/*
 * Shows a range of rows between a Previous and a Next button. It keeps no page itself: a press
 * hands the neighbouring page to onChange, and the text moves on once the caller passes that page
 * back.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { BaseButton } from './BaseButton';
import { fontSizes, palette } from './styles/palette';

interface Props {
  /** Counted from 0. */
  page: number;
  pageSize: number;
  /** The number of rows on all pages. */
  total: number;
  onChange: (page: number) => void;
}

export function Pager({ page, pageSize, total, onChange }: Props) {
  // The last page may be partly filled: with 25 rows, 10 to a page, page 2 gives min(30, 25) = 25,
  // so the text reads 21–25 of 25 and Next is disabled.
  const last = Math.min((page + 1) * pageSize, total);
  const button = (label: string, target: number, disabled: boolean) => (
    <BaseButton
      disabled={disabled}
      onPress={() => onChange(target)}
      containerStyle={styles.button}
      style={[styles.label, disabled && styles.disabledLabel]}
    >
      {label}
    </BaseButton>
  );
  return (
    <View style={styles.pager}>
      {button('Previous', page - 1, page === 0)}
      <AppText aria-live="polite" style={styles.place}>
        {page * pageSize + 1}–{last} of {total}
      </AppText>
      {button('Next', page + 1, last === total)}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  button: { minHeight: 44, paddingHorizontal: 12, justifyContent: 'center' },
  label: { color: palette.orange, fontWeight: 'bold', fontSize: fontSizes.information },
  disabledLabel: { color: palette.disabledText },
  place: { minWidth: 96, textAlign: 'center', fontSize: fontSizes.information },
});
