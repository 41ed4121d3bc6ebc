import { getDocumentAsync } from 'expo-document-picker';

/** In the browser, this is a `File` with a `uri` added. */
export interface PickedFile {
  name: string;
  /** In bytes. */
  size: number;
  /** The media type, such as `application/pdf`; may be empty. */
  type: string;
  /** Where this device can read the content. */
  uri: string;
}

/** Lets the customer choose an image or a PDF. Resolves to undefined if they cancel. */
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
