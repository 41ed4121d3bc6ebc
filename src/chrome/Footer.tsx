import type { Measure } from '#/core/measure';

export interface FooterProps {
  /** False shows the visitors' footer with the site's sections; the default is a slim one. */
  signedIn?: boolean;
  measure?: Measure;
}

/** Only browser pages have a footer. */
export const Footer = (_props: FooterProps) => null;
