import type { ImageRequireSource } from 'react-native';
import { countryFlags } from '#/core/tables/countryFlags';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { visitorServiceNames } from '#/core/tables/visitorServiceNames';
import { type ApiResponse, type Request, postOpenly } from '#/core/transport/request';
import { products } from '#/core/transfer/landingInfoBean';

export type Currency = 'EUR' | 'DKK' | 'NOK' | 'SEK';

const { FIXED_RATE, FLOATING_RATE } = messages;
export type ModeOfTransfer = typeof FIXED_RATE | typeof FLOATING_RATE;

interface CurrencyTerms {
  flag: ImageRequireSource;
  /** The smallest and largest amount that can be sent at a fixed rate, both inclusive. */
  fixed: readonly [least: number, most: number];
  /** The modes on offer; the last one is the default. */
  modes: readonly [ModeOfTransfer, ...ModeOfTransfer[]];
}

/** The currencies that visitors can choose, in the order of the list. */
export const currencyTerms: Record<Currency, CurrencyTerms> = {
  EUR: { flag: countryFlags.euroFlag, fixed: [350, 10_000], modes: [FIXED_RATE, FLOATING_RATE] },
  DKK: { flag: countryFlags.denmarkFlag, fixed: [2500, 70_000], modes: [FIXED_RATE] },
  NOK: { flag: countryFlags.norwayFlag, fixed: [3000, 90_000], modes: [FIXED_RATE] },
  SEK: { flag: countryFlags.swedenFlag, fixed: [3000, 90_000], modes: [FIXED_RATE] },
};

export const currencies = Object.keys(currencyTerms) as Currency[];

const floatingLimits = [10, 10_000] as const;

/** A visitor's entries in the price calculator. */
export interface PublicTransfer {
  senderAmount: string;
  selectedCurrency: Currency;
  selectedModeOfTransfer: ModeOfTransfer;
}

/** Returns the message under the amount, or undefined if the amount can be priced. */
export function senderAmountError(transfer: PublicTransfer): string | undefined {
  const { senderAmount, selectedCurrency: currency, selectedModeOfTransfer: mode } = transfer;
  const [least, most] = mode === FIXED_RATE ? currencyTerms[currency].fixed : floatingLimits;
  const amount = Number(senderAmount);
  if (amount < least) return `Transfer amount cannot be less than ${least} ${currency}`;
  if (amount > most) return `Transfer amount cannot be more than ${most} ${currency}`;
  return undefined;
}

export interface PublicPrice {
  /** The amount received, in rupees. */
  F_Amount?: number | string;
  /** Rupees for one unit of the sending currency. */
  ExchangeRate?: number | string;
  /** In the sending currency. */
  Transfer_Fees?: number | string;
}

interface CalculationAnswer extends ApiResponse {
  Rates?: PublicPrice[];
}

/** Requests the price of a visitor's transfer, and the amount received. */
export function nonLoginCalculation(transfer: PublicTransfer): Request<CalculationAnswer> {
  const { senderAmount, selectedCurrency, selectedModeOfTransfer } = transfer;
  // Only euros have a separate product for the fixed rate; the other currencies have a single one.
  const isFixedEuro = selectedCurrency === 'EUR' && selectedModeOfTransfer === FIXED_RATE;
  return postOpenly(
    '/signup/NonLoginCalculation',
    {
      amount: Number(senderAmount),
      currType: selectedCurrency,
      mode: String(isFixedEuro ? products.fixed : products.floating),
    },
    visitorServiceNames.POST_CALCULATION,
  );
}
