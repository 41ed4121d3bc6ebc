import { Children, type ReactNode } from 'react';

type Piece = Exclude<ReturnType<typeof Children.toArray>[number], number>;

/** What a view shows, with texts that follow each other as one: `Pay {amount} now` comes in three pieces. */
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
