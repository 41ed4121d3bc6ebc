import type { ReactNode } from 'react';

/** Phones translate no pages; see `loneTexts.web.tsx`. */
export const loneTexts = (children: ReactNode) => children;
