import { getDocumentAsync } from 'expo-document-picker';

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

/** Lets the customer choose an image or a PDF document; nothing when they cancel. */
export async function pickDocument(): Promise<PickedFile | undefined> {
  const { assets } = await getDocumentAsync({
    type: ['image/*', 'application/pdf'],
    base64: false,
  });
  const asset = assets?.[0];
  if (!asset) return undefined;
  const { name, size = 0, mimeType: type = '', uri } = asset;
  return { name, size, type, uri };
}
