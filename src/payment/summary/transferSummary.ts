import { twoDecimals } from '#/core/amounts';
import type { AppContextValue } from '#/core/AppContext';
import { hasPrice } from '#/core/transfer/landingInfoBean';

/** A transfer as the customer sees it once more before paying. */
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

/** The transfer, or the page on which the customer completes it. */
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

/** The service puts the account behind the name, parted by one character. */
export function nameWithoutAccount(name = ''): string {
  const account = name.indexOf('A/c');
  return account > 0 ? name.slice(0, account - 1) : name;
}

/** Nothing for an amount that is missing, zero or no number; the text then shows as it came. */
export const inDecimals = (amount?: number | string) =>
  Number(amount) ? twoDecimals(amount) : undefined;
