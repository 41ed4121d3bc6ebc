import type { fetchAhead as ahead, loadSharedScript as load } from './sharedScript';

/**
 * Loads a script. Also fails on an error in the script: a Wi-Fi hotspot can respond with its own
 * login page, which the browser reports as a syntax error before it fires `load` all the same.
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

// The bundler loads a page's script only while its modules are missing. Its own loader would keep
// even a wrong response; it stays in development, where it also reloads changes.
if (!__DEV__) Object.assign(globalThis, { __loadBundleAsync: loadScript });

let loading: Promise<void> | undefined;

/**
 * Loads the code that the later screens share. The build moves it out of the first page and leaves
 * a link to it there; without that link, the page contains it.
 */
export const loadSharedScript: typeof load = () => {
  const link = document.querySelector<HTMLLinkElement>('link[data-shared-script]');
  loading ??= link ? loadScript(link.href) : Promise.resolve();
  return loading.catch((failure: unknown) => {
    // The next page that opens tries again.
    loading = undefined;
    throw failure;
  });
};

/**
 * Prefetches the scripts that customers need next. Waits for the first page's fonts, so that
 * nothing competes for bandwidth with what a visitor is waiting for.
 */
export const fetchAhead: typeof ahead = () => {
  void document.fonts.ready.then(() => {
    const links = document.querySelectorAll<HTMLLinkElement>('link[rel=later]');
    for (const link of links) link.rel = 'prefetch';
  });
};
