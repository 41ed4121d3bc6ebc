import { twoDecimals } from '#/core/amounts';
import type { AppContextValue } from '#/core/AppContext';
import { hasPrice } from '#/core/transfer/landingInfoBean';

/** The details that the customer reviews before paying. */
export interface TransferSummary {
  recipientName: string;
  amountToSend: string;
  amountToReceive: string;
  purpose: string;
  recipientAccount: string;
}

type Transfer = Pick<
  AppContextValue,
  'landingInfoBeanObj' | 'selectedRecipientAccount' | 'selectedPurposeForTransfer' | 'isUnreviewed'
>;

/** Returns the transfer's summary, or the page where the customer has to complete the transfer. */
export function summaryOf(
  {
    landingInfoBeanObj: bean,
    selectedRecipientAccount: recipient,
    selectedPurposeForTransfer: purpose,
    isUnreviewed,
  }: Transfer,
  currency = '',
): TransferSummary | 'SendMoneyForRegUser' | 'SelectAccountDetails' {
  if (!hasPrice(bean)) return 'SendMoneyForRegUser';
  if (!recipient || !purpose || isUnreviewed) return 'SelectAccountDetails';
  const { l_fcyAmt: sent, l_lcyAmtWtChrgs: received } = bean;
  return {
    recipientName: nameWithoutAccount(recipient.BENENAME),
    amountToSend: `${currency} ${inDecimals(sent) ?? sent}`,
    amountToReceive: `INR ${inDecimals(received) ?? received}`,
    purpose: purpose.value ?? '',
    recipientAccount: recipient.ACCNO ?? '',
  };
}

/** The service appends the account to the name, separated by one character. */
export function nameWithoutAccount(name = ''): string {
  const account = name.indexOf('A/c');
  return account > 0 ? name.slice(0, account - 1) : name;
}

/** Returns undefined for a missing, zero or non-numeric amount, which then shows unchanged. */
export const inDecimals = (amount?: number | string) =>
  Number(amount) ? twoDecimals(amount) : undefined;
