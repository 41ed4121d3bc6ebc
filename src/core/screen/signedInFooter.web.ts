import { mobileCheck } from '#/core/browser';
import { StorageKey } from '#/core/store/storageKeys';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';

/**
 * The signed-in footer sticks to the bottom of the window. On phones it hides while the on-screen
 * keyboard shrinks the window.
 */
const footer = () => document.getElementById('signedInFooter');

const windowSum = () => window.innerHeight + window.innerWidth;
const sumWithoutKeyboard = windowSum();

/** Mobile Safari doesn't report its keyboard, so there the focus alone decides. */
const isMobileSafari = () => navigator.vendor === 'Apple Computer, Inc.' && mobileCheck();

function show(isVisible: boolean) {
  const element = footer();
  if (element) element.style.display = isVisible ? 'block' : 'none';
}

/** Call when a text input gains the focus. */
export function onTypingStart({ autoFocus = false } = {}) {
  storePrefData(StorageKey.IS_FOOTER_VISIBLE, 'false');
  if (isMobileSafari() && !autoFocus) show(false);
}

/** Call when a text input loses the focus. */
export function onTypingEnd() {
  storePrefData(StorageKey.IS_FOOTER_VISIBLE, 'true');
  if (isMobileSafari()) show(true);
}

/** Call once: the listener stays for as long as the app runs. */
export function watchWindow() {
  const onResize = async () => {
    if (windowSum() === sumWithoutKeyboard) {
      storePrefData(StorageKey.IS_FOOTER_VISIBLE, 'true');
      show(true);
    } else if ((await getPrefData(StorageKey.IS_FOOTER_VISIBLE)) === 'false' && mobileCheck()) {
      show(false);
    }
  };
  window.addEventListener('resize', () => void onResize(), { passive: true });
}

/** A page that unmounts takes the focus with it, without a blur event. */
export function onPageChange() {
  storePrefData(StorageKey.IS_FOOTER_VISIBLE, 'true');
}
