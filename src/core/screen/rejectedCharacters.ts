/** A character that a field refused. Its error stays for customers who type on without looking. */
export interface RejectedCharacter {
  letter: string;
  /** The index at which it is missing. */
  at: number;
  /** The field's text after the latest change. */
  text: string;
  error: string;
}

/** A change to a field. Only strings can lose a character. */
interface Change {
  before: unknown;
  typed: unknown;
  taken: unknown;
  error?: string;
}

const isText = (value: unknown) => typeof value === 'string';

/** Returns the rejected character that a field still has to report after a change. */
export function trackRejectedCharacter(
  rejected: RejectedCharacter | undefined,
  { before = '', typed, taken = '', error }: Change,
): RejectedCharacter | undefined {
  if (!isText(before) || !isText(typed) || !isText(taken)) return undefined;
  // A trailing space arrives as an unchanged text, which doesn't mean that the error was read.
  if (rejected?.text === before && (typed === before || isStillMissing(rejected, taken)))
    return { ...rejected, text: taken };
  // Spaces around a text don't matter; one within a name does.
  const isMissing = taken === before ? typed.trim() : withoutBlanks(typed) !== withoutBlanks(taken);
  const at = taken.length;
  const letter = typed[at];
  // A refused digit is a typo: nothing is missing.
  if (!error || !isMissing || !letter || /\d/.test(letter)) return undefined;
  return { letter, at, text: taken, error };
}

/**
 * Whether the customer has typed on without noticing. They have noticed if they went back to the
 * place, or typed another letter there. A text of digits alone is right or wrong by itself, and a
 * code with digits is the same without spaces and hyphens.
 */
const isStillMissing = ({ at, text: before, letter }: RejectedCharacter, text: string) =>
  text.length > at &&
  /\D/.test(text) &&
  !(/[\s-]/.test(letter) && /\d/.test(text)) &&
  // A space can take the place of a refused hyphen or full stop.
  !(/[^\p{L}]/u.test(letter) && text[at] === ' ') &&
  (text.startsWith(before) || before.startsWith(text)) &&
  plain(text[at]) !== plain(letter);

/** A code with digits, such as a ZIP code, is the same without its hyphen. */
const withoutBlanks = (text: string) =>
  text.replace(/\d/.test(text) ? /[\s-]/g : /\s/g, '').toLowerCase();

const others: Record<string, string> = { ß: 's', ł: 'l', ø: 'o', æ: 'a' };

/** The first letter that people type in place of a special one: "u" for "ü", "s" for "ß". */
function plain(letter = '') {
  const small = letter.toLowerCase();
  return others[small] ?? small.normalize('NFD').charAt(0);
}

/** Whether a change only deleted something. */
export function isShortened(before: unknown, text: unknown): boolean {
  if (!isText(before) || !isText(text)) return false;
  let same = 0;
  while (same < text.length && text[same] === before[same]) same++;
  return text.length < before.length && before.endsWith(text.slice(same));
}

/** What was typed after a text and a space. */
export function textAfterSpace(before: unknown, text: unknown): string | undefined {
  if (!isText(before) || !isText(text) || !before || !text.startsWith(before)) return undefined;
  return /^\s+(\S.*)/.exec(text.slice(before.length))?.[1];
}
