import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
} from 'expo-image-picker';
import type { PickedFile } from './pickFile';

const lastSegment = (uri: string) => uri.split('/').pop() ?? '';

/** Lets the customer choose a photo from the library; nothing when they cancel. */
export async function pickPhoto(): Promise<PickedFile | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // The service takes JPEG, not the format in which an iPhone keeps its photos.
    preferredAssetRepresentationMode: Representation.Compatible,
  });
  const asset = assets?.[0];
  if (!asset) return undefined;
  const { fileName, fileSize = 0, mimeType = '', uri } = asset;
  return { name: fileName ?? lastSegment(uri), size: fileSize, type: mimeType, uri };
}
