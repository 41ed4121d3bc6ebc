/** Tells other browser tabs that the customer's records have changed. Phone apps have no tabs. */
export const tellOtherTabs = () => {};

/** Calls back when another tab calls `tellOtherTabs`. */
export function followOtherTabs(_onChange: () => void) {}
