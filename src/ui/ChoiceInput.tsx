import { Pressable, StyleSheet } from 'react-native';

export interface ChoiceInputProps {
  role: 'checkbox' | 'radio';
  isChecked: boolean;
  onPress: () => void;
  /** The name for screen readers, or the id of the text that names it. */
  label?: string;
  labelId?: string;
  /** Radio buttons of one name are one group for the arrow keys. */
  group?: string;
  /** What is wrong with the choice, and the id of the text that shows it. */
  error?: string;
  errorId?: string;
}

/** Takes the presses for a check box or a radio button that is drawn beneath it. */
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
