/** Phone apps have everything in one bundle. */
export const loadSharedScript = async (): Promise<void> => {};

export const fetchAhead = (): void => {};
