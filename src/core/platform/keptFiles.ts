import { Directory, File, Paths } from 'expo-file-system';
import { PermissionsAndroid, Platform, type Permission } from 'react-native';

/** Where people look for what they have saved. */
const DOWNLOADS = 'file:///storage/emulated/0/Download';
/** From here on Android gives no leave to write, and needs none for the download folder. */
const SCOPED_STORAGE = 33;

/** The PDF of this name while it is made. */
export const newPdf = (name: string) => new File(Paths.cache, `${name}.pdf`);

/**
 * Puts a file where the customer finds it, in the place of an earlier one, and gives its path. Android
 * lets the app into that folder, but not name a file there that does not exist yet.
 */
export async function keepFile(file: File): Promise<string> {
  const folder = Platform.OS === 'android' ? new Directory(DOWNLOADS) : Paths.document;
  await file.move(folder, { overwrite: true });
  return decodeURI(file.uri).replace('file://', '');
}

/** Asks for what Android wants to be asked for, one after the other. */
export async function mayKeepFiles(...permissions: Permission[]) {
  if (Platform.OS !== 'android') return true;
  const answers: string[] = [];
  for (const permission of permissions) answers.push(await PermissionsAndroid.request(permission));
  return Platform.Version >= SCOPED_STORAGE || answers.every((answer) => answer === 'granted');
}
