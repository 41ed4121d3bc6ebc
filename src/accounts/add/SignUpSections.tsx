/*
 * Renders two heading blocks of a sign-up page from the shared message tables, without state or
 * callbacks of their own. The first maps the step labels to dots and marks the last one as
 * current, both by colour and through `aria-current`. The second previews a section that cannot be
 * used yet, so it is faded and can be closed to touches. Both leave out their explanatory sentence
 * on small screens, judged by the measure the caller passes in.
 */
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isNarrow, isSmall } from '#/ui/styles/responsive';

const steps = messages.PROGRESS_STEP_LABEL;
/**
 * Follows the table: with four labels this is 3, so adding a label moves the mark to the new last
 * step.
 */
const current = steps.length - 1;

/** Shows the progress of a sign-up at its last step, the bank account. */
export const SignUpProgress = ({ measure }: { measure: Measure }) => (
  <View style={styles.progress}>
    <View style={styles.steps}>
      {steps.map((label, index) => (
        <View key={label} style={styles.step} aria-current={index === current ? 'step' : undefined}>
          <View style={[styles.dot, index === current && styles.currentDot]} />
          <AppText style={[styles.label, index === current && styles.currentLabel]}>
            {label}
          </AppText>
        </View>
      ))}
    </View>
    <AppText role="heading" aria-level={2} style={styles.title}>
      {messages.SENDER_DETAILS.TITLE}
    </AppText>
    {!isNarrow(measure) && <AppText>{messages.SENDER_DETAILS.MONEY_GOES_FROM}</AppText>}
  </View>
);

interface ReasonsProps {
  styleWidth: Measure;
  /**
   * Text that `Number` must be able to read: '0.4' becomes 0.4.
   */
  pageOpacity?: string;
  /**
   * Blocks touches on the whole section, including its children, not just on one button.
   */
  disableButton?: boolean;
}

/** The heading of what a sign-up would ask next. */
export const ReasonsForTransferSection = ({
  styleWidth,
  pageOpacity = '0.4',
  disableButton,
}: ReasonsProps) => (
  <View style={{ opacity: Number(pageOpacity), pointerEvents: disableButton ? 'none' : 'auto' }}>
    <AppText role="heading" aria-level={2} style={styles.title}>
      {messages.REASONS_FOR_TRANSFER.TITLE}
    </AppText>
    {!isSmall(styleWidth) && <AppText>{messages.REASONS_FOR_TRANSFER.ALMOST_DONE}</AppText>}
  </View>
);

const styles = StyleSheet.create({
  progress: { gap: 8, marginBottom: 16 },
  steps: { flexDirection: 'row', marginBottom: 8 },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: palette.disabledText },
  currentDot: { backgroundColor: palette.orange },
  label: { fontSize: fontSizes.note, textAlign: 'center', color: palette.noteText },
  currentLabel: { color: palette.text, fontWeight: 'bold' },
  title: { fontSize: fontSizes.subtitle, fontWeight: 'bold' },
});
