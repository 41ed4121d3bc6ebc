import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { type ApiResponse, post } from '#/core/transport/request';
import type { DocumentRow } from './documentRows';

export interface BusinessRow extends DocumentRow {
  note?: string;
}

const document = (name: string, note?: string): BusinessRow => ({ name, label: name, note });

const OWNERS = 'Beneficial Ownership Details';

/** The documents that every business owes, in the service's order. */
export const companyDocuments = [
  document('Article of Incorporation / Article of Association / Certificate of Incorporation'),
  document('W8/W9 Certificate'),
  document('Address Proof', 'Utility bill'),
  document(
    'Board Resolution',
    'Please upload board resolution / document on Business letterhead, as proof of authorizing the person registered to conduct financial transaction on behalf of the business',
  ),
  document(
    OWNERS,
    'Please provide details (Name and Ownership percentage) of everyone who owns 25% or more of the organization on the business letterhead)',
  ),
  document('Ownership structure'),
];

interface SuccessCheckReply extends ApiResponse {
  /** "N" for a business without owners to declare. */
  BENEFIOWNERSFLAG?: string;
  /** "FREEZE" if the documents can't be postponed any longer. */
  KYCSTATUS_BUS?: string;
}

export const lnBusinessSucessCheck = (customerId?: ServiceId) =>
  post<SuccessCheckReply>(
    '/signup/BusLNSuccessCheckSubLater',
    { customerId },
    serviceNames.BUSINESS_LNSUCCESS_CHECK,
  );

/** Hides the documents that aren't due. They stay in the list because the upload names them too. */
export function withStatuses(
  rows: readonly BusinessRow[],
  statuses: unknown,
  ownersFlag?: string,
): BusinessRow[] {
  if (!Array.isArray(statuses)) return [...rows];
  return rows
    .map((row, index) => ({ ...row, isHidden: !['REJECTED', ''].includes(statuses[index]) }))
    .filter(({ name, isHidden }) => isHidden || name !== OWNERS || ownersFlag !== 'N');
}

/** Whether all documents are sent now, or some later. */
export function flagOf(rows: readonly DocumentRow[], ownersFlag?: string): 'now' | 'later' {
  const count = rows.filter(({ file }) => file).length;
  const isComplete = (count === 6 && ownersFlag === 'Y') || (count === 5 && ownersFlag === 'N');
  return isComplete ? 'now' : 'later';
}

type FailureFlag = 'FILE11' | 'FILE12' | 'FILE13' | 'FILE3' | 'FILE41' | 'FILE42' | 'FILE5';

/** "false" for a document that is still needed. */
type FailureCheckReply = ApiResponse & { [Flag in FailureFlag]?: string | boolean | null };

export const lnBusinessFailureCheck = (customerId?: ServiceId) =>
  post<FailureCheckReply>(
    '/signup/BusLNFailureFileCheck',
    { customerId: Number(customerId) },
    serviceNames.BUSINESS_LNFAILURE_CHECK,
  );

/** The documents that can remedy a failed check, with the flags that call for each. */
const remedies: [row: BusinessRow, flags: FailureFlag[]][] = [
  [document('W8/W9 Certificate'), ['FILE11', 'FILE12', 'FILE13']],
  [document('Phone Bill'), ['FILE3']],
  [document('SSN Copy'), ['FILE41', 'FILE42']],
  [document('Driving Licence or Passport Copy'), ['FILE5']],
];

export const allRemedies = remedies.map(([row]) => row);

/** Returns the documents that the service needs, or all of them if the response lacks a flag. */
export function remediesFor(reply: FailureCheckReply): BusinessRow[] {
  const isWhole = remedies.every(([, flags]) => flags.every((flag) => reply[flag]));
  if (!isWhole) return allRemedies;
  return remedies
    .filter(([, flags]) => flags.some((flag) => reply[flag] === 'false'))
    .map(([row]) => row);
}

/** Returns a message that names the documents without a file; undefined if there are none. */
export function missingFiles(rows: readonly DocumentRow[]): string | undefined {
  const missing = rows.filter(({ file }) => !file).map(({ name }) => name);
  if (!missing.length) return undefined;
  return `Please upload ${missing.join(', ')} ${missing.length === 1 ? 'document' : 'documents'}`;
}
