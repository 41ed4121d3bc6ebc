import { mobileCheck } from '#/core/browser';
import { StorageKey } from '#/core/store/storageKeys';
import { getPrefData, storePrefData } from '#/core/store/deviceStore';

/**
 * The signed-in footer sticks to the window's lower edge. On phones it makes room for the
 * on-screen keyboard, which shrinks the window.
 */
const footer = () => document.getElementById('signedInFooter');

const windowSum = () => window.innerHeight + window.innerWidth;
const sumWithoutKeyboard = windowSum();

/** Safari on phones tells nothing of its keyboard, so there the focus alone decides. */
const isMobileSafari = () => navigator.vendor === 'Apple Computer, Inc.' && mobileCheck();

function show(isVisible: boolean) {
  const element = footer();
  if (element) element.style.display = isVisible ? 'block' : 'none';
}

/** A text input took the focus. */
export function onTypingStart({ autoFocus = false } = {}) {
  storePrefData(StorageKey.IS_FOOTER_VISIBLE, 'false');
  if (isMobileSafari() && !autoFocus) show(false);
}

/** A text input lost the focus. */
export function onTypingEnd() {
  storePrefData(StorageKey.IS_FOOTER_VISIBLE, 'true');
  if (isMobileSafari()) show(true);
}

/** Follows the window for as long as the app runs. */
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

/** A page that goes takes the focus with it, without telling. */
export function onPageChange() {
  storePrefData(StorageKey.IS_FOOTER_VISIBLE, 'true');
}
