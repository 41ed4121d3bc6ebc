/*
 * Switches a transfer's favourite mark on the server and reports the outcome in a toast. The
 * caller passes the present state and should adopt the returned one, as nothing is stored here.
 */
import type { AppContextValue } from '#/core/AppContext';
import { sendChange } from '#/core/screen/changes';
import { Refusal, showFailure } from '#/core/screen/failures';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { addRemoveFavourite } from './receiptRequests';

/** Adds a transfer to the favourites or removes it, with a toast. Returns whether it is one now. */
export async function changeFavourite(
  makeAPICall: MakeAPICall,
  { ShowToast }: Pick<AppContextValue, 'ShowToast'>,
  trackNo: string | undefined,
  isFavourite: boolean,
  tell = (change: string) => `Transaction ${change} Favourites`,
): Promise<boolean> {
  try {
    const { status } = await sendChange(makeAPICall, addRemoveFavourite(trackNo, !isFavourite));
    // Thrown inside the `try` so that a refused change takes the same path as a failed request.
    if (!isSuccess(status)) throw new Refusal('Something went wrong');
    ShowToast({ message: tell(isFavourite ? 'removed from' : 'added to') });
    return !isFavourite;
  } catch (failure) {
    showFailure({ ShowToast }, failure, 'Not able to add to Favourite');
    // The mark stays as it was, so the caller's display needs no separate rollback.
    return isFavourite;
  }
}
