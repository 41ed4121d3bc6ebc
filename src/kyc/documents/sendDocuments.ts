import type { AppContextValue } from '#/core/AppContext';
import type { AppNavigation } from '#/core/navigation/types';
import { forgetUploaded } from '#/core/platform/customerTraces';
import { tryAsk } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { isSuccess, type MakeAPICall, type Request } from '#/core/transport/request';
import type { UploadReply } from './uploadRequests';

interface Options {
  /** The toast after a successful upload; by default, the service's own message. */
  thanks?: string;
  /** Shortens a long refusal. */
  isBrief?: boolean;
}

export const UPLOADED = 'Files uploaded Successfully';
const ALSO_SUCCESS = 'documents.review.files.Success';
const BRIEF = 120;

/**
 * Uploads documents and reports the outcome in a toast, even if the customer has left the page.
 * Returns true if the service has accepted them.
 */
export async function sendDocuments(
  makeAPICall: MakeAPICall,
  { ShowToast }: Pick<AppContextValue, 'ShowToast'>,
  request: Request<UploadReply>,
  { thanks, isBrief = false }: Options = {},
): Promise<boolean> {
  const reply = await tryAsk(makeAPICall, request, { outlivesPage: true });
  // The request has already shown a toast; the form keeps its files.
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
 * Replaces a page that the sign-in has opened, so that Back doesn't return to it. Returns false,
 * and stays, if the customer came another way or has left the page.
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
