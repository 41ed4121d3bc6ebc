import { USUAL_FAILURE } from '#/core/screen/failures';
import type { AppDocument, deliverDocument as deliverOnPhone } from './documents';

/** Hands the document to the browser's print, from where it can also be saved as a PDF. */
export const deliverDocument: typeof deliverOnPhone = async (make) => {
  try {
    await print(make());
  } catch {
    // Some browsers inside other apps cannot print at all.
    window.alert(USUAL_FAILURE);
  }
};

async function print({ name, html }: AppDocument) {
  const frame = document.createElement('iframe');
  frame.setAttribute('aria-hidden', 'true');
  frame.style.cssText = 'position:fixed;width:0;height:0;border:0;visibility:hidden';
  frame.srcdoc = html;
  await new Promise((resolve) => {
    frame.addEventListener('load', resolve, { once: true });
    document.body.append(frame);
  });
  // The browser proposes the title as the name of the file.
  const title = document.title;
  document.title = name;
  frame.contentWindow?.addEventListener('afterprint', () => frame.remove(), { once: true });
  try {
    frame.contentWindow?.print();
  } finally {
    document.title = title;
  }
}
