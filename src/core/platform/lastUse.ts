/** When somebody last used the signed-in side. Only browsers keep it, as they load the app again and again. */
export const readLastUse = () => 0;

export function storeLastUse(_now: number) {}
