import type { AppContextValue } from '#/core/AppContext';
import { ask } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { addRemoveFavourite } from './receiptRequests';

/**
 * Adds the transfer on a page to the favourites, or takes it out, and says so. Gives whether it is one
 * now.
 */
export async function changeFavourite(
  makeAPICall: MakeAPICall,
  { ShowToast }: Pick<AppContextValue, 'ShowToast'>,
  trackNo: string | undefined,
  isFavourite: boolean,
  tell = (change: string) => `Transaction ${change} Favourites`,
): Promise<boolean> {
  const answer = await ask(makeAPICall, addRemoveFavourite(trackNo, !isFavourite)).catch(
    () => undefined,
  );
  if (!answer) return isFavourite;
  if (!isSuccess(answer.status)) {
    ShowToast(errorToast('Something went wrong'));
    return isFavourite;
  }
  const change = isFavourite ? 'removed from' : 'added to';
  ShowToast({ message: tell(change) });
  return !isFavourite;
}
