/*
 * Renders two values computed from the rewards summary: a note about staying in the tier, and a
 * list of labelled figures. Both come from the tiers module, so the component keeps no state and
 * only decides what to show and how to lay it out. The measure picks between figures side by side
 * and figures stacked.
 */
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { AppText } from '#/ui/AppText';
import { contentStyles } from '#/ui/styles/contentStyles';
import { commonStyles } from '#/ui/styles/commonStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isNarrow, responsive } from '#/ui/styles/responsive';
import type { RewardsSummary } from './rewardsRequests';
import { factsOf, stayNote } from './tiers';

interface Props {
  summary: RewardsSummary;
  measure: Measure;
}

/** Shows what the customer needs to stay in the tier, and the figures of their year. */
export function TierFacts({ summary, measure }: Props) {
  const facts = factsOf(summary);
  // Three outcomes matter here: undefined hides the note, an empty string shows the
  // congratulations, and other text is shown as it is. A plain truthiness check would lose the
  // congratulations.
  const note = stayNote(summary);
  // Without facts the note is dropped too, even if it is known.
  if (!facts) return null;
  const isWide = !isNarrow(measure);
  return (
    <View style={responsive(contentStyles, 'page', measure)}>
      {note !== undefined && (
        <View style={styles.note}>
          <AppText style={styles.noteText}>
            {note || (
              <>
                <AppText style={styles.bold}>Congratulations! </AppText>
                You have achieved the tier milestone
              </>
            )}
          </AppText>
        </View>
      )}
      <View style={[styles.facts, isWide && styles.sideBySide]}>
        {facts.map(({ label, value }, index) => (
          <View
            key={label}
            style={
              isWide && [
                styles.fact,
                index === 0 && styles.period,
                index < facts.length - 1 && styles.divided,
              ]
            }
          >
            <AppText style={commonStyles.noteTextStyle}>{label}</AppText>
            <AppText style={styles.value}>{value}</AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The row's gap of 16 matches the right padding of a divided fact, so the border stands midway
 * between two facts. With three facts, the first two get it and the last doesn't.
 */
const styles = StyleSheet.create({
  note: {
    alignSelf: 'center',
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 12,
    backgroundColor: '#fcf2ec',
  },
  noteText: { fontSize: fontSizes.body, lineHeight: 24, textAlign: 'center' },
  bold: { fontWeight: 'bold' },
  facts: { gap: 16, padding: 20, borderRadius: 12, backgroundColor: palette.shade },
  sideBySide: { flexDirection: 'row' },
  fact: { flexGrow: 1 },
  // The only fact that may take two lines.
  period: { flexShrink: 1 },
  divided: { paddingRight: 16, borderRightWidth: 1, borderRightColor: palette.fieldBorder },
  value: { fontSize: fontSizes.subtitle, fontWeight: 'bold' },
});
