/** On the phone everything is in one bundle. */
export const loadSharedScript = async (): Promise<void> => {};

export const fetchAhead = (): void => {};
