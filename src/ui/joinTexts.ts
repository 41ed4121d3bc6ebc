import { Children, type ReactNode } from 'react';

type Piece = Exclude<ReturnType<typeof Children.toArray>[number], number>;

/** Joins adjacent strings and numbers: `Pay {amount} now` arrives as three children. */
export function joinTexts(children: ReactNode): Piece[] {
  const joined: Piece[] = [];
  for (const child of Children.toArray(children)) {
    const last = joined.at(-1);
    if (typeof child !== 'string' && typeof child !== 'number') joined.push(child);
    else if (typeof last === 'string') joined[joined.length - 1] = last + child;
    else joined.push(String(child));
  }
  return joined;
}
