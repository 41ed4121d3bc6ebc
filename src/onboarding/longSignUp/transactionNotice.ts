/*
 * Picks one notice from an express feature reply, by testing the reasons in a fixed order and
 * returning at the first match. The review page stores the result, and an empty text means that no
 * notice applies.
 */
import type { ExpressFeatureReply } from '#/login/loginRequests';

const reupload =
  'Since the documents uploaded by you were unclear, we request you to re-upload the same to do your transaction';
const notOffered =
  'We were unable to validate your registration details for Tarvelo and are unable to offer you our services. Regret the inconvenience';
const changedEmail = 'Since your Email ID is Updated, You can not do transaction before 24 hours.';
const beingVerified =
  'Your documents are under verification and you will be able to transact shortly. In the interim you can explore the website.';
const profileBeingVerified =
  'Your profile is under verification process. In the interim you can explore the website.';
const documentsMissing =
  'Please upload the required documents to proceed further and transact on Tarvelo.';

/** Returns why a new customer can't send money yet, or an empty string if nothing is in the way. */
export function transactionNotice({
  validateExpress,
  coolingPeriodValue,
  categoryCode,
  updatedLnCount,
  tvoCuttyPeBusi,
}: ExpressFeatureReply): string {
  const hasFailed = (status?: string) => status?.toLowerCase() === 'failure';
  const isCooling = coolingPeriodValue?.COUNT === '1';
  // A failed check or the text '1' as count is needed to go on; the number 1 alone ends here.
  if (!hasFailed(validateExpress?.LNSTATUS) && !isCooling) return '';
  if (categoryCode?.CUSTCATGCODE === 'VERIFICATIONONHOLD') {
    // Counts 0 to 2 ask for a new upload, and 3 or more refuse. A missing count is 0.
    return Number(updatedLnCount?.UPDATELNKYCDOCCOUNT ?? 0) < 3 ? reupload : notOffered;
  }
  if (Number(coolingPeriodValue?.COUNT) === 1) return changedEmail;
  if (updatedLnCount?.UPDATELNKYCFLAG === 'Y') return beingVerified;
  const isBusiness = tvoCuttyPeBusi?.TVOCUSTTYPE === 'BUSINESS';
  return isBusiness && hasFailed(tvoCuttyPeBusi.LNSTATUS) ? profileBeingVerified : documentsMissing;
}
