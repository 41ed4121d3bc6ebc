import type { savePdf as savePdfOnPhone } from './savePdf';

/** Milliseconds. The browser reads the content after the click, and doesn't say when it is done. */
const READING_TIME = 250;

/** Hands the PDF to the browser as a download. */
export const savePdf: typeof savePdfOnPhone = async (name, load) => {
  const address = URL.createObjectURL(new Blob([await load()], { type: 'application/pdf' }));
  const link = document.createElement('a');
  link.href = address;
  link.download = `${name}.pdf`;
  link.click();
  setTimeout(() => URL.revokeObjectURL(address), READING_TIME);
};
