import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { post, type ApiResponse } from '#/core/transport/request';

/** A count or an amount, as sent by the service. */
export type Figure = number | string | null;

/** The customer's position in the rewards programme, and the terms of each tier. */
export interface RewardsSummary extends ApiResponse {
  description?: string;
  current_class?: string;
  /** The first and the last day of the class, or "N/A". */
  created_at?: string | null;
  updated_at?: string | null;
  num_transaction?: Figure;
  transaction_volume?: Figure;
  /** The transactions and the amount still needed for the next tier. */
  PendTxnToNxtClass?: Figure;
  PendTxnVolToNxtClass?: Figure;
  /** The same to stay in the current tier. */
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
  /** By how many paise the tier improves the rate. */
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
