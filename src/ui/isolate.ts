/** Letters that are written from right to left, and marks that turn the direction. */
const turns = /[\u0590-\u08ff\u200e\u200f\u202a-\u202e\u2066-\u2069\ufb1d-\ufdff\ufe70-\ufeff]/;

/**
 * A text from outside, so that it cannot turn around what stands beside it, such as the digits of an
 * account number.
 */
export const isolate = (text: string) => (turns.test(text) ? `\u2068${text}\u2069` : text);
