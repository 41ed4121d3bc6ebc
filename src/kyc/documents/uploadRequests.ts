import { serviceNames } from '#/core/tables/serviceNames';
import { repeatable } from '#/core/transport/repeatable';
import { post, type ApiResponse } from '#/core/transport/request';
import { formOfFiles } from '#/ui/formOfFiles';
import { type DocumentRow, sentFiles } from './documentRows';

export interface UploadReply extends ApiResponse {
  /** Some operations report their outcome here, or in `status`, in their own words. */
  success?: string;
}

const upload = (path: string, tag: string) => (form: FormData) =>
  repeatable('upload', post<UploadReply>(path, form, tag));

export const uploadDocuments = upload('/profile/uploadDocuments', serviceNames.UPLOAD_DOCUMENTS);

/** For an individual's identity check. */
export const uploadDocumentsIndividual = upload(
  '/signup/ActLnKycUploadService',
  serviceNames.UPLOAD_DOCUMENTS_INDIVIDUAL,
);

/** For a business that has passed its identity check. */
export const lnSuccessKYC = upload('/signup/lnSuccessKYC', serviceNames.UPLOAD_DOCUMENTS);

/** For a business that has failed its identity check. */
export const lnFailureKYC = upload('/signup/lnFailureKYC', serviceNames.UPLOAD_DOCUMENTS);

export const uploadTidalDocument = upload(
  '/profile/uploadTidalDocuments',
  serviceNames.UPLOAD_TIDAL_DOCUMENT,
);

/** Puts texts under numbered names, such as `file1` and `file2`. */
const numbered = (start: string, texts: readonly string[], ending = '') =>
  Object.fromEntries(texts.map((text, index) => [`${start}${index + 1}${ending}`, text]));

/** The names of the chosen files. */
export const byFileName = (rows: readonly DocumentRow[]) =>
  numbered(
    'file',
    sentFiles(rows).flatMap((file) => file?.name ?? []),
  );

/** Like `byFileName`, with an empty name for a row without a file. */
export const byRow = (rows: readonly DocumentRow[]) =>
  numbered(
    'file',
    sentFiles(rows).map((file) => file?.name ?? ''),
  );

/** The names of the documents that have a file, under `doc1`, `doc2` and so on. */
export const byDocumentName = (rows: readonly DocumentRow[], ending = '') =>
  numbered(
    'doc',
    rows.filter(({ file }) => file).map(({ name }) => name.replaceAll(' ', '_')),
    ending,
  );

/** The chosen files, followed by the details about them and the customer. */
export const documentForm = (rows: readonly DocumentRow[], uploadDetails: object) =>
  formOfFiles(
    sentFiles(rows).flatMap((file) => file ?? []),
    { uploadDetails },
  );
