import { Platform } from 'react-native';

/** Returns true if the text breaks the rule. */
type Breaks = (text: string) => boolean;

/** Also rules out what the service can't receive intact; see `unsupportedCharacterError`. */
export const emailAddress =
  /^(?![^]*[^\0-\xff])(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,12}))$/;

export const isEmpty: Breaks = (text) => text === '';
export const isShorterThan =
  (length: number): Breaks =>
  (text) =>
    text.length < length;
export const isLongerThan =
  (length: number): Breaks =>
  (text) =>
    text.length > length;
export const matches =
  (pattern: RegExp): Breaks =>
  (text) =>
    pattern.test(text);
export const doesNotMatch =
  (pattern: RegExp): Breaks =>
  (text) =>
    !pattern.test(text);

/**
 * Reports a character that can't be sent. The service reads one byte per character, so any other
 * would arrive as a different one, and an email address might become somebody else's.
 */
export function unsupportedCharacterError(
  text: string,
  what = 'an email address',
): string | undefined {
  const foreign = /[^\0-\xff]/u.exec(text)?.[0];
  return foreign && `The character “${foreign}” cannot be used in ${what}`;
}

/** The usual error for a character that a field doesn't accept. */
export const onlyLetters = (what: string) => `${what} can contain only letters`;

/**
 * Normalises a typed or autofilled ZIP code for comparison with the bank's: "1012 ab" becomes
 * "1012AB". Returns undefined if it can't be one. The field must not have a `maxLength`, which
 * would cut "D02 X285".
 */
export function plainZip(typed: string): string | undefined {
  const zip = typed.replace(/[\s-]/g, '').toUpperCase();
  return /^[A-Z\d]{0,7}$/.test(zip) ? zip : undefined;
}

type Rule = [breaks: Breaks, message: string];

/** Returns the message of the first rule that the text breaks. */
export const messageOf =
  (...rules: Rule[]) =>
  (text: string): string | undefined =>
    rules.find(([breaks]) => breaks(text))?.[1];

/** What a form makes of a typed text. Without a `value`, a character was refused. */
export interface Checked {
  value?: string;
  error?: string;
}

/** A form rule for a field that accepts only `characters`, a pattern for the whole text. */
export const typingRule = (characters: RegExp, ...rules: Rule[]) => {
  const error = messageOf(...rules);
  return (text: string): Checked =>
    isEmpty(text) || characters.test(text)
      ? { value: text, error: error(text) }
      : { error: error(text) };
};

/**
 * Whether more than one character arrived at once. Account numbers must be typed, so that nobody
 * pastes one without reading it.
 */
export const isPasted = (text: string, before: string) =>
  Platform.OS === 'web' && lengthOf(text) > lengthOf(before) + 1;

/** Counts an emoji as one character. */
const lengthOf = (text: string) => [...text].length;
