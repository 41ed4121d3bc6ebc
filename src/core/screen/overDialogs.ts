import type { ReactNode } from 'react';

/** Draws something where it stands. The phone's dialogs have windows of their own, above the app's. */
export const overDialogs = (content: ReactNode) => content;
