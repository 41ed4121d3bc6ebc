import { Fragment } from 'react';

/** Makes a long email address break before "@" or "." rather than within a word. */
export const breakableEmail = (text?: string | number | null) =>
  typeof text === 'string' && text.includes('@')
    ? text.split(/(?=[@.])/).map((part, index) => (
        <Fragment key={index}>
          {index > 0 && <wbr />}
          <span>{part}</span>
        </Fragment>
      ))
    : text;
