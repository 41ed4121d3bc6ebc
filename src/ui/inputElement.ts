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
  canSelect: boolean;
  canPaste: boolean;
  onAutofill: () => void;
}

/** What screen readers say about a field in addition to its name. */
export function describeInput({ label, error, list }: InputDescription): object {
  return {
    accessibilityHint: [label, error?.trim()].filter(Boolean).join('. '),
    accessibilityState: list && { expanded: list.isOpen },
  };
}

/** On phones, the caret stays in place when a field masks or reveals its text. */
export function goOnAtEnd(_input: unknown) {}

/** On phones, pressing a cell of the code clears it from there on. */
export function selectText(_input: unknown) {}

/** Only browsers have to be kept from selecting, copying and pasting. */
export function takeTypedTextOnly(_input: unknown, _options: TypedTextOptions) {
  return () => {};
}
