import type { fetchAhead as ahead, loadSharedScript as load } from './sharedScript';

let loading: Promise<void> | undefined;

/**
 * Loads what the later screens share. The build takes this script out of the first page and leaves a link
 * to it there; without the link it is part of the page.
 */
export const loadSharedScript: typeof load = () => {
  loading ??= new Promise<void>((resolve, reject) => {
    const link = document.querySelector<HTMLLinkElement>('link[data-shared-script]');
    if (!link) return resolve();
    const script = document.createElement('script');
    script.src = link.href;
    script.onload = () => resolve();
    script.onerror = () => {
      // The next page that is opened tries again.
      loading = undefined;
      script.remove();
      reject(new Error('The script of the later screens did not load.'));
    };
    document.head.append(script);
  });
  return loading;
};

/**
 * Has the browser fetch what customers open next. Once the first page stands and has its fonts, nothing that a
 * visitor waits for shares the line with it.
 */
export const fetchAhead: typeof ahead = () => {
  void document.fonts.ready.then(() => {
    const links = document.querySelectorAll<HTMLLinkElement>('link[rel=later]');
    for (const link of links) link.rel = 'prefetch';
  });
};
