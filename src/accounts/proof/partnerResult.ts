/*
 * Turns the partner's report about a bank account into the customer's next step and into an
 * account record. `nextStepOf` first gets a complaint from `complaintOf`, then picks the
 * destination by `findForward`, by the response and by whether the code of a refusal is a known
 * one. `accountOfResult` works apart from that and merges the report with the visit that was open.
 */
import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { formatDate } from '#/ui/dateFormat';
import type { OpenVisit } from './handOff';
import type { PartnerVerificationResult } from './proofRequests';

interface NextStep {
  /** The list itself, another page, or the upload of a statement. */
  leadsTo: 'list' | 'Reverification' | 'YodleeThankYouPage' | 'statement';
  /** Why the account couldn't be verified. */
  complaint?: string;
}

/**
 * The keys matter as well as the texts: `nextStepOf` treats a refusal differently if its code is
 * listed here, so a new entry can change the destination too.
 */
const complaints = new Map([
  [
    'yodlee407',
    'Your account could not be verified,please unlock your account at your local bank site. Please re-try',
  ],
  [
    'yodlee429',
    'Your account could not be added due to non Updation of your personal details at local bank. Please re-try',
  ],
  [
    'yodlee412',
    'Your account could not be added due to technical error at your local bank site. Please re-try',
  ],
]);

const WRONG_NUMBER =
  'Your account could not be added due to incorrect account number. Please input the correct account number as mentioned in your bank statement.Please re-try';
const TECHNICAL_ISSUE =
  'Your account could not be added due to technical issue, regret the inconvenience. Please verify again';
const ADD_AGAIN =
  'Your account could not be added due to some technical issue,regret the inconvenience. Please try to add the account again';

/**
 * Compared as a whole with the service's response, so correcting the spelling would stop the
 * match.
 */
const STRANGER = 'IAV account matching failed in account holder comparision';

/** Returns where the customer continues after the partner's pages. */
export function nextStepOf(result: PartnerVerificationResult): NextStep {
  const { findForward, yodleeFlag, verificationResponse, responsecode = '', message } = result;
  const isRefused = yodleeFlag === 'NwResp2Select' || yodleeFlag === 'ExResp2Select';
  const complaint = complaintOf(result);

  // These two values settle the destination, whatever the response says. A complaint derived from
  // the flag goes before the service's own message.
  if (findForward === 'success1' || findForward === 'iavFailure1') {
    return { leadsTo: 'Reverification', complaint: complaint ?? otherMessage(yodleeFlag, message) };
  }
  // Unknown or missing values end at the list, and any complaint is dropped.
  if (findForward !== 'success' && findForward !== 'iavFailure') return { leadsTo: 'list' };

  // Comes before the check for refusals, so this response wins over any response code.
  if (verificationResponse === STRANGER) return { leadsTo: 'YodleeThankYouPage', complaint };
  // With `success` and 'Success', a refusal with 'accountnoinvalid' ends here, while one with
  // 'yodlee412' passes on to the list, its complaint included.
  if (isRefused && !complaints.has(responsecode)) return { leadsTo: 'Reverification', complaint };
  return { leadsTo: verificationResponse === 'Success' ? 'list' : 'statement', complaint };
}

function complaintOf({ yodleeFlag, responsecode = '' }: PartnerVerificationResult) {
  switch (yodleeFlag) {
    case 'NwResp2Select':
    case 'ExResp2Select':
      if (responsecode === 'accountnoinvalid') return WRONG_NUMBER;
      // A refusal has a complaint even if its code is missing, as '' isn't in the map.
      return complaints.get(responsecode) ?? TECHNICAL_ISSUE;
    case 'REfailure':
    case 'failure':
      return ADD_AGAIN;
    default:
      return undefined;
  }
}

/** Returns the service's message, unless the flag needs no explanation. */
const otherMessage = (yodleeFlag = '', message?: string) =>
  ['success', 'REJECT', 'DocUpload'].includes(yodleeFlag) ? undefined : message || undefined;

/** Returns the account that the partner's result is about. */
export const accountOfResult = (
  result: PartnerVerificationResult,
  visit: OpenVisit,
): AccountVerificationTarget => ({
  achacnid: visit.achacnid ?? result.achacnid,
  // May be a number, or missing.
  accno: String(result.AccountNo ?? visit.accntNo ?? ''),
  maskedAccNo: result.MASKEDACCNO ?? '',
  remBankName: visit.remBankName,
  abaRTNo: visit.abaRTNo,
  nickName: visit.nickName,
  yodleeFlag: visit.yodleeFlag,
  yodCustType: result.YodleeCustomer || 'newuser',
  regDate: shortToday(),
  accStatus: '',
});

/** Returns today's date, such as 5-Mar-2024. */
export const shortToday = () => formatDate(new Date(), 'DD-MMM-YYYY').replace(/^0/, '');
