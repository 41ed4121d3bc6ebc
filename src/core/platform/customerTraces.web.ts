import { printedFrame } from './printedFrame';

// Browsers upload the customer's own files, not copies, and partners open in their own windows.

export function forgetUploaded(_form: object) {}

export function forgetTraces() {
  document.getElementById(printedFrame)?.remove();
}
