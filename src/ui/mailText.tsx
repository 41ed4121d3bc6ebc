/** Phones decide for themselves where to break a long email address. */
export const mailText = (text?: string | number | null) => text;
