import type { ReactNode } from 'react';
import { joinTexts } from './joinTexts';

/**
 * Wraps text that has siblings in an element of its own. Browser translators replace text nodes
 * with elements: React would keep updating the text that is gone, and fail to add or remove its
 * siblings. An element's only text is safe, because React rewrites it.
 */
export function loneTexts(children: ReactNode): ReactNode {
  if (!Array.isArray(children)) return children;
  const pieces = joinTexts(children);
  if (pieces.length < 2) return pieces[0];
  return pieces.map((piece, index) =>
    typeof piece === 'string' ? <span key={index}>{piece}</span> : piece,
  );
}
