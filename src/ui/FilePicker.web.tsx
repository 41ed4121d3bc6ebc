import { TouchableOpacity } from 'react-native';
import type { FilePickerProps } from './FilePicker';
import { pickDocument } from './pickFile';

/** A touch area with which the customer chooses an image or a PDF document to upload. */
export function FilePicker({
  children,
  touchableStyle,
  accessibilityLabel,
  selectedData,
  onPress,
}: FilePickerProps) {
  const open = async () => {
    onPress?.();
    // A picker that is cancelled leaves everything as it was.
    const file = await pickDocument().catch(() => undefined);
    if (file) selectedData(file);
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      style={touchableStyle}
      onPress={() => void open()}
    >
      {children}
    </TouchableOpacity>
  );
}
