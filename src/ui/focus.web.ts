import { useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

let latest: EventTarget | null = null;
document.addEventListener('focusin', ({ target }) => (latest = target));

const isFocusLost = () => document.activeElement === document.body;

/** In the browser this would blur the submitted field, which may need correcting. */
export const hideKeyboard = () => {};

/** Triggers the check that a field runs on blur, without losing the focus. */
export function leaveForMoment(field: unknown) {
  if (!(field instanceof HTMLElement) || field !== document.activeElement) return;
  field.blur();
  field.focus({ preventScroll: true });
}

/** For the buttons below a field that keeps the focus when they are pressed. */
export const leavesFocus: object = { onMouseDown: (event: Event) => event.preventDefault() };

const tabSteps: Record<string, (index: number) => number> = {
  ArrowLeft: (index) => index - 1,
  ArrowRight: (index) => index + 1,
  Home: () => 0,
  End: () => -1,
};

/** Lets the arrow keys, Home and End move through a row of tabs. */
export const tabKeys: object = {
  onKeyDown: (event: KeyboardEvent) => {
    // With a modifier they are the browser's own shortcuts, such as the one for Back.
    const step = !event.altKey && !event.ctrlKey && !event.metaKey && tabSteps[event.key];
    if (!step || !(event.currentTarget instanceof HTMLElement)) return;
    event.preventDefault();
    const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=tab]')];
    const index = step(tabs.findIndex((tab) => tab === document.activeElement));
    tabs.at(index % tabs.length)?.focus();
  },
};

/**
 * Whether a field that appears late may take the focus: only if the customer isn't busy elsewhere.
 * Being on a tab doesn't count.
 */
export const isFocusFree = () =>
  isFocusLost() || Boolean(document.activeElement?.matches('[tabindex="-1"], [role=tab]'));

/** Focuses the page if nothing has the focus. */
function keepFocus() {
  // Hidden pages don't accept it.
  for (const page of document.querySelectorAll('main')) {
    if (isFocusLost()) page.focus({ preventScroll: true });
  }
}

/** Render this in anything that disappears when pressed, to move the focus to the page. */
export function PageFocus() {
  useEffect(() => keepFocus, []);
  return null;
}

/**
 * Render this in a dialog. Returns the focus to what had it before, unless something else has it by
 * then. react-native-web would take the focus from there, and remove a button that regains it from
 * the tab order. It does neither if nothing has the focus when the dialog opens, hence the
 * `blur()`.
 */
export function DialogFocus() {
  useEffect(() => {
    // After Enter, the submitted field has already lost the focus.
    const opener = isFocusLost() ? latest : document.activeElement;
    if (!(opener instanceof HTMLElement)) return keepFocus;
    opener.blur();
    return () => {
      if (isFocusLost()) opener.focus({ preventScroll: true });
      keepFocus();
    };
  }, []);
  return null;
}

/**
 * For a button that may be disabled or removed while it has the focus: browsers would drop the
 * focus, and the next Tab would start at the top of the page.
 */
export function useSteadyFocus(isDisabled?: boolean | null) {
  const control = useRef<View>(null);

  useLayoutEffect(() => {
    const button: unknown = control.current;
    if (!(button instanceof HTMLButtonElement)) return;
    // It still reports itself as disabled and ignores presses.
    button.disabled = false;
    if (button === latest && isFocusLost()) button.focus({ preventScroll: true });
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
