/*
 * Draws a group of options, each a ring with a dot when chosen, a label or custom content, and a
 * ChoiceInput that receives the press. The caller holds the choice: a press only reports the
 * option's value and index, and the dot moves when a new value comes in.
 */
import { useId, type ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { AppText } from './AppText';
import { ChoiceInput, type ChoiceInputProps } from './ChoiceInput';
import { Hoverable } from './Hoverable';
import { palette } from './styles/palette';

export interface RadioOption<Value> {
  label: string;
  value: Value;
  /** Replaces the label, which is then only the accessible name. */
  content?: ReactNode | ((isHovered: boolean) => ReactNode);
}

export interface RadioButtonsProps<Value> extends Pick<ChoiceInputProps, 'error' | 'errorId'> {
  options: readonly RadioOption<Value>[];
  /** A value that no option has selects none. */
  value?: Value | null;
  /** Called on every press, even on the selected button. */
  onPress: (value: Value, index: number) => void;
  nativeID?: string;
  /** What the choice is about, for screen readers. */
  accessibilityLabel?: string;
  isHorizontal?: boolean;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/**
 * Values are limited to strings and numbers because they also serve as React keys, so they must be
 * unique within the options.
 */
export function RadioButtons<Value extends string | number>({
  options,
  value,
  onPress,
  nativeID,
  accessibilityLabel,
  isHorizontal = false,
  color = palette.orange,
  style,
  ...fault
}: RadioButtonsProps<Value>) {
  // Gives the inputs of one instance a common group name that differs from that of other instances
  // on the page.
  const group = useId();
  return (
    <View
      nativeID={nativeID}
      accessibilityRole="radiogroup"
      accessibilityLabel={accessibilityLabel}
      style={[isHorizontal && styles.horizontal, styles.group, style]}
    >
      {options.map((option, index) => {
        // The comparison is strict: the number 2 doesn't select an option whose value is the
        // string "2".
        const isChosen = option.value === value;
        // Hoverable supplies the hover state for content given as a function. Content that is null
        // or undefined falls back to the label.
        return (
          <Hoverable key={option.value}>
            {(isHovered) => (
              <View style={styles.option}>
                <View style={[styles.ring, isChosen && { borderColor: color }]}>
                  {isChosen && <View style={[styles.dot, { borderColor: color }]} />}
                </View>
                {(typeof option.content === 'function'
                  ? option.content(isHovered)
                  : option.content) ?? <AppText style={styles.label}>{option.label}</AppText>}
                <ChoiceInput
                  {...fault}
                  role="radio"
                  group={group}
                  isChecked={isChosen}
                  onPress={() => onPress(option.value, index)}
                  label={option.label}
                />
              </View>
            )}
          </Hoverable>
        );
      })}
    </View>
  );
}

/**
 * The ring's 2-point border leaves 16 of its 20 points inside, and the dot's 5-point borders make
 * a circle 10 wide, so a gap of 3 remains all round.
 */
const styles = StyleSheet.create({
  group: { gap: 10 },
  horizontal: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 24 },
  ring: {
    width: 20,
    height: 20,
    borderWidth: 2,
    borderColor: palette.secondaryText,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // A border, because forced colours remove backgrounds.
  dot: { borderWidth: 5, borderRadius: 5 },
  label: { flexShrink: 1, fontSize: 16 },
});
