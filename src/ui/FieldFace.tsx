import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { plainText } from './plainText';
import { fontSizes, palette } from './styles/palette';

interface FaceProps {
  label: string;
  labelId?: string;
  /** The field has the focus, or its list or calendar is open. */
  isActive: boolean;
  /** The chosen value, below the label. Without one, the label takes its place. */
  value?: ReactNode;
  /** Laid over the field. */
  children?: ReactNode;
}

/** The look of a field whose value is chosen, aligned with the fields for typing. */
export const FieldFace = ({ label, labelId, isActive, value, children }: FaceProps) => (
  <View style={[styles.field, isActive && styles.active]}>
    <AppText nativeID={labelId} style={value ? styles.raisedLabel : styles.label}>
      {label}
    </AppText>
    {plainText(value) ? <AppText style={styles.value}>{value}</AppText> : value}
    {children}
  </View>
);

interface NoteProps {
  id?: string;
  error?: string;
  /** Shown while there is no error. */
  hint?: string;
}

/** The line below a `FieldFace`. */
export const FieldNote = ({ id, error, hint }: NoteProps) => (
  <AppText
    nativeID={id}
    accessibilityLiveRegion="polite"
    style={[styles.note, error && styles.error]}
  >
    {error ?? hint}
  </AppText>
);

const styles = StyleSheet.create({
  field: {
    justifyContent: 'flex-end',
    minHeight: 70,
    paddingTop: 18,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: palette.fieldBorder,
  },
  active: { borderColor: palette.darkBlue },
  label: { paddingRight: 32, fontSize: fontSizes.body, color: '#AAA' },
  raisedLabel: { marginBottom: 4, fontSize: fontSizes.note },
  value: { flexShrink: 1, fontSize: fontSizes.body },
  note: { minHeight: 18, fontSize: 13, lineHeight: 18 },
  error: { color: palette.error },
});
