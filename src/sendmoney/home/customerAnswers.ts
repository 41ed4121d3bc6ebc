import type { AppContextValue } from '#/core/AppContext';
import { ask, tryAsk } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { removePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { readCustomer } from '#/core/customer';
import { getUpdateTerms, riskRatingLogin } from '#/sendmoney/sendMoneyRequests';

/** Sends the acceptance of new terms. Failures are ignored, as the customer will be asked again. */
export async function acceptTerms(makeAPICall: MakeAPICall) {
  const { custId, email = '' } = await readCustomer();
  await ask(makeAPICall, getUpdateTerms(custId, email), { outlivesPage: true }).catch(() => {});
}

/** Sends whether the customer's work is cash-intensive. Returns whether the service saved it. */
export async function rateRisk(
  makeAPICall: MakeAPICall,
  { ShowToast }: Pick<AppContextValue, 'ShowToast'>,
  answer: 'Y' | 'N',
  login?: string,
): Promise<boolean> {
  const request = riskRatingLogin(await readCustomer(), answer, login);
  const reply = await tryAsk(makeAPICall, request, { outlivesPage: true });
  // The failed request shows its own toast.
  if (!reply) return false;
  if (!isSuccess(reply.status)) {
    ShowToast(errorToast('Error While updating '));
    return false;
  }
  await removePrefData(StorageKey.CUST_RISK_RATE_FLAG);
  ShowToast({ message: 'Updated Successfully', align: 'center' });
  return true;
}
