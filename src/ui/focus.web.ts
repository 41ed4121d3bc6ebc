import { useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

let latest: EventTarget | null = null;
document.addEventListener('focusin', ({ target }) => (latest = target));

const isFocusLost = () => document.activeElement === document.body;

/** In the browser that would take the focus from the field that Enter has sent, and where it is typed anew. */
export const hideKeyboard = () => {};

/**
 * A dialog gives the focus back to what had it when it opened. A field has lost it by then when Enter has
 * sent its form.
 */
export function holdFocus(): void {
  if (!isFocusLost()) return;
  if (latest instanceof HTMLElement && latest.isConnected) latest.focus({ preventScroll: true });
}

/** Whether a field that arrives late may take the focus: nobody is at work elsewhere. A tab gives it away. */
export const isFocusFree = () =>
  isFocusLost() || Boolean(document.activeElement?.matches('[tabindex="-1"], [role=tab]'));

/** Stands in what closes or goes once it is pressed: when nothing has the focus after it, the page gets it. */
export function PageFocus() {
  useEffect(
    () => () => {
      // Hidden pages do not take it.
      for (const page of document.querySelectorAll('main')) {
        if (isFocusLost()) page.focus({ preventScroll: true });
      }
    },
    [],
  );
  return null;
}

/**
 * For a button that is disabled or goes while it has the focus: a browser drops the focus then, and the next
 * Tab begins at the top of the page.
 */
export function useSteadyFocus(isDisabled?: boolean | null) {
  const control = useRef<View>(null);

  useLayoutEffect(() => {
    const button: unknown = control.current;
    if (!(button instanceof HTMLButtonElement)) return;
    // It says by itself that it is disabled, and takes no press.
    button.disabled = false;
    if (button === latest) holdFocus();
  }, [isDisabled]);

  useLayoutEffect(() => {
    const button: unknown = control.current;
    return () => {
      if (!(button instanceof HTMLElement) || button !== document.activeElement) return;
      const around = button.parentElement?.closest<HTMLElement>('[tabindex="-1"]');
      queueMicrotask(() => {
        if (isFocusLost()) around?.focus({ preventScroll: true });
      });
    };
  }, []);

  return control;
}
