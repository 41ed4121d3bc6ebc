/** When the signed-in side was last used. Only browsers store it, as a reload restarts the app. */
export const readLastUse = () => 0;

export function storeLastUse(_now: number) {}
