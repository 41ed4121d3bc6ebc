import type { savePdf as savePdfOnPhone } from './savePdf';

/** The browser reads the content after the press, and says nothing when it is done. */
const READING_TIME = 250;

/** Hands the PDF to the browser, which keeps it as any download. */
export const savePdf: typeof savePdfOnPhone = async (name, load) => {
  const address = URL.createObjectURL(new Blob([await load()], { type: 'application/pdf' }));
  const link = document.createElement('a');
  link.href = address;
  link.download = `${name}.pdf`;
  link.click();
  setTimeout(() => URL.revokeObjectURL(address), READING_TIME);
};
