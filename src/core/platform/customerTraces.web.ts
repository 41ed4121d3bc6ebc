import { printedFrame } from './printedFrame';

// The browser uploads the customer's own files, and partners have their own windows.

export function forgetUploaded(_form: object) {}

export function forgetTraces() {
  document.getElementById(printedFrame)?.remove();
}
