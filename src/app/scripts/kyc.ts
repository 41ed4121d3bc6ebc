/*
 * Maps the page names of the `kyc` script to the components that draw them.
 */
import LNFailureBusiness from '#/kyc/documents/LNFailureBusiness';
import LNSuccessBusiness from '#/kyc/documents/LNSuccessBusiness';
import TidalDocuments from '#/kyc/documents/TidalDocuments';
import UploadDocument from '#/kyc/documents/UploadDocument';
import UploadDocumentLN from '#/kyc/documents/UploadDocumentLN';
import UserIdentification from '#/kyc/identification/UserIdentification';
import type { ScreensOf } from '../screens';

/**
 * A page that `pages.ts` adds to `kyc` breaks type checking here until it has an entry.
 */
export const screens: ScreensOf<'kyc'> = {
  LNFailureBusiness,
  LNSuccessBusiness,
  TidalDocuments,
  UploadDocument,
  UploadDocumentLN,
  UserIdentification,
};
