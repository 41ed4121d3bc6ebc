export interface InputDescription {
  label?: string;
  labelId?: string;
  error?: string;
  errorId: string;
  isEmail?: boolean;
}

/** What a screen reader says of a field beside its name. */
export function describeInput({ label, error }: InputDescription): object {
  return { accessibilityHint: [label, error?.trim()].filter(Boolean).join('. ') };
}

/** Only a browser needs to be kept from selecting, copying and pasting. */
export function takeTypedTextOnly(_input: unknown, _onAutofill: () => void) {
  return () => {};
}
