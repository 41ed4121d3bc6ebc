import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { post, type ApiResponse } from '#/core/transport/request';

/** A count or an amount, as the service words it. */
export type Figure = number | string | null;

/** Where a customer stands in the reward programme, and what each tier stands for. */
export interface RewardsSummary extends ApiResponse {
  description?: string;
  current_class?: string;
  /** The first and the last day on which the class holds, or "N/A". */
  created_at?: string | null;
  updated_at?: string | null;
  num_transaction?: Figure;
  transaction_volume?: Figure;
  /** What is missing for the next tier. */
  PendTxnToNxtClass?: Figure;
  PendTxnVolToNxtClass?: Figure;
  /** What is missing to stay in this one. */
  l_totalreqtxntocurrclass?: Figure;
  l_totalreqtxnvoltocurrclass?: Figure;
  BlueNoOfTxn?: Figure;
  BlueTxnValue?: Figure;
  SilverNoOfTxn?: Figure;
  SilverTxnValue?: Figure;
  GoldNoOfTxn?: Figure;
  GoldTxnValue?: Figure;
  PlatinumNoOfTxn?: Figure;
  PlatinumTxnValue?: Figure;
  /** How many paise better the rate is. */
  Silvercat?: Figure;
  Goldcat?: Figure;
  Platinumcat?: Figure;
}

export const getMyRewards = (custId?: ServiceId) =>
  post<RewardsSummary>(
    '/rewards/rewardsApi',
    { l_catgflag: true, custId, showUserFlag: '', userFlag: '', nextUserFlag: '' },
    serviceNames.MY_REWARDS_LIST,
  );
