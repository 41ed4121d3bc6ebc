import { Fragment } from 'react';

/** Makes a long email address break before "@" or "." rather than within a word. */
export const mailText = (text?: string | number | null) =>
  typeof text === 'string' && text.includes('@')
    ? text.split(/(?=[@.])/).map((part, place) => (
        <Fragment key={place}>
          {place > 0 && <wbr />}
          <span>{part}</span>
        </Fragment>
      ))
    : text;
