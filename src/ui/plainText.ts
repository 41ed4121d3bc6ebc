import type { ReactNode } from 'react';

/** The text that some content consists of, if it is nothing else. The service can give a number for a text. */
export const plainText = (content: ReactNode): string | undefined =>
  typeof content === 'string' || typeof content === 'number' ? String(content) : undefined;
