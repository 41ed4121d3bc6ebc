/*
 * Turns the transfer kept in the device store into the purposes and sources of funds to choose
 * from. `readTransferToSchedule` gathers the facts, `purposeListOf` picks one of three requests by
 * them, and `purposesOf` and `sourcesOf` reduce the replies to keys and texts.
 */
import { getPrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { isPriced } from './conversionSnapshot';
import { isProduct } from './landingInfoBean';
import type { ListEntry, PurposeSelection } from './sendMoneyContext';
import {
  purposeOfTransferBusinessList,
  purposeOfTransferExpressList,
  purposeOfTransferList,
  type PurposeListReply,
  type SourceOfFundsReply,
} from './transactionDetailsRequests';

/** The transfer that is scheduled, as the earlier steps left it in the device store. */
export interface TransferToSchedule {
  productId?: ServiceId;
  custId?: ServiceId;
  instId: ServiceId;
  resCountryId: ServiceId;
  custType?: string;
  recipientType: string;
  /** Without the "P" that stands before it elsewhere. */
  recipientId: string;
  /** A person names the source of the money, a business does not. */
  hasSource: boolean;
}

/** Nothing when there is no priced transfer yet. */
export async function readTransferToSchedule(): Promise<TransferToSchedule | undefined> {
  const snapshot = await getPrefData(StorageKey.PREF_CURRENCY_CON);
  if (!isPriced(snapshot)) return undefined;
  const custType = await getPrefData(StorageKey.CUSTTYPE);
  const accountType = await getPrefData(StorageKey.ACCOUNT_TYPE);
  const recipientId = await getPrefData(StorageKey.BENEID);
  // An empty recipient type counts as missing because of `||`, whereas `??` lets an empty id
  // through. A stored "P123" becomes "123", a missing id an empty string. For `hasSource`, one
  // individual among the two types is enough.
  return {
    productId: snapshot.productId,
    custId: await getPrefData(StorageKey.CUST_ID),
    instId: (await getPrefData(StorageKey.INSTID)) ?? '1000000001',
    resCountryId: (await getPrefData(StorageKey.RESCOUNTRYID)) ?? '77',
    custType,
    recipientType: (await getPrefData(StorageKey.TVOBENETYPEEQUI)) || 'INDIVIDUAL',
    recipientId: String(recipientId ?? '').replace(/^P/, ''),
    hasSource: [accountType, custType].some(isType('INDIVIDUAL')),
  };
}

/**
 * Ignores the case of the stored text; an undefined type matches neither.
 */
const isType = (type: 'INDIVIDUAL' | 'BUSINESS') => (text?: string) => text?.toUpperCase() === type;

/** Business transfers have purposes of their own. */
export function purposeListOf(transfer: TransferToSchedule) {
  const { productId, resCountryId: remitCountry, instId, custType, recipientType } = transfer;
  const query = { productId, remitCountry, instId };
  const types = [custType, recipientType];
  // One business side decides, so this comes first. Express needs both sides to be individuals:
  // with `custType` undefined, even an express product gets the general list.
  if (types.some(isType('BUSINESS'))) return purposeOfTransferBusinessList(query);
  return types.every(isType('INDIVIDUAL')) && isProduct(productId, 'express')
    ? purposeOfTransferExpressList(query)
    : purposeOfTransferList(query);
}

/**
 * A reply without `result` gives an empty list; its status isn't looked at.
 */
export const purposesOf = ({ result = [] }: PurposeListReply): PurposeSelection[] =>
  result.map((row) => ({ key: row.PURPOSEID, value: row.USMAINPURPOSEDESC }));

/**
 * The key is the row's position, from 0, so it holds only for this reply's order.
 */
export const sourcesOf = ({ result = [] }: SourceOfFundsReply): ListEntry[] =>
  result.map((row, key) => ({ key, value: row.SOURCEDESCRIPTION }));
