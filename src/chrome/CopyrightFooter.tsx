/** Only browser pages close with the copyright line. */
export const CopyrightFooter = () => null;
