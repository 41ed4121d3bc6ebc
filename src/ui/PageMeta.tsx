export interface PageMetaProps {
  title?: string;
  metaTitle?: string;
  metaDesc?: string;
  metakeywords?: string;
}

/** Describes the page to browsers and search engines; phones have no use for it. */
export function PageMeta(_page: PageMetaProps) {
  return null;
}
