import { ask } from '#/core/screen/ask';
import type { MakeAPICall, Request } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { postLoginCalculation } from '#/sendmoney/postLoginCalculation';
import {
  getFavouriteTransactionListService,
  getLastFiveTransactionList,
  type PastTransfer,
  type PastTransfersReply,
} from '#/sendmoney/sendMoneyRequests';
import type { Customer } from '#/core/customer';

interface HomeLoad {
  recent: PastTransfer[];
  favourites: PastTransfer[];
  /** The transfer that the service proposes; without one nothing can be priced. */
  proposal?: LandingInfoBean;
  /** The customer's identity is still to be verified. */
  kycVerified?: boolean;
}

/**
 * Asks for all that the home starts from, without the loader. A list that does not come is an empty
 * one; without the proposal this throws a `RequestFailure`.
 */
export async function loadHome(makeAPICall: MakeAPICall, sender: Customer): Promise<HomeLoad> {
  const transfersOf = async (request: Request<PastTransfersReply>) => {
    const reply = await ask(makeAPICall, request, { isSilent: true }).catch(() => undefined);
    return rowsOf(reply?.result, ['NAME', 'ACTDATE', 'PAYMENTNAME', 'TRACKNO', 'STATDESC']);
  };
  const { custId, userId, resCountryCode } = sender;
  const calculation = postLoginCalculation(custId, userId, resCountryCode);
  const [recent, favourites, { obj, kycStatus }] = await Promise.all([
    transfersOf(getLastFiveTransactionList(sender)),
    transfersOf(getFavouriteTransactionListService(sender)),
    ask(makeAPICall, calculation, { isSilent: true }),
  ]);
  return { recent, favourites, proposal: obj, kycVerified: kycStatus === 'kycRedirect' };
}
