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

/** Describes the page to browsers and search engines while it is mounted. */
export function PageMeta({ title, metaTitle, metaDesc, metakeywords }: PageMetaProps) {
  // A layout effect, because the frame around the page reads the title when it takes the focus.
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
