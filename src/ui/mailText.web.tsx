import { Fragment } from 'react';

/** A text in which a long mail address breaks at its signs, not within a word. A number is none. */
export const mailText = (text?: string | number | null) =>
  typeof text === 'string' && text.includes('@')
    ? text.split(/(?=[@.])/).map((part, place) => (
        <Fragment key={place}>
          {place > 0 && <wbr />}
          <span>{part}</span>
        </Fragment>
      ))
    : text;
