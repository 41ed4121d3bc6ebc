import type { PickedFile } from './pickFile';

/** What `FormData` accepts here: the file itself in the browser, an object with a URI on phones. */
interface FileForm {
  append(name: string, value: string | PickedFile): void;
}

/** An upload with each file as a part "file", in order, followed by records that describe them. */
export function formOfFiles(files: readonly PickedFile[], records: Record<string, object>) {
  const form = new FormData();
  const parts: FileForm = form;
  for (const file of files) {
    // Android doesn't send files without a type.
    parts.append('file', file.type ? file : withType(file));
  }
  for (const [name, record] of Object.entries(records)) parts.append(name, JSON.stringify(record));
  return form;
}

/** The browser's own files can't be copied, and need no type. */
const withType = (file: PickedFile) =>
  file instanceof Blob ? file : { ...file, type: 'application/octet-stream' };
