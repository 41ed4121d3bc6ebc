/** The zeros of other scripts; the digits 1 to 9 follow each of them in Unicode. */
const zeros = [...'٠۰०০੦૦୦௦౦೦൦๐０'].map((zero) => zero.charCodeAt(0));

/**
 * Invisible characters that messengers and web pages put around copied text. The zero-width joiner
 * and non-joiner are not among them, as words in Indian scripts need those.
 */
const unseen = /[\u00ad\u200b\u200e\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;

/**
 * Reduces typed or pasted text to plain characters: digits become 0 to 9 ("٢٤" and "२४" become
 * "24"), spaces and hyphens ordinary ones, and invisible characters are removed.
 */
export const normalizeCharacters = (text: string) =>
  text
    .replace(unseen, '')
    .replace(/[\u00a0\u202f]/g, ' ')
    .replace(/[\u2010\u2011]/g, '-')
    .replace(/[^\0-\xff]/g, (character) => {
      const code = character.charCodeAt(0);
      const zero = zeros.find((first) => code >= first && code < first + 10);
      return zero === undefined ? character : String(code - zero);
    });
