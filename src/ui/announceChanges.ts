import type { ReactElement } from 'react';

/** Android and browsers support live regions themselves; see `announceChanges.ios.tsx`. */
export const announceChanges = (text: ReactElement) => text;
