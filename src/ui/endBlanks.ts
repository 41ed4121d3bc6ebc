import { useState } from 'react';

/**
 * Keeps the blanks behind a typed text in its field and from everybody else. A phone's keyboard puts one behind each
 * word that it proposes, whether another word follows or not.
 */
export function useEndBlanks(value: string) {
  /**
   * By the length of the text before them: the screen may write some letters otherwise, or refuse the text and stay
   * with the last one. A text of another length is its own.
   */
  const [ends, setEnds] = useState<ReadonlyMap<number, string>>(new Map());
  const blanks = (value && ends.get(value.length)) ?? '';
  return {
    /** What the field shows. */
    shown: value + blanks,
    /** What the screen gets of a typed text. */
    take(typed: string) {
      const text = typed.trimEnd();
      setEnds(
        new Map([
          [value.length, blanks],
          [text.length, typed.slice(text.length)],
        ]),
      );
      return text;
    },
    /** Nobody goes on typing. */
    drop: () => setEnds(new Map()),
  };
}
