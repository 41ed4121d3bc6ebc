export interface PageMetaProps {
  title?: string;
  metaTitle?: string;
  metaDesc?: string;
  metakeywords?: string;
}

/** Tells browsers and search engines what a page is about; a phone has no use for it. */
export function PageMeta(_page: PageMetaProps) {
  return null;
}
