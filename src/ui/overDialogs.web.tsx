import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** Dialogs are siblings of the page in the document's body; later ones are on top. */
export const OverDialog = () => null;

export const overDialogs = (content: ReactNode) => createPortal(content, document.body);
