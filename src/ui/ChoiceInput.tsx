import { Pressable, StyleSheet } from 'react-native';

export interface ChoiceInputProps {
  role: 'checkbox' | 'radio';
  isChecked: boolean;
  onPress: () => void;
  /** The accessible name, or the id of the text that provides it. */
  label?: string;
  labelId?: string;
  /** The arrow keys move between the radio buttons of the same group. */
  group?: string;
  /** The error, and the id of the text that shows it. */
  error?: string;
  errorId?: string;
}

/** Takes the presses for the check box or radio button drawn beneath it. */
export function ChoiceInput({ role, isChecked, onPress, label, labelId, error }: ChoiceInputProps) {
  return (
    <Pressable
      accessibilityRole={role}
      accessibilityState={{ checked: isChecked }}
      accessibilityLabel={label}
      accessibilityLabelledBy={labelId}
      accessibilityHint={error}
      hitSlop={10}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
  );
}
