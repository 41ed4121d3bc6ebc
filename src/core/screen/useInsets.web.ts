const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** Nothing reaches into a browser's page. */
export const useInsets = () => none;
