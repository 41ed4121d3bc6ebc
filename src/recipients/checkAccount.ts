import { readCustomer } from '#/core/customer';
import { askOrNothing } from '#/core/screen/ask';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import {
  type Branch,
  CheckValidAccNum,
  duplicateBeneAccountCheck,
  type RecipientBank,
} from './recipientRequests';

/**
 * Asks whether an account can be a new recipient's: the customer has no recipient with it yet, and the bank
 * knows it when it is one of its own. Gives the answer that decides, or nothing when there is none.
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
  const answer = await askOrNothing(makeAPICall, request, silent);
  if (bank !== 'quorlan' || !isSuccess(answer?.status)) return answer;
  // The field can be left empty, and no bank knows an account without a number.
  return accountNumber
    ? askOrNothing(makeAPICall, CheckValidAccNum(accountNumber), silent)
    : undefined;
}
