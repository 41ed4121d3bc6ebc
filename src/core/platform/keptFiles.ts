import { Directory, File, Paths } from 'expo-file-system';
import { PermissionsAndroid, Platform, type Permission } from 'react-native';

/** The folder where people look for files that they have saved. */
const DOWNLOADS = 'file:///storage/emulated/0/Download';
/** From this API level on, the download folder needs no permission, and Android grants none. */
const SCOPED_STORAGE = 33;

/** A temporary file for a PDF with this name. */
export const newPdf = (name: string) => new File(Paths.cache, `${name}.pdf`);

/**
 * Moves a file to where the customer can find it, in place of an earlier one, and returns its path.
 * Android allows the move into that folder, but not naming a file there that doesn't exist yet.
 */
export async function saveFile(file: File): Promise<string> {
  const folder = Platform.OS === 'android' ? new Directory(DOWNLOADS) : Paths.document;
  await file.move(folder, { overwrite: true });
  return decodeURI(file.uri).replace('file://', '');
}

/** Asks for Android's permissions one by one, and returns whether the app can save files. */
export async function requestStoragePermissions(...permissions: Permission[]) {
  if (Platform.OS !== 'android') return true;
  const answers: string[] = [];
  for (const permission of permissions) answers.push(await PermissionsAndroid.request(permission));
  return Platform.Version >= SCOPED_STORAGE || answers.every((answer) => answer === 'granted');
}
