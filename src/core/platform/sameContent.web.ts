import type { haveSameContent as compare } from './sameContent';

/** In the browser, a picked file is a `Blob`. */
const read = async (file: object) =>
  new Uint8Array(file instanceof Blob ? await file.arrayBuffer() : []);

export const haveSameContent: typeof compare = async (one, other) => {
  const [bytes, others] = await Promise.all([read(one), read(other)]);
  return bytes.length === others.length && bytes.every((byte, index) => byte === others[index]);
};
