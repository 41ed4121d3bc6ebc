/** The zeros of the keyboards that write digits of their own; the other nine follow each of them. */
const zeros = [...'٠۰०০੦૦୦௦౦೦൦๐０'].map((zero) => zero.charCodeAt(0));

/**
 * Signs without a width, which messengers and web pages put around what is copied there. The two that join and
 * part letters are not among them: words of Indian scripts need those.
 */
const unseen = /[\u00ad\u200b\u200e\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;

/**
 * A typed or pasted text with the signs that it seems to have: digits as 0 to 9, whatever the keyboard writes ("٢٤"
 * and "२४" are "24"), plain blanks and hyphens for those at which no line may break, and nothing unseen.
 */
export const plainSigns = (text: string) =>
  text
    .replace(unseen, '')
    .replace(/[\u00a0\u202f]/g, ' ')
    .replace(/[\u2010\u2011]/g, '-')
    .replace(/[^\0-\xff]/g, (character) => {
      const code = character.charCodeAt(0);
      const zero = zeros.find((first) => code >= first && code < first + 10);
      return zero === undefined ? character : String(code - zero);
    });
