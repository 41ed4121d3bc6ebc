/** Tells the browser's other tabs that the customer's records have changed. A phone has none. */
export const tellOtherTabs = () => {};

/** Hears it from them. */
export function followOtherTabs(_onChange: () => void) {}
