import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { messages } from '#/core/tables/messages';
import type { SenderAccountRow } from './accountListRequests';

/** What the customer can do about an account's status. */
export type StatusAction =
  'typeDeposits' | 'verify' | 'uploadStatement' | 'register' | 'verifyAgain';

interface KnownStatus {
  action: StatusAction;
  isHighlighted: boolean;
  /** The menu's label, if it differs from the service's text. */
  label?: string;
  /** Only the menu has the action; the status itself can't be pressed. */
  isInMenuAlone?: boolean;
}

const statement = {
  action: 'uploadStatement',
  label: messages.BUTTON_TITLE.PENDING_SUBMISSION,
} as const;

const knownStatuses = new Map<string, KnownStatus>([
  ['VALIDATE', { action: 'typeDeposits', isHighlighted: false, isInMenuAlone: true }],
  ['VALIDATE YOUR ACCOUNT', { action: 'typeDeposits', isHighlighted: true }],
  ['VERIFY YOUR ACCOUNT', { action: 'verify', isHighlighted: true }],
  ['REVERIFY YOUR ACCOUNT', { action: 'verify', isHighlighted: true }],
  ['STATEMENT SUBMISSION PENDING', { ...statement, isHighlighted: true }],
  ['PENDING', { ...statement, isHighlighted: false }],
  ['REVERIFY STATEMENT SUBMISSION PENDING', { ...statement, isHighlighted: true }],
  [
    'ACCOUNT DISABLE- INCORRECT ENTRY|RE-REGISTER ACCOUNT',
    {
      action: 'register',
      isHighlighted: true,
      label: 'ACCOUNT DISABLE- INCORRECT\nENTRY|RE-REGISTER ACCOUNT',
    },
  ],
  ['RE-VERIFY', { action: 'verifyAgain', isHighlighted: true }],
]);

const upper = (text = '') => text.toUpperCase();

const knownStatus = (text?: string) => knownStatuses.get(upper(text));

const isActive = ({ status }: SenderAccountRow) => status === 'Active';

/** Returns the status for the list. For code 1017, an active account shows what is still due. */
export const getStatus = (account: SenderAccountRow) =>
  isActive(account) && String(account.ACTSTATUS) !== '1017' ? 'Active' : account.STATUSDESC;

/** Returns the status for the account's details. */
export const detailedStatus = (account: SenderAccountRow) =>
  isActive(account) ? 'Active' : account.STATUSDESC;

export const onCheckStatus = (text?: string) => knownStatus(text)?.isHighlighted ?? false;

/** Returns what a press on the status in the list does. */
export function actionOfStatus(account: SenderAccountRow): StatusAction | undefined {
  const known = knownStatus(getStatus(account));
  return known?.isInMenuAlone ? undefined : known?.action;
}

/** Returns the menu's action for the status, even if the account is active. */
export function actionInMenu(account: SenderAccountRow) {
  const { ACTSTATUS, YODLEEDOCSTATUS, STATUSDESC } = account;
  const known = knownStatus(STATUSDESC);
  if (!known || !STATUSDESC || ACTSTATUS === undefined || YODLEEDOCSTATUS === undefined) {
    return undefined;
  }
  return { action: known.action, label: known.label ?? STATUSDESC };
}

/** Decides which explanations the customer gets when uploading a statement. */
export const customerTypeOf = ({ YODLEEFLAG }: SenderAccountRow, status?: string) =>
  upper(status) === 'STATEMENT SUBMISSION PENDING' || YODLEEFLAG === 'N' ? 'newuser' : 'olduser';

/** Describes an account for the pages that verify it. */
export const targetOf = (account: SenderAccountRow, status = ''): AccountVerificationTarget => ({
  achacnid: account.ACHACNID,
  accno: account.ACCOUNTNO,
  remBankName: account.BANKNAME,
  abaRTNo: account.ROUTINGNO,
  nickName: account.NICKNAME,
  yodleeFlag: account.YODLEEFLAG,
  yodCustType: upper(status) === 'VERIFY YOUR ACCOUNT' ? 'newuser' : 'olduser',
  regDate: account.ACTDATE,
  accStatus: upper(status),
  maskedAccNo: account.MASKEDACCNO ?? '',
});
