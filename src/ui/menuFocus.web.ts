import type { View } from 'react-native';

const CONTROLS = 'a[href], button, input, textarea, [tabindex="0"]';

const isTyping = (element: Element | null) =>
  (element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement) &&
  !element.readOnly;

const isLetter = ({ key, ctrlKey, metaKey, altKey }: KeyboardEvent) =>
  /^\S$/.test(key) && !ctrlKey && !metaKey && !altKey;

const once = { capture: true, once: true };

const refuse = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

const steps: Record<string, number> = { ArrowDown: 1, ArrowUp: -1 };

const ends: Record<string, number> = { Home: 0, End: -1 };

/** Milliseconds in which two presses count as a double press. */
const DOUBLE_TIME = 300;

/** How far an arrow key scrolls a text, in points. */
const LINE = 40;

const scroll = (box: HTMLElement, step: number) =>
  box.querySelectorAll('*').forEach((part) => {
    if (getComputedStyle(part).overflowY === 'auto') part.scrollBy({ top: step * LINE });
  });

/**
 * The menu library covers the page while a menu is open. This uncovers it for a list of
 * suggestions: the page can be pressed and scrolled as usual, which closes the list. Returns the
 * function that covers the page again.
 */
function uncoverPage(menu: HTMLElement, field: Element, close: () => void): () => void {
  const covers: HTMLElement[] = [];
  for (let part = menu.parentElement; part && !part.contains(field); part = part.parentElement) {
    covers.push(part);
    part.style.pointerEvents = 'none';
  }
  menu.style.pointerEvents = 'auto';

  const listeners = new AbortController();
  const leave = ({ type, target }: Event) => {
    const isOwn = target instanceof Node && menu.contains(target);
    // A press on the field only moves its caret.
    if (!isOwn && !(type === 'pointerdown' && target === field)) close();
  };
  const options = { capture: true, signal: listeners.signal };
  for (const type of ['pointerdown', 'wheel', 'touchmove']) {
    document.addEventListener(type, leave, options);
  }
  // The arrows above an iPhone's keyboard move the focus without a key press.
  const leaveByFocus = ({ relatedTarget: next }: FocusEvent) => {
    if (next instanceof Node && next !== field && !menu.contains(next)) close();
  };
  document.addEventListener('focusout', leaveByFocus, options);
  return () => {
    listeners.abort();
    covers.forEach((part) => (part.style.pointerEvents = ''));
  };
}

/** Menus handle Escape themselves. */
export const closeOpenMenu = () => false;

/**
 * Calls `run` before a menu handles a key, so that its changes are rendered first: listeners on the
 * window run before the menu's own. Returns the function that stops this.
 */
export function beforeKeys(run: () => void): () => void {
  const onKeyDown = () => {
    if (!isTyping(document.activeElement)) run();
  };
  window.addEventListener('keydown', onKeyDown, true);
  return () => window.removeEventListener('keydown', onKeyDown, true);
}

/**
 * Moves the focus into a menu that has opened, and handles its keys: the arrow keys and Tab move
 * through its controls, Home and End go to the first and the last, a letter goes to the next one
 * that starts with it, Space selects like Enter, and Escape closes the menu.
 */
export function trapFocus(box: View | null, close: () => void) {
  // In the browser, the ref of a view is its DOM element.
  const menu: unknown = box;
  if (!(menu instanceof HTMLElement)) return { endAfterChoice() {}, end() {} };

  const controls = () => [...menu.querySelectorAll<HTMLElement>(CONTROLS)];
  const move = (step: number) => {
    const all = controls();
    // A text has nothing to choose from, but may be longer than its box.
    if (all.length < 2) scroll(menu, step);
    const at = all.findIndex((control) => control === document.activeElement);
    const next = at < 0 ? (step > 0 ? 0 : all.length - 1) : (at + step + all.length) % all.length;
    all[next]?.focus();
  };

  /** Focuses the next control whose text starts with the letter. */
  const moveTo = (letter: string) => {
    const all = controls();
    const at = all.findIndex((control) => control === document.activeElement) + 1;
    [...all.slice(at), ...all.slice(0, at)]
      .find(({ textContent }) => textContent.trim().toLowerCase().startsWith(letter))
      ?.focus();
  };

  /** Handles the keys that a text field would need itself. */
  const takeKey = (event: KeyboardEvent) => {
    const all = controls();
    const end = ends[event.key];
    const row = document.activeElement;
    if (isLetter(event)) {
      moveTo(event.key.toLowerCase());
    } else if (end !== undefined && all.length > 1) {
      event.preventDefault();
      all.at(end)?.focus();
    } else if (
      event.key === ' ' &&
      row instanceof HTMLElement &&
      row.matches('[role=menuitem], [role=option]')
    ) {
      // react-native-web handles Space only for buttons.
      refuse(event);
      document.addEventListener('keyup', refuse, once);
      if (!event.repeat) row.click();
    }
  };

  const onKeyDown = (event: KeyboardEvent) => {
    const isInside = menu.contains(document.activeElement);
    const step = event.key === 'Tab' && isInside ? (event.shiftKey ? -1 : 1) : steps[event.key];
    if (step) {
      event.preventDefault();
      move(step);
    } else if (event.key === 'Escape') {
      refuse(event);
      // A dialog below the menu would close when the key is released.
      document.addEventListener('keyup', (released) => released.stopPropagation(), once);
      close();
    } else if (event.key === 'Tab') {
      isLeft = true;
      close();
    } else if (!isTyping(document.activeElement)) {
      takeKey(event);
    }
  };
  document.addEventListener('keydown', onKeyDown, true);

  const opener = document.activeElement;
  // A menu is first laid out outside the window. If a text field has the focus, it keeps it.
  const isShown = menu.getBoundingClientRect().left < window.innerWidth;
  /** The customer has moved on to something else, which gets the focus by itself. */
  let isLeft = false;
  let coverPage: (() => void) | undefined;
  if (opener && isTyping(opener)) {
    coverPage = uncoverPage(menu, opener, () => {
      isLeft = true;
      close();
    });
  } else if (isShown) {
    const first = controls()[0] ?? menu;
    first.focus({ preventScroll: true });
  }

  const giveBack = () => {
    document.removeEventListener('keydown', onKeyDown, true);
    coverPage?.();
    const focused = document.activeElement;
    // A press beside the menu leaves the focus on what covers the page.
    const isFocusLost =
      menu.contains(focused) || (!isLeft && focused?.parentElement?.contains(menu));
    if (isFocusLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
  return {
    /** Ignores the second of two quick presses, which would reopen a menu that can't close. */
    endAfterChoice() {
      giveBack();
      // A text field takes these keys as text.
      if (coverPage) return;
      const chosen = Date.now();
      const dropSecond = (event: KeyboardEvent) => {
        if (!menu.isConnected && Date.now() - chosen > DOUBLE_TIME) {
          document.removeEventListener('keydown', dropSecond, true);
        } else if (event.target === opener && (event.key === 'Enter' || event.key === ' ')) {
          refuse(event);
          // Firefox presses a button when Space is released.
          document.addEventListener('keyup', refuse, once);
        }
      };
      document.addEventListener('keydown', dropSecond, true);
    },
    end: giveBack,
  };
}
