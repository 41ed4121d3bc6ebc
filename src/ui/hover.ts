/** Whether hover effects may show now; a phone has no mouse. */
export const isHoverEnabled = (): boolean => false;
