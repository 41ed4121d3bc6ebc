import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** Draws something over the page and its dialogs, which hang beside the page in the document's body. */
export const overDialogs = (content: ReactNode) => createPortal(content, document.body);
