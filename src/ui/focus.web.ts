import { useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

let latest: EventTarget | null = null;
document.addEventListener('focusin', ({ target }) => (latest = target));

const isFocusLost = () => document.activeElement === document.body;

/** In the browser that would take the focus from the field that Enter has sent, and where it is typed anew. */
export const hideKeyboard = () => {};

/** Has a field checked as when it is left, while the keyboard stays in it. */
export function leaveForMoment(field: unknown) {
  if (!(field instanceof HTMLElement) || field !== document.activeElement) return;
  field.blur();
  field.focus({ preventScroll: true });
}

/** For the buttons below a field that goes on with the keyboard when one of them is pressed. */
export const leavesFocus: object = { onMouseDown: (event: Event) => event.preventDefault() };

const tabSteps: Record<string, (place: number) => number> = {
  ArrowLeft: (place) => place - 1,
  ArrowRight: (place) => place + 1,
  Home: () => 0,
  End: () => -1,
};

/** For a row of tabs: the arrow keys, Home and End go through them. */
export const tabKeys: object = {
  onKeyDown: (event: KeyboardEvent) => {
    // With another key they are the browser's own, such as those for Back.
    const step = !event.altKey && !event.ctrlKey && !event.metaKey && tabSteps[event.key];
    if (!step || !(event.currentTarget instanceof HTMLElement)) return;
    event.preventDefault();
    const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=tab]')];
    const place = step(tabs.findIndex((tab) => tab === document.activeElement));
    tabs.at(place % tabs.length)?.focus();
  },
};

/** Whether a field that arrives late may take the focus: nobody is at work elsewhere. A tab gives it away. */
export const isFocusFree = () =>
  isFocusLost() || Boolean(document.activeElement?.matches('[tabindex="-1"], [role=tab]'));

/** When nothing has the focus, the page gets it. */
function keepFocus() {
  // Hidden pages do not take it.
  for (const page of document.querySelectorAll('main')) {
    if (isFocusLost()) page.focus({ preventScroll: true });
  }
}

/** Stands in what goes once it is pressed. */
export function PageFocus() {
  useEffect(() => keepFocus, []);
  return null;
}

/**
 * Stands in a dialog, and gives the focus back to what had it before, unless something new has it by then.
 * The toolkit would take it from there, and put a button that gets it out of reach of the Tab key: it does
 * neither when nothing has the focus as the dialog opens.
 */
export function DialogFocus() {
  useEffect(() => {
    // A field has lost the focus when Enter has sent its form.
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
