/** Only browser pages have a copyright line. */
export const CopyrightFooter = () => null;
