import { File } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { Alert, Platform } from 'react-native';
import { keptPdf, mayKeepFiles, pathOf } from './keptFiles';

export interface AppDocument {
  /** The name of the file, without its ending. */
  name: string;
  /** A whole page of HTML. */
  html: string;
}

/**
 * Saves a document as a PDF where the customer finds it, and says where. `make` runs once the device
 * lets the app write; when it fails, or the saving does, the customer reads `failureText` and the reason.
 */
export async function deliverDocument(make: () => AppDocument, failureText: string): Promise<void> {
  try {
    if (!(await mayKeepFiles('android.permission.WRITE_EXTERNAL_STORAGE'))) return;
    const { name, html } = make();
    const { uri } = await printToFileAsync({ html });
    const target = keptPdf(name);
    if (target.exists) target.delete();
    await new File(uri).move(target);
    Alert.alert(
      Platform.OS === 'android'
        ? `Successfully saved in ${pathOf(target)}`
        : 'Receipt has been successfully saved in Documents folder',
    );
  } catch (error) {
    Alert.alert(`${failureText}${error instanceof Error ? error.message : String(error)}`);
  }
}
