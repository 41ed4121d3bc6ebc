/*
 * Supplies three blank document rows and gives each row an error for the half it lacks, its name
 * or its file.
 */
import type { DocumentRow } from './documentRows';

/** Three documents that the customer names; only the first is required. */
export const namedDocuments: DocumentRow[] = Array.from({ length: 3 }, () => ({ name: '' }));

export const withNamingErrors = (rows: readonly DocumentRow[]): DocumentRow[] =>
  rows.map((row, index) => ({ ...row, error: errorOf(row, index === 0) }));

function errorOf({ name, file }: DocumentRow, isRequired: boolean) {
  // An entirely blank row passes, unless it is the first.
  if (!name && !file) return isRequired ? 'Please upload document' : undefined;
  if (!name) return 'Please enter document name';
  return file ? undefined : `Please upload file for ${name.toLowerCase()}`;
}
