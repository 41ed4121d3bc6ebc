/*
 * Draws a heading with an edit button beside it, then the label and value pairs in the order
 * given. One `onEdit` serves the whole section, so entries made in different places belong in
 * separate sections. It keeps no state.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import editPicture from '#/assets/images/edit.png';
import { AnalyticsTouchable } from './AnalyticsTouchable';
import { AppText } from './AppText';
import { breakableEmail } from './breakableEmail';
import { fontSizes, palette } from './styles/palette';

interface Props {
  /**
   * Also names the edit button, as in "Change: Address", which tells the buttons of several
   * sections apart for screen readers.
   */
  title: string;
  /**
   * Labels are the React keys, so they must be unique within a section. A row without a value
   * still shows its label.
   */
  rows: readonly (readonly [label: string, value?: string])[];
  /** Returns to where this was entered. */
  onEdit: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The entries from one page of a form, for review before they are sent. */
export const SummarySection = ({ title, rows, onEdit, style }: Props) => (
  <View style={[styles.section, style]}>
    <View style={styles.head}>
      <AppText role="heading" aria-level={2} style={styles.title}>
        {title}
      </AppText>
      <AnalyticsTouchable
        accessibilityLabel={`Change: ${title}`}
        style={styles.button}
        hitSlop={12}
        onPress={onEdit}
      >
        <Image source={editPicture} style={styles.edit} />
      </AnalyticsTouchable>
    </View>
    {rows.map(([label, value]) => (
      <View key={label}>
        <AppText style={styles.label}>{label}</AppText>
        <AppText style={styles.value}>{breakableEmail(value)}</AppText>
      </View>
    ))}
  </View>
);

/**
 * The title's `flex: 1` pushes the button to the far edge and makes a long title wrap before it.
 * The button measures 26, the picture's 18 plus 4 of padding on each side, and `hitSlop` extends
 * that to at most 50.
 */
const styles = StyleSheet.create({
  section: { gap: 12, marginBottom: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontSize: fontSizes.subtitle, color: palette.orange },
  button: { padding: 4 },
  edit: { width: 18, height: 18 },
  label: { fontSize: fontSizes.note, color: palette.noteText },
  value: { fontSize: fontSizes.body },
});
