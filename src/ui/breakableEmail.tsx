/** Phones decide for themselves where to break a long email address. */
export const breakableEmail = (text?: string | number | null) => text;
