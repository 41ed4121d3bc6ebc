import type { AccountVerificationTarget } from '#/accounts/accountTarget';
import { messages } from '#/core/tables/messages';
import type { SenderAccountRow } from './accountListRequests';

/** What a customer can do about the status of an account. */
export type StatusAction =
  'typeDeposits' | 'verify' | 'uploadStatement' | 'register' | 'verifyAgain';

interface KnownStatus {
  action: StatusAction;
  isHighlighted: boolean;
  /** The menu's words, where they are not the service's own. */
  label?: string;
  /** The status itself cannot be pressed. */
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

/** The status that the list shows; an account that can be used may still have something due. */
export const getStatus = (account: SenderAccountRow) =>
  isActive(account) && String(account.ACTSTATUS) !== '1017' ? 'Active' : account.STATUSDESC;

/** The status among the details of an account. */
export const detailedStatus = (account: SenderAccountRow) =>
  isActive(account) ? 'Active' : account.STATUSDESC;

export const onCheckStatus = (text?: string) => knownStatus(text)?.isHighlighted ?? false;

/** What a press on the shown status does. */
export function actionOfStatus(account: SenderAccountRow): StatusAction | undefined {
  const known = knownStatus(getStatus(account));
  return known?.isInMenuAlone ? undefined : known?.action;
}

/** What the account's menu offers for its status, whether the account can be used or not. */
export function actionInMenu(account: SenderAccountRow) {
  const { ACTSTATUS, YODLEEDOCSTATUS, STATUSDESC } = account;
  const known = knownStatus(STATUSDESC);
  if (!known || !STATUSDESC || ACTSTATUS === undefined || YODLEEDOCSTATUS === undefined) {
    return undefined;
  }
  return { action: known.action, label: known.label ?? STATUSDESC };
}

/** The kind of customer for whom the upload of a statement explains itself. */
export const customerTypeOf = ({ YODLEEFLAG }: SenderAccountRow, status?: string) =>
  upper(status) === 'STATEMENT SUBMISSION PENDING' || YODLEEFLAG === 'N' ? 'newuser' : 'olduser';

/** The account as it goes on to its verification. */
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
