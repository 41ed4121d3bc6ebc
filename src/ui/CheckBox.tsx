import { useId, type ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { ChoiceInput } from './ChoiceInput';
import { palette } from './styles/palette';

export interface CheckBoxProps {
  isChecked: boolean;
  onClick: () => void;
  checkBoxColor?: ColorValue;
  checkedCheckBoxColor?: ColorValue;
  /** The text beside the box; it may hold links, so only the box takes the press. */
  rightTextView?: ReactNode;
  /** The name for screen readers where the text beside the box cannot serve. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A check box with its text to the right. */
export function CheckBox({
  isChecked,
  onClick,
  checkBoxColor = palette.secondaryText,
  checkedCheckBoxColor = palette.orange,
  rightTextView,
  accessibilityLabel,
  style,
}: CheckBoxProps) {
  const textId = useId();
  const color = isChecked ? checkedCheckBoxColor : checkBoxColor;
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.box, { borderColor: color }, isChecked && { backgroundColor: color }]}>
        {isChecked && <View style={styles.mark} />}
        <ChoiceInput
          role="checkbox"
          isChecked={isChecked}
          onPress={onClick}
          label={accessibilityLabel}
          labelId={accessibilityLabel ? undefined : textId}
        />
      </View>
      <View nativeID={textId} style={styles.text}>
        {rightTextView}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  box: { width: 20, height: 20, borderWidth: 2, borderRadius: 3, alignItems: 'center' },
  mark: {
    width: 6,
    height: 11,
    borderColor: 'white',
    borderRightWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
  text: { flexShrink: 1, marginLeft: 10 },
});
