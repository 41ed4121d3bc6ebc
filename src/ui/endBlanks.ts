import { useState } from 'react';

/**
 * Keeps the blanks behind a typed text in its field and from everybody else. A phone's keyboard puts one behind each
 * word that it proposes, whether another word follows or not.
 */
export function useEndBlanks(value: string) {
  const [ends, setEnds] = useState({ before: '', ifSame: '', ifChanged: '' });
  const blanks = value && (value === ends.before ? ends.ifSame : ends.ifChanged);
  return {
    /** What the field shows. */
    shown: value + blanks,
    /** What the screen gets of a typed text. It may refuse it, and then the field stays as it is. */
    take(typed: string) {
      const text = typed.trimEnd();
      const ifChanged = typed.slice(text.length);
      setEnds({ before: value, ifSame: text === value ? ifChanged : blanks, ifChanged });
      return text;
    },
    /** Nobody goes on typing. */
    drop: () => setEnds({ before: '', ifSame: '', ifChanged: '' }),
  };
}
