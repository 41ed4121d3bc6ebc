/*
 * Opens the browser's file dialog through a hidden input that is removed once the dialog ends.
 */
import type { pickDocument as pick } from './pickFile';

const uploadable = ['.pdf', '.jpg', '.jpeg', '.tif', '.tiff', '.png', '.oxps'];

/** `expo-document-picker` would open the same dialog, but loads its code for phones first. */
export const pickDocument: typeof pick = () =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    const end = () => {
      const file = input.files?.[0];
      input.remove();
      // Extends the `File` itself, because a spread would lose its inherited `name`, `size` and
      // `type`.
      resolve(file && Object.assign(file, { uri: URL.createObjectURL(file) }));
    };
    Object.assign(input, { type: 'file', accept: uploadable.join(), hidden: true });
    input.addEventListener('change', end);
    // Without this, cancelling would leave the promise pending.
    input.addEventListener('cancel', end);
    document.body.append(input);
    input.click();
  });
