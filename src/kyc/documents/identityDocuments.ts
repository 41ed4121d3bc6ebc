import { messages } from '#/core/tables/messages';
import type { DocumentRow } from './documentRows';

export interface IdentityRow extends DocumentRow {
  /** What the document proves, while no kind is chosen. */
  proof: string;
}

const idKinds = ['Driving license', 'Passport'];
const addressKinds = [
  'Bank statement',
  'Gas bill',
  'Electricity bill',
  'Mortgage statement',
  'Phone bill',
];

/** The documents that the identity check of an individual asks for; the last has one kind only. */
export const identityDocuments: IdentityRow[] = [
  { label: 'dob', name: '', proof: 'Date of Birth Proof' },
  { label: 'address', name: '', proof: 'Address Proof' },
  { label: 'ssn', name: 'Social Security Card', proof: 'Social Security Number' },
];

/** The same for a customer who is not asked for them, and who types the number of the card. */
export const freeDocuments = identityDocuments.map((row) => ({ ...row, name: '' }));

/** What can be chosen for a row; no two rows prove the address by the same kind of document. */
export const kindsFor = (rows: readonly IdentityRow[], { label }: IdentityRow) =>
  label === 'dob'
    ? idKinds
    : addressKinds.filter((kind) => rows.every(({ name }) => name !== kind));

/** The rows after a choice. */
export const chooseKind = (rows: readonly IdentityRow[], index: number, name: string) =>
  rows.map((row, position) => {
    if (position === index) return { ...row, name, error: undefined };
    return addressKinds.includes(name) ? { ...row, error: undefined } : row;
  });

/** The rows, each with what it lacks. */
export const withIdentityErrors = (rows: readonly IdentityRow[]): IdentityRow[] =>
  rows.map((row) => ({ ...row, error: errorOf(row) }));

function errorOf({ name, proof, file }: IdentityRow) {
  if (!file) return `Please upload file for ${(name || proof).toLowerCase()}`;
  return name ? undefined : 'Please select file type';
}

/** What the typed number of the card lacks. */
export function typedNumberError(number: string) {
  if (!number) return 'Please enter social security card';
  return number.length < 9 ? 'Please enter a valid 9-digit social security card' : undefined;
}

/** What keeps documents that nobody has asked for from being sent. */
export function freeDocumentsError(rows: readonly IdentityRow[], number: string) {
  if (!rows.at(-1)?.file) return 'Please upload document for social security card';
  if (!number) return messages.SSN_ERROR;
  return number.length < 9 ? messages.SSN_INCORRECT_ERROR : undefined;
}
