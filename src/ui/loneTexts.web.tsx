import type { ReactNode } from 'react';
import { joinTexts } from './joinTexts';

/**
 * Gives a text that stands beside something else an element of its own. A browser's translator puts elements in the
 * place of texts: React would go on changing the text that is gone, and fail at adding or removing what stands
 * beside it. The only text of an element it writes anew.
 */
export function loneTexts(children: ReactNode): ReactNode {
  if (!Array.isArray(children)) return children;
  const pieces = joinTexts(children);
  if (pieces.length < 2) return pieces[0];
  return pieces.map((piece, place) =>
    typeof piece === 'string' ? <span key={place}>{piece}</span> : piece,
  );
}
