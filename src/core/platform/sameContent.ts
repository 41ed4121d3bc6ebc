/*
 * Compares two files by their MD5 hashes, without reading the contents into JavaScript.
 */
import { File } from 'expo-file-system';

interface Content {
  /** The file's address on this device. */
  uri: string;
}

const hashOf = ({ uri }: Content) => new File(uri).info({ md5: true }).md5;

export async function haveSameContent(one: Content, other: Content): Promise<boolean> {
  const hash = hashOf(one);
  // Two missing hashes would otherwise count as equal.
  return hash !== undefined && hash === hashOf(other);
}
