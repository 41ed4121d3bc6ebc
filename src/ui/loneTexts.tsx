import type { ReactNode } from 'react';

/** Only browsers translate pages; see `loneTexts.web.tsx`. */
export const loneTexts = (children: ReactNode) => children;
