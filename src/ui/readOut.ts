import type { ReactElement } from 'react';

/** Android and browsers support live regions themselves; see `readOut.ios.tsx`. */
export const readOut = (text: ReactElement) => text;
