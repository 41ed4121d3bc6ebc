/** The id of the browser frame with the document that was printed last. */
export const printedFrame = 'printed';
