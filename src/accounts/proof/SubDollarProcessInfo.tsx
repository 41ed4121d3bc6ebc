/*
 * Lays out fixed message texts in order: an introduction, a shaded box about the deposits, the
 * numbered steps and a closing line. It holds no state and has no controls, so the dialog or page
 * around it must offer the way out. Only the steps depend on the measure.
 */
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';
import { narrow, responsive, variants } from '#/ui/styles/responsive';

const deposits = [
  messages.TWO_DEPOSITS_POINT1,
  messages.TWO_DEPOSITS_POINT2,
  messages.TWO_DEPOSITS_POINT3,
];
/**
 * The position gives the number on screen, index 0 being "Step 1", so reordering this list
 * renumbers the steps.
 */
const steps = [messages.STEP_1, messages.STEP_2, messages.STEP_3];

/** Explains how an account is verified with two small deposits. */
export const SubDollarProcessInfo = ({ measure }: { measure: Measure }) => (
  <View style={styles.content}>
    <AppText style={styles.heading}>{messages.PROCESS_INITIATE}</AppText>
    <View style={styles.box}>
      {deposits.map((text) => (
        <AppText key={text} style={styles.text}>
          {text}
        </AppText>
      ))}
    </View>
    <AppText style={[styles.heading, styles.accent]}>{messages.THREE_STEPS}</AppText>
    <View style={responsive(styles, 'steps', measure)}>
      {steps.map((text, index) => (
        <View key={text} style={responsive(styles, 'step', measure)}>
          <AppText style={styles.label}>Step {index + 1}</AppText>
          <AppText style={styles.text}>{text}</AppText>
        </View>
      ))}
    </View>
    <AppText style={styles.heading}>{messages.LOGIN_AFTER}</AppText>
  </View>
);

/**
 * Steps share a row equally through flex 1. In the narrow column that would size them by the free
 * height instead of their text, so the narrow variant resets grow, shrink and basis.
 */
const styles = StyleSheet.create({
  content: { gap: 12 },
  heading: { fontSize: fontSizes.information, fontWeight: 'bold' },
  accent: { color: palette.orange },
  box: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: palette.shade },
  text: { fontSize: fontSizes.information, lineHeight: 20 },
  steps: { flexDirection: 'row', gap: 24 },
  ...variants('steps', narrow, { flexDirection: 'column', gap: 12 }),
  step: { flex: 1, gap: 4 },
  ...variants('step', narrow, { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' }),
  label: { fontSize: fontSizes.information, fontStyle: 'italic', color: palette.orange },
});
