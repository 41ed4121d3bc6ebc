import type { Customer } from './customer';
import { round, type Prices } from './prices';

/** How many transfers a year each tier requires, and their total amount. */
const tiers = [
  { name: 'Blue', category: 'BLUE', count: 2, amount: 500 },
  { name: 'Silver', category: 'SILVER', count: 5, amount: 1000 },
  { name: 'Gold', category: 'GOLD', count: 10, amount: 5000 },
  { name: 'Platinum', category: 'PLATINUM', count: 20, amount: 20_000 },
] as const;

const missing = (target: number, reached: number) => Math.max(0, round(target - reached));

/** Returns the customer's tier this year, and what is missing for the next one. */
export function rewardsOf({ category, transfers }: Customer, { benefits }: Prices) {
  const year = new Date().getFullYear();
  const count = transfers.length;
  const amount = round(transfers.reduce((sum, { paid }) => sum + paid, 0));
  const index = count < 2 ? -1 : tiers.findIndex((tier) => tier.category === category);
  const tier = tiers[index];
  const next = tiers[index + 1];
  return {
    current_class: tier?.name ?? 'None',
    created_at: tier ? `${year}-01-01` : 'N/A',
    updated_at: tier ? `${year}-12-31` : 'N/A',
    num_transaction: count,
    transaction_volume: amount,
    PendTxnToNxtClass: missing(next?.count ?? 0, count),
    PendTxnVolToNxtClass: missing(next?.amount ?? 0, amount),
    l_totalreqtxntocurrclass: missing(tier?.count ?? 0, count),
    l_totalreqtxnvoltocurrclass: missing(tier?.amount ?? 0, amount),
    ...Object.fromEntries(
      tiers.flatMap(({ name, category, count, amount }) => [
        [`${name}NoOfTxn`, count],
        [`${name}TxnValue`, amount],
        [`${name}cat`, benefits[category]],
      ]),
    ),
  };
}
