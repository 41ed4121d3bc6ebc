import { serviceNames } from '#/core/tables/serviceNames';
import { repeatable } from '#/core/transport/repeatable';
import { post, type ApiResponse } from '#/core/transport/request';
import { formOfFiles } from '#/ui/formOfFiles';
import { type DocumentRow, sentFiles } from './documentRows';

export interface UploadReply extends ApiResponse {
  /** Some operations answer here, or in `status`, with a text of their own. */
  success?: string;
}

const upload = (path: string, tag: string) => (form: FormData) =>
  repeatable('upload', post<UploadReply>(path, form, tag));

export const uploadDocuments = upload('/profile/uploadDocuments', serviceNames.UPLOAD_DOCUMENTS);

/** For the identity check of an individual. */
export const uploadDocumentsIndividual = upload(
  '/signup/ActLnKycUploadService',
  serviceNames.UPLOAD_DOCUMENTS_INDIVIDUAL,
);

/** For a business whose identity check has passed. */
export const lnSuccessKYC = upload('/signup/lnSuccessKYC', serviceNames.UPLOAD_DOCUMENTS);

/** For a business whose identity check has failed. */
export const lnFailureKYC = upload('/signup/lnFailureKYC', serviceNames.UPLOAD_DOCUMENTS);

export const uploadTidalDocument = upload(
  '/profile/uploadTidalDocuments',
  serviceNames.UPLOAD_TIDAL_DOCUMENT,
);

/** The texts under names such as `file1` and `file2`. */
const numbered = (start: string, texts: readonly string[], ending = '') =>
  Object.fromEntries(texts.map((text, index) => [`${start}${index + 1}${ending}`, text]));

/** The files by their own names. */
export const byFileName = (rows: readonly DocumentRow[]) =>
  numbered(
    'file',
    sentFiles(rows).flatMap((file) => file?.name ?? []),
  );

/** As `byFileName`, with an empty name for a row without a file. */
export const byRow = (rows: readonly DocumentRow[]) =>
  numbered(
    'file',
    sentFiles(rows).map((file) => file?.name ?? ''),
  );

/** The files by what the customer calls them, under names such as `doc1`. */
export const byDocumentName = (rows: readonly DocumentRow[], ending = '') =>
  numbered(
    'doc',
    rows.filter(({ file }) => file).map(({ name }) => name.replaceAll(' ', '_')),
    ending,
  );

/** The chosen files, then what they are and whose. */
export const documentForm = (rows: readonly DocumentRow[], uploadDetails: object) =>
  formOfFiles(
    sentFiles(rows).flatMap((file) => file ?? []),
    { uploadDetails },
  );
