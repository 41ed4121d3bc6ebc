import { typedAmount } from '#/core/amounts';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';

/** The better rate for the customer's category. Its value is part of the price. */
export interface BetterRate {
  kind: 'betterRate';
  couponPaise?: number;
}

/** What the customer types on the home page, and the last price for it. */
export interface TransferPrice {
  /** The "You Send" amount: as typed, rounded, or priced. The number 0 shows an empty field. */
  sendMoneyAmount: number | string;
  /** The "Receiver Gets" amount, in rupees. 0 shows an empty field. */
  receivedAmount: number | string;
  /** The last price, whose rate, fee and currency are shown and which Proceed sends. */
  landingObj?: LandingInfoBean;
  /** The better rate in the last price, if any. */
  betterRate?: BetterRate;
  /** The error below the send field; an empty string if there is none. */
  sendMoneyError: string;
  /** The amount has been edited since the field last lost the focus. */
  isAmountChanged: boolean;
  /** "Proceed" is disabled until an edited amount has its price. */
  disableSendMoneyButton: boolean;
}

export const noPrice: TransferPrice = {
  sendMoneyAmount: '',
  receivedAmount: 0,
  sendMoneyError: '',
  isAmountChanged: false,
  disableSendMoneyButton: false,
};

/** Returns what typing in the send field changes, or undefined if the field rejects the text. */
export function typeAmount(text: string): Partial<TransferPrice> | undefined {
  if (text === '') {
    // No price is pending any more; "Proceed" asks for an amount.
    return {
      sendMoneyAmount: 0,
      receivedAmount: 0,
      sendMoneyError: '',
      isAmountChanged: false,
      disableSendMoneyButton: false,
    };
  }
  const sendMoneyAmount = typedAmount(text);
  if (sendMoneyAmount === undefined) return undefined;
  return {
    sendMoneyAmount,
    // The error was about the previous amount.
    sendMoneyError: '',
    isAmountChanged: true,
    disableSendMoneyButton: true,
  };
}

/** Whether the last price is for the amount in the send field. */
export const hasCurrentPrice = ({
  landingObj,
  sendMoneyAmount,
  disableSendMoneyButton,
}: TransferPrice) =>
  landingObj !== undefined && Number(sendMoneyAmount) !== 0 && !disableSendMoneyButton;

/** Returns what a new price changes. */
export const showPrice = (
  bean: LandingInfoBean,
  betterRate?: BetterRate,
): Partial<TransferPrice> => ({
  sendMoneyAmount: String(bean.l_fcyAmtWtChrgs ?? ''),
  receivedAmount: String(bean.l_lcyAmtWtChrgs ?? ''),
  landingObj: bean,
  betterRate,
  disableSendMoneyButton: false,
});

/** Restores what the recipient gets at the last price, which emptying the field has hidden. */
export const lastReceived = ({
  landingObj,
  receivedAmount,
}: TransferPrice): Partial<TransferPrice> => ({
  receivedAmount: landingObj?.l_lcyAmtWtChrgs ?? receivedAmount,
});
