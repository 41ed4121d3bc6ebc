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

/** The chosen files, in the order of their rows. */
export const filesOf = (rows: readonly DocumentRow[]) => rows.flatMap(({ file }) => file ?? []);

const MEGABYTE = 1024 * 1024;
const kinds = ['pdf', 'jpg', 'jpeg', 'tiff', 'tif', 'oxps', 'png', 'octet-stream'];
const KINDS = 'PDF / JPG / JPEG / TIFF / PNG / OXPS';

export const fileNote = (megabytes: number) => `Each file can be ${KINDS} below ${megabytes}MB.`;

/** Why a file cannot be taken. */
export function objectionTo(
  file: PickedFile,
  rows: readonly DocumentRow[],
  megabytes: number,
): string | undefined {
  const holder = rows.find((row) => row.file?.name === file.name);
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
