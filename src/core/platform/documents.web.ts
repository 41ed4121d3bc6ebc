import { USUAL_FAILURE } from '#/core/screen/failures';
import { forgetTraces } from './customerTraces';
import type { AppDocument, deliverDocument as deliverOnPhone } from './documents';
import { printedFrame } from './printedFrame';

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
    // A print that is asked for while `load` is still told comes later, when the title is back.
    frame.addEventListener('load', () => setTimeout(resolve), { once: true });
    document.body.append(frame);
  });
  // It stays until the next one or the sign-out: an iPhone draws it anew for each printer or paper that is tried.
  forgetTraces();
  frame.id = printedFrame;
  // The browser proposes the title of the page, not of the frame, as the name of the file.
  const { title } = document;
  document.title = frame.contentDocument?.title ?? name;
  try {
    frame.contentWindow?.print();
  } finally {
    document.title = title;
  }
}
