import type { InputDescription, TypedTextOptions } from './inputElement';

/** What a screen reader calls a field and says of it, and the keyboard for addresses. */
export function describeInput({ label, error, labelId, errorId, isEmail, list }: InputDescription) {
  // A blank only keeps an empty line below the field.
  const hasError = Boolean(error?.trim());
  return {
    'aria-labelledby': label && labelId,
    'aria-describedby': hasError ? errorId : undefined,
    'aria-invalid': hasError || undefined,
    // In capitals it brings up the keyboard for addresses, but leaves the field a plain text field:
    // an e-mail field tells nothing of its caret and drops typed blanks.
    ...(isEmail && { inputMode: 'EMAIL' }),
    ...(list && {
      role: 'combobox',
      'aria-autocomplete': 'list',
      'aria-expanded': list.isOpen,
      'aria-controls': list.isOpen ? list.id : undefined,
    }),
  };
}

/** A browser puts the caret first when a press makes a field hide or show its text. */
export function goOnAtEnd(input: unknown) {
  if (!(input instanceof HTMLInputElement)) return;
  // It does so after the press has been answered.
  requestAnimationFrame(() => {
    const { length } = input.value;
    if (document.activeElement === input) input.setSelectionRange(length, length);
  });
}

/** What is typed next takes the place of the whole text. */
export function selectText(input: unknown) {
  if (input instanceof HTMLInputElement) input.select();
}

/**
 * Keeps a field to what is typed into it: nothing can be copied, nor pasted or selected unless the
 * field allows it. The caret stays where the customer put it when the screen changes or refuses what
 * was typed.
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
  if (!canPaste) input.addEventListener('paste', refuse, { signal });

  // An accent or a word that is still being composed counts as selected in some browsers.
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

  // The tab key selects the whole text; who comes back to a field goes on at its end.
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
  // The window hears of it last, when the screen has drawn its answer.
  window.addEventListener(
    'input',
    () => {
      if (typed && !isComposing && input.value !== typed.text) {
        // What the next key was to replace stays selected when this one is refused.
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

// A browser that fills a field by itself keeps the text back until the customer acts; the style
// alone tells of it. It would also paint the field in a colour of its own.
const style = document.createElement('style');
style.textContent = `
  @keyframes autofilled { from { opacity: 1 } }
  .input:autofill { animation: autofilled 1ms; transition: background-color 0s 600000s }`;
document.head.append(style);
