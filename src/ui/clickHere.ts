export interface MessagePart {
  text: string;
  /** What a press does; undefined for plain text. */
  link?: 'submit' | 'dismiss';
}

const LABEL = 'Click here';

/**
 * Splits a message at the words "Click here", which become a link. With `hasSecondLink`, the next
 * "click here" becomes another one.
 */
export function clickHereParts(message: string, hasSecondLink = false): MessagePart[] {
  const [before = '', after] = message.split(LABEL);
  if (after === undefined) return [{ text: message }];
  const parts: MessagePart[] = [{ text: before }, { text: LABEL, link: 'submit' }];

  const second = hasSecondLink ? after.indexOf('click here') : -1;
  if (second < 0) return [...parts, { text: after }];
  return [
    ...parts,
    { text: after.slice(0, second) },
    { text: LABEL, link: 'dismiss' },
    { text: after.slice(second + LABEL.length) },
  ];
}
