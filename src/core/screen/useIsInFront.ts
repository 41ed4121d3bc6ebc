import { createContext, use } from 'react';

/** Set by the navigator for each page. */
export const PageInFront = createContext(true);

/** Whether the customer sees the page. On the phone, pages below it stay mounted. */
export const useIsInFront = () => use(PageInFront);
