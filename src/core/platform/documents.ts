import { Directory, File, Paths } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { Alert, PermissionsAndroid, Platform } from 'react-native';

export interface AppDocument {
  /** The name of the file, without its ending. */
  name: string;
  /** A whole page of HTML. */
  html: string;
}

/** Where people look for what they have saved. */
const DOWNLOADS = 'file:///storage/emulated/0/Download';
/** From here on Android gives no leave to write, and needs none for the download folder. */
const SCOPED_STORAGE = 33;

/**
 * Saves a document as a PDF where the customer finds it, and says where. `make` runs once the device
 * lets the app write; when it fails, or the saving does, the customer reads `failureText` and the reason.
 */
export async function deliverDocument(make: () => AppDocument, failureText: string): Promise<void> {
  try {
    if (!(await mayWrite())) return;
    const { name, html } = make();
    const { uri } = await printToFileAsync({ html });
    const isAndroid = Platform.OS === 'android';
    const folder = isAndroid ? new Directory(DOWNLOADS) : Paths.document;
    const target = new File(folder, `${name}.pdf`);
    if (target.exists) target.delete();
    await new File(uri).move(target);
    const path = decodeURI(target.uri).replace('file://', '');
    Alert.alert(
      isAndroid
        ? `Successfully saved in ${path}`
        : 'Receipt has been successfully saved in Documents folder',
    );
  } catch (error) {
    Alert.alert(`${failureText}${error instanceof Error ? error.message : String(error)}`);
  }
}

async function mayWrite() {
  if (Platform.OS !== 'android') return true;
  const answer = await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
  return answer === 'granted' || Platform.Version >= SCOPED_STORAGE;
}
