// The browser uploads the customer's own files, and partners have their own windows.

export function forgetUploaded(_form: object) {}

/** The id of the frame that holds what was printed last. */
export const printedFrame = 'printed';

export function forgetTraces() {
  document.getElementById(printedFrame)?.remove();
}
