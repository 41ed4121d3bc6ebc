import type { Measure } from '#/core/measure';

export interface FooterProps {
  /** False shows the footer for visitors, with the site's sections; otherwise the slim one. */
  signedIn?: boolean;
  measure?: Measure;
}

/** Only browser pages have a footer. */
export const Footer = (_props: FooterProps) => null;
