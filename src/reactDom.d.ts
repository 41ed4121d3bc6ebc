/** The one function of the browser's renderer that the app calls itself. */
declare module 'react-dom' {
  import type { ReactNode, ReactPortal } from 'react';

  export function createPortal(content: ReactNode, container: Element): ReactPortal;
}
