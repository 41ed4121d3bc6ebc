/** The zeros of the keyboards that write digits of their own; the other nine follow each of them. */
const zeros = [...'٠۰०০੦૦୦௦౦೦൦๐０'].map((zero) => zero.charCodeAt(0));

/** A typed text with its digits as 0 to 9, whatever the keyboard writes: "٢٤" and "२४" are "24". */
export const plainDigits = (text: string) =>
  text.replace(/[^\0-\xff]/g, (character) => {
    const code = character.charCodeAt(0);
    const zero = zeros.find((first) => code >= first && code < first + 10);
    return zero === undefined ? character : String(code - zero);
  });
