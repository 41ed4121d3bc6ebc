import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** Dialogs hang beside the page in the document's body; what comes later lies above them. */
export const OverDialog = () => null;

/** Draws something over the page and whatever dialog is open. */
export const overDialogs = (content: ReactNode) => createPortal(content, document.body);
