import { Platform } from 'react-native';

/** Whether a typed text breaks a rule. */
type Breaks = (text: string) => boolean;

/** The form of an e-mail address that reaches the service whole, see `foreignError`. */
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
export const matchesNot =
  (pattern: RegExp): Breaks =>
  (text) =>
    !pattern.test(text);

/**
 * Says that a text has a character that cannot be sent. The service reads one byte for each character, so
 * any other would reach it as a different one, and an address perhaps as somebody else's.
 */
export function foreignError(text: string, what = 'an email address'): string | undefined {
  const foreign = /[^\0-\xff]/u.exec(text)?.[0];
  return foreign && `The character “${foreign}” cannot be used in ${what}`;
}

/** What fields say that have no other word for a letter or sign that they do not take. */
export const onlyLetters = (what: string) => `${what} can contain only letters`;

/**
 * What a field takes of a typed or filled in ZIP code, which is compared with the one that the bank has: "1012 ab" is
 * 1012AB. Nothing for one that cannot be. The field itself has no longest text, or it would cut "D02 X285".
 */
export function plainZip(typed: string): string | undefined {
  const zip = typed.replace(/[\s-]/g, '').toUpperCase();
  return /^[A-Z\d]{0,7}$/.test(zip) ? zip : undefined;
}

type Rule = [breaks: Breaks, message: string];

/** The message of the first rule that a text breaks. */
export const messageOf =
  (...rules: Rule[]) =>
  (text: string): string | undefined =>
    rules.find(([breaks]) => breaks(text))?.[1];

/** What a form takes of a typed text: its value, unless a character is refused, and its message. */
export interface Checked {
  value?: string;
  error?: string;
}

/** A rule for typing into a field that takes only these characters. */
export const textOf = (characters: RegExp, ...rules: Rule[]) => {
  const error = messageOf(...rules);
  return (text: string): Checked =>
    isEmpty(text) || characters.test(text)
      ? { value: text, error: error(text) }
      : { error: error(text) };
};

/**
 * Whether more than one character came at once. Account numbers are typed, so that nobody pastes one that
 * was not read.
 */
export const isPasted = (text: string, before: string) =>
  Platform.OS === 'web' && lengthOf(text) > lengthOf(before) + 1;

/** An emoji is one character. */
const lengthOf = (text: string) => [...text].length;
