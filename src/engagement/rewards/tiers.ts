import { messages } from '#/core/tables/messages';
import { getParsedDate } from '#/ui/dateFormat';
import type { Figure, RewardsSummary } from './rewardsRequests';

const tierNames = ['Blue', 'Silver', 'Gold', 'Platinum'] as const;
type TierName = (typeof tierNames)[number];

const titaniumClasses = ['COMPLIMIT', 'COMPACTIVE', 'Complimit', 'Compactive'];

/** Returns the customer's tier, "Titanium" for the class above them all, or undefined. */
export function classOf({
  current_class: name,
}: RewardsSummary): TierName | 'Titanium' | undefined {
  if (name && titaniumClasses.includes(name)) return 'Titanium';
  return tierNames.find((tier) => tier === name);
}

export interface TierCard {
  name: TierName;
  /** "active" is the customer's own tier, "pending" the next one. */
  status?: 'active' | 'pending';
  isReached: boolean;
  /** What the tier requires, and its benefit; undefined if the service doesn't say. */
  transactions?: string;
  benefit?: string;
}

export function tierCards(summary: RewardsSummary): TierCard[] {
  const current = tierNames.findIndex((name) => name === summary.current_class);
  return tierNames.map((name, index) => {
    const count = summary[`${name}NoOfTxn`];
    const value = summary[`${name}TxnValue`];
    const paise = name === 'Blue' ? undefined : summary[`${name}cat`];
    return {
      name,
      status: statusOf(index, current),
      isReached: index <= current,
      transactions: areKnown(count, value) ? `${count} Transactions worth $${value}` : undefined,
      benefit:
        name === 'Blue'
          ? 'Completely online money transfers'
          : areKnown(paise)
            ? `Enjoy ${paise} paise better rate on all transactions`
            : undefined,
    };
  });
}

function statusOf(index: number, current: number) {
  if (current < 0) return undefined;
  if (index === current) return 'active';
  return index === current + 1 ? 'pending' : undefined;
}

const areKnown = (...figures: (Figure | undefined)[]) => figures.every((figure) => figure != null);

/** "0.00" and an empty string are zero too. */
const isZero = (figure: Figure | undefined) => Number(figure) === 0;

/** Prevents a line break inside a date. */
const WORD_JOINER = '\u2060';

/** Formats a date. "N/A" becomes "NA"; other texts stay unchanged. */
export const showDay = (date?: string | null) =>
  getParsedDate(date).replaceAll('-', `-${WORD_JOINER}`) || (date === 'N/A' ? 'NA' : (date ?? ''));

/** Returns the note above the next tier. Customers without a tier, or below the highest, see it. */
export function nextTierNote(summary: RewardsSummary, next: TierName): string | undefined {
  if (!classOf(summary)) {
    const count = summary.BlueNoOfTxn;
    return areKnown(count)
      ? `You are just ${count} transaction away from reaching the Blue tier.`
      : undefined;
  }
  const { PendTxnToNxtClass: count, PendTxnVolToNxtClass: amount } = summary;
  if (!areKnown(count, amount)) return undefined;
  if (isZero(count) && isZero(amount)) return 'You are in our highest tier';
  const start = `To get to ${next} tier Make`;
  if (isZero(count)) return `${start} transactions worth $${amount}`;
  if (isZero(amount)) return `${start} ${count} transactions`;
  return `${start} ${count} more transactions worth $${amount} by ${showDay(summary.updated_at)}`;
}

/** Returns what it takes to stay in the tier; empty if nothing is missing, undefined if unknown. */
export function stayNote(summary: RewardsSummary): string | undefined {
  const { l_totalreqtxntocurrclass: count, l_totalreqtxnvoltocurrclass: amount } = summary;
  if (!areKnown(count, amount)) return undefined;
  if (isZero(count) && isZero(amount)) return '';
  const what = isZero(count)
    ? `transactions worth $${amount}`
    : `${count} more transactions${isZero(amount) ? '' : ` worth $${amount}`}`;
  return `To stay on ${summary.current_class} tier Make ${what} by ${showDay(summary.updated_at)}`;
}

/** Returns the figures of the customer's year, or undefined if its dates or amount are missing. */
export function factsOf(summary: RewardsSummary) {
  const { created_at: from, updated_at: to, transaction_volume: volume } = summary;
  if (!from || !to || !volume) return undefined;
  return [
    { label: messages.VALIDITY, value: `${showDay(from)} to ${showDay(to)}` },
    { label: 'Total transactions', value: String(summary.num_transaction || 'NA') },
    { label: 'Total amount transacted', value: `$${volume}` },
  ];
}
