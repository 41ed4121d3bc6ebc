import type { InputDescription, TypedTextOptions } from './inputElement';

/** The accessible name and description of a field, and the keyboard for email addresses. */
export function describeInput({ label, error, labelId, errorId, isEmail, list }: InputDescription) {
  // A blank error only reserves a line below the field.
  const hasError = Boolean(error?.trim());
  return {
    'aria-labelledby': label && labelId,
    'aria-describedby': hasError ? errorId : undefined,
    'aria-invalid': hasError || undefined,
    // In capitals this opens the keyboard for email addresses, but keeps a plain text input: email
    // inputs don't report their caret and drop typed spaces.
    ...(isEmail && { inputMode: 'EMAIL' }),
    ...(list && {
      role: 'combobox',
      'aria-autocomplete': 'list',
      'aria-expanded': list.isOpen,
      'aria-controls': list.isOpen ? list.id : undefined,
    }),
  };
}

/** Browsers put the caret at the start when a press makes a field mask or reveal its text. */
export function goOnAtEnd(input: unknown) {
  if (!(input instanceof HTMLInputElement)) return;
  // They do so after the press has been handled.
  requestAnimationFrame(() => {
    const { length } = input.value;
    if (document.activeElement === input) input.setSelectionRange(length, length);
  });
}

/** Typing then replaces the whole text. */
export function selectText(input: unknown) {
  if (input instanceof HTMLInputElement) input.select();
}

/**
 * Prevents copying, and also pasting and selecting unless the field allows it. Keeps the caret
 * where the customer put it when the screen changes or refuses the typed text.
 */
export function takeTypedTextOnly(
  input: unknown,
  { canSelect, canPaste, onAutofill }: TypedTextOptions,
) {
  if (!(input instanceof HTMLInputElement || input instanceof HTMLTextAreaElement)) return () => {};

  const listeners = new AbortController();
  const { signal } = listeners;
  let isComposing = false;
  let before: { text: string; start: number | null; end: number | null } | undefined;
  let typed: { text: string; behindCaret: number } | undefined;

  const hasRefusedRange = () => !canSelect && input.selectionStart !== input.selectionEnd;
  const refuse = (event: Event) => event.preventDefault();

  input.addEventListener('copy', refuse, { signal });
  input.addEventListener('cut', refuse, { signal });
  if (!canPaste) input.addEventListener('paste', refuse, { signal });

  // Some browsers treat an accent or a word that is still being composed as selected.
  input.addEventListener('compositionstart', () => (isComposing = true), { signal });
  input.addEventListener('compositionend', () => (isComposing = false), { signal });
  document.addEventListener(
    'selectionchange',
    () => {
      if (document.activeElement === input && !isComposing && hasRefusedRange()) {
        input.setSelectionRange(0, 0);
      }
    },
    { signal },
  );

  // Tab selects the whole text. Put the caret at its end instead, to continue there.
  const goToEnd = () => {
    if (hasRefusedRange()) input.setSelectionRange(input.value.length, input.value.length);
  };
  input.addEventListener('focus', goToEnd, { signal });

  input.addEventListener(
    'beforeinput',
    () => (before = { text: input.value, start: input.selectionStart, end: input.selectionEnd }),
    { signal },
  );
  input.addEventListener(
    'input',
    () => {
      const caret = input.selectionEnd ?? input.value.length;
      typed = { text: input.value, behindCaret: input.value.length - caret };
    },
    { signal },
  );
  // The window gets the event last, after the screen has re-rendered.
  window.addEventListener(
    'input',
    () => {
      if (typed && !isComposing && input.value !== typed.text) {
        // If the text was refused, restore the selection that it would have replaced.
        if (before?.text === input.value) input.setSelectionRange(before.start, before.end);
        else {
          const caret = Math.max(0, input.value.length - typed.behindCaret);
          input.setSelectionRange(caret, caret);
        }
      }
      typed = undefined;
    },
    { signal },
  );

  input.addEventListener(
    'animationstart',
    (event) => {
      if (event instanceof AnimationEvent && event.animationName === 'autofilled') onAutofill();
    },
    { signal },
  );
  return () => listeners.abort();
}

// Browsers hide autofilled text from scripts until the customer interacts with the page; only the
// style reveals it. The transition keeps out the browser's own background colour.
const style = document.createElement('style');
style.textContent = `
  @keyframes autofilled { from { opacity: 1 } }
  .input:autofill { animation: autofilled 1ms; transition: background-color 0s 600000s }`;
document.head.append(style);
