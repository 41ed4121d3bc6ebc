import { Platform } from 'react-native';

export interface WebLink {
  /** Makes the element a link in the browser; on the phone `onPress` opens it. */
  href?: string;
  target?: '_blank';
  rel?: string;
}

/** The properties by which the browser draws an element as a link; nothing on the phone. */
export const webLink = ({ href, target, rel }: WebLink) =>
  Platform.OS === 'web' && href
    ? { href, hrefAttrs: { target, rel: rel ?? (target && 'noopener noreferrer') } }
    : undefined;
