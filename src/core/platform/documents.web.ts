import { USUAL_FAILURE } from '#/core/screen/failures';
import { forgetTraces } from './customerTraces';
import type { AppDocument, deliverDocument as deliverOnPhone } from './documents';
import { printedFrame } from './printedFrame';

/** Opens the browser's print dialog, which can also save the document as a PDF. */
export const deliverDocument: typeof deliverOnPhone = async (make) => {
  try {
    await print(make());
  } catch {
    // Some in-app browsers can't print at all.
    window.alert(USUAL_FAILURE);
  }
};

async function print({ name, html }: AppDocument) {
  const frame = document.createElement('iframe');
  frame.setAttribute('aria-hidden', 'true');
  frame.style.cssText = 'position:fixed;width:0;height:0;border:0;visibility:hidden';
  frame.srcdoc = html;
  await new Promise((resolve) => {
    // If called during the `load` event, `print` would wait until the title has been restored.
    frame.addEventListener('load', () => setTimeout(resolve), { once: true });
    document.body.append(frame);
  });
  // The frame stays until the next print or the sign-out, as iPhones render it again for every
  // printer or paper size that is tried.
  forgetTraces();
  frame.id = printedFrame;
  // The browser suggests the page's title, not the frame's, as the file name.
  const { title } = document;
  document.title = frame.contentDocument?.title ?? name;
  try {
    frame.contentWindow?.print();
  } finally {
    document.title = title;
  }
}
