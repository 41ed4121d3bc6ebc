/** A limit on what a customer may send. */
export interface HighValueLimit {
  /** In US dollars; shown unchanged. */
  maxAmount?: number | string;
  /** "DAILY", "WEEKLY", "MONTHLY" or "YEARLY"; any other text means a limit per transfer. */
  frequency?: string;
  accountType?: string;
}

interface Period {
  name: string;
  scope: string;
  end: string;
}

const periods = new Map<string, Period>([
  ['DAILY', { name: 'daily', scope: '', end: ' for the day' }],
  ['WEEKLY', { name: 'weekly', scope: ' for this week', end: '' }],
  ['MONTHLY', { name: 'monthly', scope: ' for this month', end: '' }],
  ['YEARLY', { name: 'annual', scope: ' for this year', end: '' }],
]);

const whatFollows =
  "At the end of high value transfer you will receive a pre filled form with which you will have to initiate a transfer at your local bank towards Quorlan Bank's correspondent bank.";

/** Returns the message for an amount above the limit. Businesses have to lower the amount. */
export function highValueMessage({ maxAmount = '', frequency, accountType }: HighValueLimit) {
  if (!frequency) {
    return 'You are being redirected to Tidal Transfer - easiest mode of sending high value amount';
  }
  const period = periods.get(frequency.toUpperCase());
  const end = period?.end ?? '';
  const limit = period
    ? `Your ${period.name} transaction limit is USD ${maxAmount} . `
    : `You can transfer upto USD ${maxAmount}  per transaction. `;
  const excess = period
    ? `our cumulative transaction amount${period.scope} is more than USD ${maxAmount}`
    : `ou are transferring an amount of more than USD ${maxAmount}`;
  if (accountType === 'BUSINESS') {
    return `${limit}Y${excess}${end}, hence kindly modify the transaction amount.`;
  }
  const redirection = `${end || ' '}, you will be directed towards the high value transfer process`;
  return `${limit}As y${excess}${redirection}${period ? '' : ' '}\n${whatFollows}`;
}
