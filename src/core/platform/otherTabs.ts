/** Tells other browser tabs that the customer's records have changed. Phone apps have no tabs. */
export const notifyOtherTabs = () => {};

/** Calls back when another tab calls `notifyOtherTabs`. */
export function subscribeToOtherTabs(_onChange: () => void) {}
