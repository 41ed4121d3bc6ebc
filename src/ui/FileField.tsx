import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { FilePicker } from './FilePicker';
import type { PickedFile } from './pickFile';
import { SelectedFileChip } from './SelectedFileChip';
import { fontSizes, palette } from './styles/palette';

interface Props {
  /** Tells screen readers which file is meant. */
  label: string;
  file?: PickedFile;
  nativeID?: string;
  onChoose: (file: PickedFile) => void;
  onRemove: () => void;
}

/**
 * Milliseconds. The second press of a double click on the cross would hit the upload button that
 * takes its place.
 */
const DOUBLE_CLICK = 500;

/** Takes one file: an upload button, then the file's name with a cross that removes it. */
export function FileField({ label, file, nativeID, onChoose, onRemove }: Props) {
  const [isResting, setResting] = useState(false);
  const remove = () => {
    onRemove();
    setResting(true);
    setTimeout(() => setResting(false), DOUBLE_CLICK);
  };
  return file ? (
    <SelectedFileChip text={file.name} containerStyle={styles.file} onCancel={remove} />
  ) : (
    <FilePicker
      accessibilityLabel={`Upload: ${label}`}
      touchableStyle={isResting && styles.resting}
      selectedData={onChoose}
    >
      <View nativeID={nativeID} style={styles.picker}>
        <AppText style={styles.pick}>Upload</AppText>
      </View>
    </FilePicker>
  );
}

const styles = StyleSheet.create({
  file: { alignSelf: 'stretch', minHeight: 44 },
  resting: { pointerEvents: 'none' },
  picker: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 160,
    minHeight: 44,
    borderWidth: 1,
    borderColor: palette.orange,
    borderRadius: 22,
  },
  pick: { fontSize: fontSizes.body, fontWeight: 'bold', color: palette.orange },
});
