import { twoDecimals } from '#/core/amounts';
import type { AppContextValue } from '#/core/AppContext';
import { getPrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { isPriced } from '#/core/transfer/conversionSnapshot';

/** A transfer as the customer sees it once more before paying. */
export interface TransferSummary {
  recipientName: string;
  amountToSend: string;
  amountToReceive: string;
  purpose: string;
  recipientAccount: string;
}

type Choices = Pick<AppContextValue, 'selectedRecipientAccount' | 'selectedPurposeForTransfer'>;

/** Reads the transfer, or names the page on which the customer completes it. */
export async function readSummary({
  selectedRecipientAccount: recipient,
  selectedPurposeForTransfer: purpose,
}: Choices): Promise<TransferSummary | 'SendMoneyForRegUser' | 'SelectAccountDetails'> {
  const price = await getPrefData(StorageKey.PREF_CURRENCY_CON);
  if (!isPriced(price)) return 'SendMoneyForRegUser';
  if (!recipient || !purpose) return 'SelectAccountDetails';
  const currency = (await getPrefData(StorageKey.CURRENCY_VALUE)) ?? '';
  return {
    recipientName: nameWithoutAccount(recipient.BENENAME),
    // With the fee, as the customer has typed it and is going to pay it.
    amountToSend: `${currency} ${inDecimals(price.senderAmt) ?? price.senderAmt}`,
    amountToReceive: `INR ${inDecimals(price.receiverAmt) ?? price.receiverAmt}`,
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
