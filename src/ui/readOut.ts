import type { ReactElement } from 'react';

/** Android and browsers read out a text that changes of their own accord; see `readOut.ios.tsx`. */
export const readOut = (text: ReactElement) => text;
