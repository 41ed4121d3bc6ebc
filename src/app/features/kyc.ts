/*
 * Pairs two upload screens with the page names that select them.
 */
import UploadDocument from '#/kyc/documents/UploadDocument';
import UploadDocumentLN from '#/kyc/documents/UploadDocumentLN';
import type { Screens } from '../screens';

export const screens: Screens = { UploadDocument, UploadDocumentLN };
