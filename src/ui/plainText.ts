import type { ReactNode } from 'react';

/** The content as a string, if it is nothing but text. The service may send numbers for strings. */
export const plainText = (content: ReactNode): string | undefined =>
  typeof content === 'string' || typeof content === 'number' ? String(content) : undefined;
