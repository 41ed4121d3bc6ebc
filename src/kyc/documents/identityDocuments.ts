import { messages } from '#/core/tables/messages';
import type { DocumentRow } from './documentRows';

export interface IdentityRow extends DocumentRow {
  /** What the document proves. Messages use it until a kind is chosen. */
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

/** The documents that an individual's identity check requires. The last one has only one kind. */
export const identityDocuments: IdentityRow[] = [
  { label: 'dob', name: '', proof: 'Date of Birth Proof' },
  { label: 'address', name: '', proof: 'Address Proof' },
  { label: 'ssn', name: 'Social Security Card', proof: 'Social Security Number' },
];

/** The same documents for a customer who isn't asked for them, with no kind chosen. */
export const freeDocuments = identityDocuments.map((row) => ({ ...row, name: '' }));

/** Returns the kinds to choose from. No two rows can prove the address by the same kind. */
export const kindsFor = (rows: readonly IdentityRow[], { label }: IdentityRow) =>
  label === 'dob'
    ? idKinds
    : addressKinds.filter((kind) => rows.every(({ name }) => name !== kind));

/** Returns the rows after a choice of kind. A kind of address proof clears all errors. */
export const chooseKind = (rows: readonly IdentityRow[], index: number, name: string) =>
  rows.map((row, position) => {
    if (position === index) return { ...row, name, error: undefined };
    return addressKinds.includes(name) ? { ...row, error: undefined } : row;
  });

export const withIdentityErrors = (rows: readonly IdentityRow[]): IdentityRow[] =>
  rows.map((row) => ({ ...row, error: errorOf(row) }));

function errorOf({ name, proof, file }: IdentityRow) {
  if (!file) return `Please upload file for ${(name || proof).toLowerCase()}`;
  return name ? undefined : 'Please select file type';
}

/** Returns the message while the number of the social security card is typed. */
export function typedNumberError(number: string) {
  if (!number) return 'Please enter social security card';
  return number.length < 9 ? 'Please enter a valid 9-digit social security card' : undefined;
}

/** Returns what keeps a customer from sending documents that nobody has asked for. */
export function freeDocumentsError(rows: readonly IdentityRow[], number: string) {
  if (!rows.at(-1)?.file) return 'Please upload document for social security card';
  if (!number) return messages.SSN_ERROR;
  return number.length < 9 ? messages.SSN_INCORRECT_ERROR : undefined;
}
