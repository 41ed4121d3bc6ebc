import { useId, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ChoiceInput, type ChoiceInputProps } from './ChoiceInput';
import { textOf } from './elementText';
import { palette } from './styles/palette';

export interface CheckBoxProps extends Pick<ChoiceInputProps, 'error' | 'errorId'> {
  isChecked: boolean;
  onClick: () => void;
  checkBoxColor?: ColorValue;
  checkedCheckBoxColor?: ColorValue;
  /** The label. Pressing a link in it only opens the link. */
  rightTextView?: ReactNode;
  /** Lets a press on the label toggle the box. */
  isTextPressed?: boolean;
  /** The accessible name, if the label can't serve as one. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export function CheckBox({
  isChecked,
  onClick,
  checkBoxColor = palette.secondaryText,
  checkedCheckBoxColor = palette.orange,
  rightTextView,
  isTextPressed = false,
  accessibilityLabel,
  style,
  ...fault
}: CheckBoxProps) {
  const textId = useId();
  const color = isChecked ? checkedCheckBoxColor : checkBoxColor;
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.box, { borderColor: color }, isChecked && { backgroundColor: color }]}>
        {isChecked && <View style={styles.mark} />}
        <ChoiceInput
          {...fault}
          role="checkbox"
          isChecked={isChecked}
          onPress={onClick}
          // iOS doesn't look up the label by its id.
          label={accessibilityLabel ?? textOf(rightTextView)}
          labelId={accessibilityLabel ? undefined : textId}
        />
      </View>
      {/* Keyboard and screen reader reach the box itself instead. */}
      <Pressable
        nativeID={textId}
        accessible={false}
        tabIndex={-1}
        disabled={!isTextPressed}
        style={styles.text}
        onPress={onClick}
      >
        {rightTextView}
      </Pressable>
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
