import { haveSameContent } from '#/core/platform/sameContent';
import type { PickedFile } from '#/ui/pickFile';

/** One document that the customer is asked for. */
export interface DocumentRow {
  /** Its title, the kind that was chosen for it, or the name that the customer has typed. */
  name: string;
  /** What other rows call it when they are given the same file; nothing while it has no fixed name. */
  label?: string;
  file?: PickedFile;
  /** What is missing. */
  error?: string;
  /** The service does not need it. */
  isHidden?: boolean;
}

export const changeRow = <Row>(
  rows: readonly Row[],
  index: number,
  change: Partial<NoInfer<Row>>,
): Row[] => rows.map((row, position) => (position === index ? { ...row, ...change } : row));

/**
 * The file of each row as it is sent. Phones call every photograph by one name; there each gets a name of
 * its own, by which the service tells them apart.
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

/** The browser's own files cannot be changed. */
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

/** Why a file cannot be taken. */
export async function objectionTo(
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

/** The kind by the media type, or by the file's ending where the device knows no type. */
const kindOf = ({ type, name }: PickedFile) =>
  (type ? /\/(.*)/ : /\.([^.]*)$/).exec(type || name)?.[1]?.toLowerCase() ?? '';
