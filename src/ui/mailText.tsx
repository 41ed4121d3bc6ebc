/** A text in which a long mail address breaks at its signs in the browser. Phones choose the place themselves. */
export const mailText = (text?: string | number | null) => text;
