import { threeDecimals } from '#/core/amounts';
import { messages } from '#/core/tables/messages';
import type { HomeTransfer } from '#/sendmoney/home/benefits';
import type { ConversionSnapshot } from '#/core/transfer/conversionSnapshot';
import { gainIn } from '#/core/transfer/landingInfoBean';

type Amount = number | string;

/** A priced transfer, as the breakup shows it. */
export interface PricingBreakup {
  /** What the customer pays, including the fee, and the fee itself. */
  sendMoney: Amount;
  serviceCharge: Amount;
  /** The benefit on the sending side; empty if there is none. */
  senderPromoCode?: Amount;
  /** The amount that is converted. */
  totalSendingAmount: Amount;
  exchangeRate: Amount;
  /** What the recipient gets, and the benefit in it; 0 or empty if there is none. */
  youSendinINR: Amount;
  recieverPromoCode?: Amount;
  remitterCurrency: string;
  recipientCurrency: string;
  /** The benefit is the better rate for the customer's category, not a promo code. */
  hasBetterRate?: boolean;
  accountType?: string;
}

/** Returns the breakup of the price on the home page. */
export const breakupOf = (home: HomeTransfer, accountType: string): PricingBreakup => ({
  sendMoney: home.landingObj?.l_fcyAmtWtChrgs ?? 0,
  serviceCharge: home.landingObj?.l_commissionVal ?? 0,
  totalSendingAmount: home.landingObj?.l_transferAmt ?? 0,
  exchangeRate: home.landingObj?.l_exchangeRt ?? 0,
  youSendinINR: home.receivedAmount,
  recieverPromoCode: gainIn(home.landingObj),
  remitterCurrency: home.landingObj?.l_currCD ?? '',
  recipientCurrency: 'INR',
  hasBetterRate: home.benefit?.kind === 'betterRate',
  accountType,
});

/** Returns the breakup of the price that was stored for the later steps. */
export const breakupOfSnapshot = (
  snapshot: ConversionSnapshot,
  accountType: string,
): PricingBreakup => ({
  sendMoney: snapshot.senderAmt ?? 0,
  serviceCharge: snapshot.transferFees ?? 0,
  totalSendingAmount: snapshot.transferAmt ?? 0,
  exchangeRate: snapshot.exchangeRate ?? 0,
  youSendinINR: snapshot.receiverAmt ?? 0,
  recieverPromoCode: gainIn(snapshot.landingBeanObj),
  remitterCurrency: snapshot.currencyode ?? '',
  recipientCurrency: 'INR',
  accountType,
});

export interface BreakupLine {
  label: string;
  value: string;
  /** A remark below the label. */
  note?: string;
  isTotal?: boolean;
}

const texts = messages.VIEW_BREAK_UP;

export function breakupLines(
  price: PricingBreakup,
): Record<'sending' | 'receiving', BreakupLine[]> {
  const { remitterCurrency, recipientCurrency, senderPromoCode, recieverPromoCode } = price;
  const sent = (amount: Amount) => `${amount} ${remitterCurrency}`;
  const received = (amount: Amount) => `${amount} ${recipientCurrency}`;
  const inRupees = Number(price.youSendinINR) - Number(recieverPromoCode || 0);
  const benefit = benefitLabel(price);
  return {
    sending: [
      { label: texts.SENDING, value: sent(threeDecimals(price.sendMoney)) },
      {
        label: texts.TRANSFER_FESS,
        note: '(May vary with payment mode)',
        value: `- ${sent(threeDecimals(price.serviceCharge))}`,
      },
      ...(senderPromoCode ? [{ label: benefit, value: `- ${sent(senderPromoCode)}` }] : []),
      { label: texts.TOTAL_AMOUNT_PAYBLE, value: sent(price.totalSendingAmount), isTotal: true },
    ],
    receiving: [
      {
        label: texts.FIXED_EXCHANGE_RATE,
        note: '(Exchange Rate is rounded off)',
        value: `1 ${remitterCurrency} = ${received(threeDecimals(price.exchangeRate))}`,
      },
      { label: texts.YOU_SEND_IN_INR, value: received(threeDecimals(inRupees)) },
      ...(recieverPromoCode
        ? [{ label: benefit, value: `+ ${received(Number(recieverPromoCode).toFixed(3))}` }]
        : []),
      {
        label: texts.TOTAL_AMOUNT_RECEIVER_GETS,
        value: received(price.youSendinINR),
        isTotal: true,
      },
    ],
  };
}

function benefitLabel({ accountType, hasBetterRate }: PricingBreakup): string {
  if (accountType === 'BUSINESS') return texts.Preferential_Rewards_Benefit;
  return hasBetterRate ? texts.TVO_Benefit : texts.PROMO_CODE_DISCOUNT;
}
