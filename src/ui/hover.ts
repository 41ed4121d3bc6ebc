/** Phones have no mouse. */
export const isHoverEnabled = (): boolean => false;
