import { useLayoutEffect } from 'react';
import type { PageMetaProps } from './PageMeta';

const appTitle = document.title;

function setMeta(name: string, content = '') {
  let meta = document.head.querySelector<HTMLMetaElement>(`meta[name="${name}"]`);
  if (!content) return meta?.remove();
  if (!meta) {
    meta = document.createElement('meta');
    meta.name = name;
    document.head.append(meta);
  }
  meta.content = content;
}

/** Tells browsers and search engines what a page is about, for as long as the page shows. */
export function PageMeta({ title, metaTitle, metaDesc, metakeywords }: PageMetaProps) {
  // The frame around the page tells its title as it takes the keyboard, when all of the page stands.
  useLayoutEffect(() => {
    document.title = metaTitle || title || appTitle;
    setMeta('description', metaDesc);
    setMeta('keywords', metakeywords);
    return () => {
      document.title = appTitle;
      setMeta('description');
      setMeta('keywords');
    };
  }, [title, metaTitle, metaDesc, metakeywords]);
  return null;
}
