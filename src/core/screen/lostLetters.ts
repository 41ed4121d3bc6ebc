/** A letter that a field did not take. Whoever types on without looking still has to learn of it. */
export interface Loss {
  letter: string;
  /** How much of the text stands before its place. */
  at: number;
  /** What the field held since. */
  text: string;
  error: string;
}

/** What a change did to a field; only texts have letters. */
interface Change {
  before: unknown;
  typed: unknown;
  taken: unknown;
  error?: string;
}

const isText = (value: unknown) => typeof value === 'string';

/** The loss of which a field goes on telling after a change. */
export function followLoss(
  loss: Loss | undefined,
  { before = '', typed, taken = '', error }: Change,
): Loss | undefined {
  if (!isText(before) || !isText(typed) || !isText(taken)) return undefined;
  // A blank at the end comes without a change, and says nothing of it.
  if (loss?.text === before && (typed === before || isStillLost(loss, taken)))
    return { ...loss, text: taken };
  // Blanks around a text are not missed; one within a name is.
  const isLost = taken === before ? typed.trim() : withoutBlanks(typed) !== withoutBlanks(taken);
  const at = taken.length;
  const letter = typed[at];
  // A digit was pressed by mistake.
  if (!error || !isLost || !letter || /\d/.test(letter)) return undefined;
  return { letter, at, text: taken, error };
}

/**
 * Somebody who has typed on has not seen it. Who goes back to its place has, or who types another letter for
 * it; digits alone are right or wrong by themselves, and codes with digits are the same without blanks and hyphens.
 */
const isStillLost = ({ at, text: before, letter }: Loss, text: string) =>
  text.length > at &&
  /\D/.test(text) &&
  !(/[\s-]/.test(letter) && /\d/.test(text)) &&
  // Words may be parted by a blank instead.
  !(/[^\p{L}]/u.test(letter) && text[at] === ' ') &&
  (text.startsWith(before) || before.startsWith(text)) &&
  plain(text[at]) !== plain(letter);

/** A code with digits, such as a ZIP code, is the same without its hyphen. */
const withoutBlanks = (text: string) =>
  text.replace(/\d/.test(text) ? /[\s-]/g : /\s/g, '').toLowerCase();

const others: Record<string, string> = { ß: 's', ł: 'l', ø: 'o', æ: 'a' };

/** The letter from A to Z with which people begin to write another one: "u" for "ü". */
function plain(letter = '') {
  const small = letter.toLowerCase();
  return others[small] ?? small.normalize('NFD').charAt(0);
}

/** Whether something was taken out of a text, and nothing came in. */
export function isShortened(before: unknown, text: unknown): boolean {
  if (!isText(before) || !isText(text)) return false;
  let same = 0;
  while (same < text.length && text[same] === before[same]) same++;
  return text.length < before.length && before.endsWith(text.slice(same));
}

/** What follows a text and a blank behind it. */
export function addedBehindBlank(before: unknown, text: unknown): string | undefined {
  if (!isText(before) || !isText(text) || !before || !text.startsWith(before)) return undefined;
  return /^\s+(\S.*)/.exec(text.slice(before.length))?.[1];
}
