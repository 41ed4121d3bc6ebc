import { Alert, Platform } from 'react-native';
import { saveFile, requestStoragePermissions, newPdf } from './keptFiles';

/**
 * Saves a PDF that the app has not made itself, and says where. Calls `load` only if the device
 * lets the app write. The caller has to report errors.
 */
export async function savePdf(name: string, load: () => Promise<ArrayBuffer>): Promise<void> {
  const isAllowed = await requestStoragePermissions(
    'android.permission.WRITE_EXTERNAL_STORAGE',
    'android.permission.READ_EXTERNAL_STORAGE',
  );
  if (!isAllowed) {
    Alert.alert('Permission Denied!', 'You need to give storage permission to download the file');
    return;
  }
  const content = await load();
  const file = newPdf(name);
  file.write(new Uint8Array(content));
  const path = await saveFile(file);
  Alert.alert(
    Platform.OS === 'android'
      ? `The file saved to ${path}`
      : 'The file has been successfully saved in Documents folder',
  );
}
