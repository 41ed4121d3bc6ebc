/** The id of the frame in which the browser keeps what was printed last. */
export const printedFrame = 'printed';
