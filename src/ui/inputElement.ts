export interface InputList {
  id: string;
  isOpen: boolean;
}

export interface InputDescription {
  label?: string;
  labelId?: string;
  error?: string;
  errorId: string;
  isEmail?: boolean;
  list?: InputList;
}

export interface TypedTextOptions {
  /** The text can be selected, so that typing replaces it. */
  canSelect: boolean;
  /** Text can be pasted. */
  canPaste: boolean;
  onAutofill: () => void;
}

/** What a screen reader says of a field beside its name. */
export function describeInput({ label, error, list }: InputDescription): object {
  return {
    accessibilityHint: [label, error?.trim()].filter(Boolean).join('. '),
    accessibilityState: list && { expanded: list.isOpen },
  };
}

/** On the phone the caret stays where it was when a field begins to hide or show its text. */
export function goOnAtEnd(_input: unknown) {}

/** On the phone a press on a cell of a code clears it from there on. */
export function selectText(_input: unknown) {}

/** Only a browser needs to be kept from selecting, copying and pasting. */
export function takeTypedTextOnly(_input: unknown, _options: TypedTextOptions) {
  return () => {};
}
