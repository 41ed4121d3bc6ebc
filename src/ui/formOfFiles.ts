import type { PickedFile } from './pickFile';

/** A picked file is what forms take here: in the browser the file itself, on the phone its address. */
interface FileForm {
  append(name: string, value: string | PickedFile): void;
}

/** Files as they are uploaded: each as a part "file", in this order, then a record of what they are. */
export function formOfFiles(files: readonly PickedFile[], records: Record<string, object>) {
  const form = new FormData();
  const parts: FileForm = form;
  for (const file of files) {
    // Android sends no file without a type.
    parts.append('file', file.type ? file : withType(file));
  }
  for (const [name, record] of Object.entries(records)) parts.append(name, JSON.stringify(record));
  return form;
}

/** The browser's own files cannot be copied, and need no type. */
const withType = (file: PickedFile) =>
  file instanceof Blob ? file : { ...file, type: 'application/octet-stream' };
