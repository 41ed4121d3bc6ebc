import { File } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { Alert, Platform } from 'react-native';
import { saveFile, requestStoragePermissions, newPdf } from './keptFiles';

export interface AppDocument {
  /** The file name without its extension. */
  name: string;
  /** A complete HTML page. */
  html: string;
  /** On phones, saves the file without saying where. */
  isQuiet?: boolean;
}

const MARGIN = 45;
/** A4, in points. Android takes the margins from the page itself, iOS only from here. */
const paper = {
  width: 595,
  height: 842,
  margins: { top: MARGIN, right: MARGIN, bottom: MARGIN, left: MARGIN },
};

/**
 * Saves a document as a PDF where the customer can find it, and says where. `make` runs once the
 * device lets the app write. If anything fails, the customer sees `failureText` and the reason.
 */
export async function deliverDocument(make: () => AppDocument, failureText: string): Promise<void> {
  try {
    if (!(await requestStoragePermissions('android.permission.WRITE_EXTERNAL_STORAGE'))) return;
    const { name, html, isQuiet } = make();
    const { uri } = await printToFileAsync({ html, ...paper });
    const file = new File(uri);
    await file.move(newPdf(name), { overwrite: true });
    const path = await saveFile(file);
    if (isQuiet) return;
    Alert.alert(
      Platform.OS === 'android'
        ? `Successfully saved in ${path}`
        : 'Receipt has been successfully saved in Documents folder',
    );
  } catch (error) {
    Alert.alert(`${failureText}${error instanceof Error ? error.message : String(error)}`);
  }
}
