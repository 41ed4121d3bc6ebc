import { Platform } from 'react-native';

export interface WebLink {
  /** Makes the element a link in the browser; on phones, `onPress` has to open it. */
  href?: string;
  target?: '_blank';
  rel?: string;
}

/** The props that make an element a link in the browser; undefined on phones. */
export const webLink = ({ href, target, rel }: WebLink) =>
  Platform.OS === 'web' && href
    ? { href, hrefAttrs: { target, rel: rel ?? (target && 'noopener noreferrer') } }
    : undefined;
