import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import type { ServiceId } from '#/core/store/deviceStore';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { formOfFiles } from '#/ui/formOfFiles';
import type { PickedFile } from '#/ui/pickFile';

interface Sender {
  /** The user id or email address. */
  login?: string;
  custId?: ServiceId;
  /** Such as 05-Mar-2024. */
  date?: string;
}

/** Returns the details that the service expects with a bank statement. */
export function statementDetails(account: AccountVerificationTarget, sender: Sender) {
  const accountNumber = encodeBase64(account.accno);
  // If true, the partner has refused the account; if false, it doesn't serve the bank.
  const isWithPartner = account.yodleeFlag === 'Y';
  return {
    login: encodeBase64(sender.login),
    custId: sender.custId,
    achacnId: String(account.achacnid ?? ''),
    viewBankAcNonew: accountNumber,
    viewBankNamenew: account.remBankName,
    viewBankNicNamenew: account.nickName,
    viewBankRotNonew: encodeBase64(account.abaRTNo),
    viewBankDatenew: sender.date,
    viewBankStatusnew: 'Statement Submission Pending',
    viewBankAcNonew1: isWithPartner ? null : accountNumber,
    accountNo: null,
    yodMode: isWithPartner ? 'rejectFrmYodlee' : 'notSupported',
    viewBankAcNonew2: isWithPartner ? accountNumber : null,
  };
}

/** Builds the form for the upload: the file comes first, then its details. */
export const statementForm = (file: PickedFile, details: ReturnType<typeof statementDetails>) =>
  formOfFiles([file], { kycDetails: details });
