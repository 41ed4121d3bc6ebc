import { useState } from 'react';

/**
 * Keeps the blanks behind a typed text in its field and from everybody else. A phone's keyboard puts one behind each
 * word that it proposes, whether another word follows or not. Where the screen takes `isOneWord`, they do not show
 * either: taken out later, while a phone's keyboard writes the next word, they would double its first letter.
 */
export function useEndBlanks(value: string, isOneWord = false) {
  /**
   * By the length of the text before them: the screen may write some letters otherwise, or refuse the text and stay
   * with the last one. A text of another length is its own.
   */
  const [ends, setEnds] = useState<ReadonlyMap<number, string>>(new Map());
  const blanks = (value && ends.get(value.length)) ?? '';
  return {
    /** What the field shows. */
    shown: isOneWord ? value : value + blanks,
    /** What the screen gets of a typed text. */
    take(entry: string) {
      const isBehind = isOneWord && entry.startsWith(value);
      const typed = isBehind ? value + blanks + entry.slice(value.length) : entry;
      const text = typed.trimEnd();
      const end = typed.slice(text.length);
      // Two blanks become a full stop and one, for which some keyboards first take the blank out.
      setEnds(
        new Map([
          [value.length, blanks || end],
          [text.length, end],
        ]),
      );
      return text;
    },
    /** Nobody goes on typing. */
    drop: () => setEnds(new Map()),
  };
}
