import { createContext, use } from 'react';

/** What the navigator says of the page around a view. */
export const PageInFront = createContext(true);

/** Whether the page is the one that the customer sees; pages below it stay mounted on the phone. */
export const useIsInFront = () => use(PageInFront);
