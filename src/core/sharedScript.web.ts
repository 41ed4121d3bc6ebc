import type { fetchAhead as ahead, loadSharedScript as load } from './sharedScript';

/**
 * Loads a script. Where a hotspot answers with the page of its own login, the browser calls that loaded too, and
 * only complains of its first character.
 */
const loadScript = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    const fail = () => end(() => reject(new Error(`Loading the script ${address} failed.`)));
    const onError = ({ filename }: ErrorEvent) => {
      if (filename === script.src) fail();
    };
    function end(settle: () => void) {
      window.removeEventListener('error', onError);
      script.remove();
      settle();
    }
    window.addEventListener('error', onError);
    script.onerror = fail;
    script.onload = () => end(resolve);
    document.head.append(script);
  });

// The bundler asks for a page's script only while its modules are missing. Its own way to load keeps what has come,
// whatever it was. While somebody develops, that way also reloads what changes.
if (!__DEV__) Object.assign(globalThis, { __loadBundleAsync: loadScript });

let loading: Promise<void> | undefined;

/**
 * Loads what the later screens share. The build takes this script out of the first page and leaves a link
 * to it there; without the link it is part of the page.
 */
export const loadSharedScript: typeof load = () => {
  const link = document.querySelector<HTMLLinkElement>('link[data-shared-script]');
  loading ??= link ? loadScript(link.href) : Promise.resolve();
  return loading.catch((failure: unknown) => {
    // The next page that is opened tries again.
    loading = undefined;
    throw failure;
  });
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
