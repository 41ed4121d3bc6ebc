import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { rowsOf } from '#/core/transport/rows';
import { isProduct } from '#/core/transfer/landingInfoBean';
import type { ListEntry } from '#/sendmoney/sendMoneyContext';
import {
  purposeOfTransferBusinessList,
  purposeOfTransferExpressList,
  purposeOfTransferList,
  type SourceOfFundsReply,
} from './transactionDetailsRequests';
import { readStoredTransfer } from './transferDetails';

/** The transfer to schedule, as the earlier steps left it in the device store. */
export interface TransferToSchedule {
  productId?: ServiceId;
  custId?: ServiceId;
  instId: ServiceId;
  resCountryId: ServiceId;
  custType?: string;
  recipientType: string;
  /** Without the leading "P" that it has elsewhere. */
  recipientId: string;
  /** Whether the customer has to state a source of funds. Businesses don't. */
  hasSource: boolean;
}

/** Returns undefined if there is no priced transfer yet. */
export async function readTransferToSchedule(): Promise<TransferToSchedule | undefined> {
  const transfer = await readStoredTransfer();
  if (!transfer) return undefined;
  const { snapshot, sender, recipientId = '', recipientType } = transfer;
  const custType = await getPrefData(StorageKey.CUSTTYPE);
  return {
    productId: snapshot.productId,
    custId: sender.custId,
    instId: sender.instId ?? '1000000001',
    resCountryId: sender.resCountryId ?? '77',
    custType,
    recipientType: recipientType || 'INDIVIDUAL',
    recipientId: String(recipientId).replace(/^P/, ''),
    hasSource: [sender.accountType, custType].some(isType('INDIVIDUAL')),
  };
}

const isType = (type: 'INDIVIDUAL' | 'BUSINESS') => (text?: string) => text?.toUpperCase() === type;

/** Business transfers have their own purposes, as have express transfers between individuals. */
export function purposeListToSchedule(transfer: TransferToSchedule) {
  const { productId, resCountryId: remitCountry, instId, custType, recipientType } = transfer;
  const query = { productId, remitCountry, instId };
  const types = [custType, recipientType];
  if (types.some(isType('BUSINESS'))) return purposeOfTransferBusinessList(query);
  return types.every(isType('INDIVIDUAL')) && isProduct(productId, 'express')
    ? purposeOfTransferExpressList(query)
    : purposeOfTransferList(query);
}

export const sourcesOf = ({ result }: SourceOfFundsReply): ListEntry[] =>
  rowsOf(result, ['SOURCEDESCRIPTION']).map((row, key) => ({ key, value: row.SOURCEDESCRIPTION }));
