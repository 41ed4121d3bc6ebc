import { useState } from 'react';

/**
 * Keeps trailing spaces in the field instead of passing them on: phone keyboards add one after each
 * suggested word, even after the last. With `rejectsSpaces` the field doesn't show them either.
 * Removing them later, while the keyboard is composing the next word, would duplicate its first
 * letter.
 */
export function useTrailingSpaces(value: string, rejectsSpaces = false) {
  /**
   * Trailing spaces by the length of the text before them, because the screen may change letters,
   * or refuse the text and keep the last one. A text of another length is the screen's own.
   */
  const [ends, setEnds] = useState<ReadonlyMap<number, string>>(new Map());
  const blanks = (value && ends.get(value.length)) ?? '';
  return {
    shown: rejectsSpaces ? value : value + blanks,
    /** Returns what the screen gets of a typed text. */
    take(entry: string) {
      const isBehind = rejectsSpaces && entry.startsWith(value);
      const typed = isBehind ? value + blanks + entry.slice(value.length) : entry;
      const text = typed.trimEnd();
      const end = typed.slice(text.length);
      // Keep the space of the last text as well, in case the screen refuses this one. Keyboards
      // turn two spaces into a full stop and a space, and some delete the first space beforehand.
      setEnds(
        new Map([
          [value.length, blanks || end],
          [text.length, end],
        ]),
      );
      return text;
    },
    /** Call when the field loses the focus. */
    drop: () => setEnds(new Map()),
  };
}
