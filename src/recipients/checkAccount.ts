import { readCustomer } from '#/core/customer';
import { tryAsk } from '#/core/screen/ask';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import {
  type Branch,
  CheckValidAccNum,
  duplicateBeneAccountCheck,
  type RecipientBank,
} from './recipientRequests';

/**
 * Asks whether an account can be a new recipient's: none of the customer's recipients may have it
 * and, at Quorlan Bank, it must exist. Returns the response that decides, if there is one.
 */
export async function checkAccount(
  makeAPICall: MakeAPICall,
  accountNumber: string,
  bank: RecipientBank,
  branch?: Branch,
) {
  const silent = { isSilent: true };
  const { custId } = await readCustomer();
  const request = duplicateBeneAccountCheck(accountNumber, custId, bank, branch);
  const answer = await tryAsk(makeAPICall, request, silent);
  if (bank !== 'quorlan' || !isSuccess(answer?.status)) return answer;
  // The field can be left empty, and an empty number can't be looked up.
  return accountNumber ? tryAsk(makeAPICall, CheckValidAccNum(accountNumber), silent) : undefined;
}
