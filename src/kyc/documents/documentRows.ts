import { haveSameContent } from '#/core/platform/sameContent';
import type { PickedFile } from '#/ui/pickFile';

/** A document on an upload page. */
export interface DocumentRow {
  /** The document's title, the chosen kind of document, or a name typed by the customer. */
  name: string;
  /** Names the row when its file is chosen again elsewhere; undefined without a fixed name. */
  label?: string;
  file?: PickedFile;
  error?: string;
  /** The service doesn't need this document. */
  isHidden?: boolean;
}

export const changeRow = <Row>(
  rows: readonly Row[],
  index: number,
  change: Partial<NoInfer<Row>>,
): Row[] => rows.map((row, position) => (position === index ? { ...row, ...change } : row));

/**
 * Returns the rows' files as they are sent. Phones give every photo the same name, so repeated
 * names get a number to tell the files apart.
 */
export function sentFiles(rows: readonly DocumentRow[]): (PickedFile | undefined)[] {
  const taken = new Set<string>();
  return rows.map(({ file }) => {
    if (!file) return undefined;
    let { name } = file;
    for (let count = 2; taken.has(name); count++) {
      name = file.name.replace(/(\.[^.]*)?$/, `-${count}$1`);
    }
    taken.add(name);
    return name === file.name ? file : renamed(file, name);
  });
}

/** A browser's `File` is read-only, so it has to be copied. */
const renamed = (file: PickedFile, name: string): PickedFile =>
  file instanceof Blob
    ? Object.assign(new File([file], name, { type: file.type }), { uri: file.uri })
    : { ...file, name };

const MEGABYTE = 1024 * 1024;
const kinds = ['pdf', 'jpg', 'jpeg', 'tiff', 'tif', 'oxps', 'png', 'octet-stream'];
const KINDS = 'PDF / JPG / JPEG / TIFF / PNG / OXPS';

export const fileNote = (megabytes: number) => `Each file can be ${KINDS} below ${megabytes}MB.`;

async function isSame(one: PickedFile, other: PickedFile) {
  if (one.name !== other.name || one.size !== other.size) return false;
  return haveSameContent(one, other).catch(() => false);
}

/** Returns why a file can't be accepted, or undefined if it can. */
export async function fileError(
  file: PickedFile,
  rows: readonly DocumentRow[],
  megabytes: number,
): Promise<string | undefined> {
  const areSame = await Promise.all(rows.map((row) => row.file && isSame(row.file, file)));
  const holder = rows[areSame.indexOf(true)];
  if (holder) {
    const use = holder.label ? `already upload for ${holder.label}` : 'already uploaded';
    return `${file.name} ${use}. Please upload different document`;
  }
  if (file.size >= megabytes * MEGABYTE) return `You can upload file below ${megabytes}MB`;
  return kinds.includes(kindOf(file)) ? undefined : `You can upload only ${KINDS}`;
}

/** Returns the subtype of the media type, or the file extension if the device knows no type. */
const kindOf = ({ type, name }: PickedFile) =>
  (type ? /\/(.*)/ : /\.([^.]*)$/).exec(type || name)?.[1]?.toLowerCase() ?? '';
