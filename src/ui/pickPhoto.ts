import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
} from 'expo-image-picker';
import type { PickedFile } from './pickFile';

const lastSegment = (uri: string) => uri.split('/').pop() ?? '';

/** Resolves to undefined if the customer cancels. */
export async function pickPhoto(): Promise<PickedFile | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // The service accepts JPEG, but not the format in which iPhones store photos.
    preferredAssetRepresentationMode: Representation.Compatible,
  });
  const asset = assets?.[0];
  if (!asset) return undefined;
  const { fileName, fileSize = 0, mimeType = '', uri } = asset;
  return { name: fileName ?? lastSegment(uri), size: fileSize, type: mimeType, uri };
}
