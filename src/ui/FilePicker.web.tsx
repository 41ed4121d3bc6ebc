/*
 * Opens the document picker in the browser and passes the chosen file to `selectedData`. `onPress`
 * runs before the picker opens, so it is called even if no file is chosen.
 */
import { TouchableOpacity } from 'react-native';
import type { FilePickerProps } from './FilePicker';
import { pickDocument } from './pickFile';

export function FilePicker({
  children,
  touchableStyle,
  accessibilityLabel,
  selectedData,
  onPress,
}: FilePickerProps) {
  const open = async () => {
    onPress?.();
    // Cancelling the picker changes nothing.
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
