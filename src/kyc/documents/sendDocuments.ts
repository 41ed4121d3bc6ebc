import type { AppContextValue } from '#/core/AppContext';
import type { AppNavigation } from '#/core/navigation/types';
import { forgetUploaded } from '#/core/platform/customerTraces';
import { askOrNothing } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { isSuccess, type MakeAPICall, type Request } from '#/core/transport/request';
import type { UploadReply } from './uploadRequests';

interface Options {
  /** What the customer reads once the documents have arrived; the service's own words without it. */
  thanks?: string;
  /** Cuts a long refusal. */
  isBrief?: boolean;
}

export const UPLOADED = 'Files uploaded Successfully';
const ALSO_SUCCESS = 'documents.review.files.Success';
const BRIEF = 120;

/**
 * Uploads documents and says what became of them, wherever the customer is by then. True when the service
 * has taken them.
 */
export async function sendDocuments(
  makeAPICall: MakeAPICall,
  { ShowToast }: Pick<AppContextValue, 'ShowToast'>,
  request: Request<UploadReply>,
  { thanks, isBrief = false }: Options = {},
): Promise<boolean> {
  const reply = await askOrNothing(makeAPICall, request, { runsToEnd: true });
  // The usual toast has told why; the form keeps its files.
  if (!reply) return false;
  const { status, success, message } = reply;
  if (isSuccess(status) || [status, success].includes(ALSO_SUCCESS)) {
    forgetUploaded(request.payload);
    ShowToast({ message: thanks ?? (message || UPLOADED), align: 'center' });
    return true;
  }
  const reason = message || 'Failed to upload files';
  const isCut = isBrief && reason.length > BRIEF;
  ShowToast(errorToast(isCut ? `${reason.slice(0, BRIEF)}...` : reason));
  return false;
}

interface Host extends Pick<ScreenWrapperProps, 'makeAPICall'> {
  navigation: AppNavigation;
}

/**
 * Leads on from a page to which the sign-in has led, and which Back does not open again. Whoever has come
 * by another way stays, as does who has gone on already: the result is false then.
 */
export async function goOnAfterSignIn(
  { navigation, makeAPICall }: Host,
  page: 'SendMoneyForRegUser' | 'SelectAccountDetails',
): Promise<boolean> {
  const transfer = await getPrefData(StorageKey.TRANSFER_TYPE);
  if (!transfer || transfer.loginType === 'direct' || makeAPICall.visits?.isAway) return false;
  navigation.dispatch({ type: 'ReplaceSignedInScreen', routeName: page, key: page });
  return true;
}
