/** Right-to-left letters, and marks that change the direction. */
const turns = /[\u0590-\u08ff\u200e\u200f\u202a-\u202e\u2066-\u2069\ufb1d-\ufdff\ufe70-\ufeff]/;

/**
 * Wraps a text from outside so that it can't reorder what is next to it, such as the digits of an
 * account number.
 */
export const isolate = (text: string) => (turns.test(text) ? `\u2068${text}\u2069` : text);
