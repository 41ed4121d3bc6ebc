/*
 * Shows a question with a row of toggle buttons for its answers. It keeps no state: a press calls
 * `onChoose`, and the caller passes new `choices` back.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { GradientToggleButton, type GradientToggleButtonProps } from './GradientToggleButton';
import { fontSizes, palette } from './styles/palette';

interface Props extends Pick<GradientToggleButtonProps, 'error' | 'errorId'> {
  question: string;
  /**
   * Labels must differ, as they also serve as keys. Nothing here enforces that just one is chosen.
   */
  choices: { label: string; isChosen: boolean; onChoose: () => void }[];
  ref?: Ref<View>;
}

/**
 * The error goes to each button, not to the group. Pressing the chosen answer does nothing, so
 * `onChoose` only reports a change.
 */
export const ChoiceButtons = ({ question, choices, ref, ...fault }: Props) => (
  <View ref={ref} role="group" accessibilityLabel={question} style={styles.group}>
    <AppText style={styles.question}>{question}</AppText>
    <View style={styles.choices}>
      {choices.map(({ label, isChosen, onChoose }) => (
        <GradientToggleButton
          key={label}
          {...fault}
          selected={isChosen}
          style={styles.button}
          containerStyle={styles.ground}
          onPress={isChosen ? () => {} : onChoose}
        >
          <AppText style={[styles.label, isChosen && styles.chosen]}>{label}</AppText>
        </GradientToggleButton>
      ))}
    </View>
  </View>
);

/**
 * Two buttons in a row 300 wide get (300 - 12) / 2 = 144 each; at 400 they stop at 180.
 */
const styles = StyleSheet.create({
  group: { gap: 12 },
  question: { fontSize: fontSizes.body },
  choices: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, maxWidth: 180 },
  ground: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: fontSizes.body },
  chosen: { color: palette.white, fontWeight: 'bold' },
});
