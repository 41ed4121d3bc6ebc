import { getDocumentAsync } from 'expo-document-picker';
import { Platform } from 'react-native';

/** A chosen file; in the browser it is the browser's own `File` with an address added. */
export interface PickedFile {
  name: string;
  /** In bytes. */
  size: number;
  /** The media type, such as `application/pdf`; may be empty. */
  type: string;
  /** Where the content can be read on this device. */
  uri: string;
}

/** The phone knows kinds of files, the browser also their endings. */
const uploadable = Platform.select({
  web: ['.pdf', '.jpg', '.jpeg', '.tif', '.tiff', '.png', '.oxps'],
  default: ['image/*', 'application/pdf'],
});

/** Lets the customer choose an image or a PDF document; nothing when they cancel. */
export async function pickDocument(): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({ type: uploadable, base64: false });
  const asset = assets?.[0];
  if (!asset) return undefined;
  const { file, name, size = 0, mimeType: type = '', uri } = asset;
  return file ? Object.assign(file, { uri }) : { name, size, type, uri };
}
