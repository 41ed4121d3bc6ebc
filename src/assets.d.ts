/**
 * Tells TypeScript what importing an asset yields: a picture gives a source for `Image`, a font a
 * number. The imports stand inside the blocks because one at the top level would make the file a
 * module, and the blocks would then no longer declare new modules.
 */
declare module '*.png' {
  import type { ImageRequireSource } from 'react-native';
  const source: ImageRequireSource;
  export default source;
}

declare module '*.webp' {
  import type { ImageRequireSource } from 'react-native';
  const source: ImageRequireSource;
  export default source;
}

declare module '*.gif' {
  import type { ImageRequireSource } from 'react-native';
  const source: ImageRequireSource;
  export default source;
}

declare module '*.ttf' {
  const source: number;
  export default source;
}
