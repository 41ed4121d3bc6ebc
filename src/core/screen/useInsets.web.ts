const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** Nothing reaches into a page in the browser. */
export const useInsets = () => none;
