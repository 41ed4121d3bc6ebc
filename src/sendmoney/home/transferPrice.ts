import { typedAmount } from '#/core/amounts';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';

/** The better rate of the customer's category. What it is worth stands in the price. */
export interface BetterRate {
  kind: 'betterRate';
  couponPaise?: number;
}

/** What the customer types on the home, and what the last price says of it. */
export interface TransferPrice {
  /** The "You Send" amount: as typed, rounded, or priced; 0 shows nothing. */
  sendMoneyAmount: number | string;
  /** The "Receiver Gets" amount, in rupees; 0 shows nothing. */
  receivedAmount: number | string;
  /** The last price: rate, fee and currency show from it, and Proceed sends it. */
  landingObj?: LandingInfoBean;
  /** The better rate in the last price, if it has one. */
  betterRate?: BetterRate;
  /** The error under the send field; empty when there is none. */
  sendMoneyError: string;
  /** The amount was edited since the customer last left the field. */
  isAmountChanged: boolean;
  /** "Proceed" waits for the price of an edited amount. */
  disableSendMoneyButton: boolean;
}

export const noPrice: TransferPrice = {
  sendMoneyAmount: '',
  receivedAmount: 0,
  sendMoneyError: '',
  isAmountChanged: false,
  disableSendMoneyButton: false,
};

/** What a key in the send field changes; nothing when the field does not take it. */
export function typeAmount(text: string): Partial<TransferPrice> | undefined {
  if (text === '') {
    // Nothing waits for a price any longer; "Proceed" asks for an amount.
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
    // It spoke of the last amount.
    sendMoneyError: '',
    isAmountChanged: true,
    disableSendMoneyButton: true,
  };
}

/** Whether the last price is that of the amount in the send field. */
export const hasCurrentPrice = ({
  landingObj,
  sendMoneyAmount,
  disableSendMoneyButton,
}: TransferPrice) =>
  landingObj !== undefined && Number(sendMoneyAmount) !== 0 && !disableSendMoneyButton;

/** What a new price changes. */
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

/** Shows again what arrives by the last price. An emptied field has hidden it. */
export const lastReceived = ({
  landingObj,
  receivedAmount,
}: TransferPrice): Partial<TransferPrice> => ({
  receivedAmount: landingObj?.l_lcyAmtWtChrgs ?? receivedAmount,
});
