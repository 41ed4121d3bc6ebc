import { rowsOf } from '#/core/transport/rows';
import type { Referral, ReferralListReply } from './referralRequests';

export const referralsOf = (reply?: ReferralListReply): Referral[] =>
  rowsOf(reply?.result, ['REFEMAIL', 'REFDATE', 'REGISTERED_FLAG', 'REM_FLAG', 'MAKERSTAMP']);

/** Parses a time such as "2024-03-05 10:15:00.0". Phones need a "T" in the middle. */
const timeOf = ({ MAKERSTAMP = '' }: Referral) =>
  Date.parse(MAKERSTAMP.trim().replace(/^(\d{4}-\d{2}-\d{2}) +/, '$1T')) || 0;

export const newestFirst = (referrals: Referral[]) =>
  [...referrals].sort((one, other) => timeOf(other) - timeOf(one));

/** Whether the friend still has to register or complete a transaction. */
export const isAwaited = ({ REGISTERED_FLAG, REM_FLAG }: Referral) =>
  REGISTERED_FLAG === 'N' || REM_FLAG === 'N';
