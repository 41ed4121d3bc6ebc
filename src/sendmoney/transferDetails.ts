import { getPrefData, storePrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { appConstants } from '#/core/tables/appConstants';
import { messages } from '#/core/tables/messages';
import type { ApiResponse } from '#/core/transport/request';
import { isPriced, type ConversionSnapshot } from './conversionSnapshot';
import { isProduct, type LandingInfoBean } from './landingInfoBean';
import type { PurposeSelection } from './sendMoneyContext';
import type { RepeatObjections } from './sendMoneyRequests';
import { readSender, type Sender } from './sender';
import {
  preTransaction,
  purposeOfTransferExpressList,
  purposeOfTransferList,
  recipientId,
  type PurposeListReply,
  type RecipientAccount,
} from './transactionDetailsRequests';

/** A transfer as the home left it in the device store. */
export interface StoredTransfer {
  sender: Sender;
  snapshot: ConversionSnapshot;
  /** The recipient that an earlier page or visit has chosen. */
  recipientId?: ServiceId;
  recipientType?: string;
}

/** Reads the transfer; nothing when it has no price to go on with, as after the page was reloaded. */
export async function readTransfer(
  landingBean: LandingInfoBean | undefined,
): Promise<StoredTransfer | undefined> {
  const snapshot = await getPrefData(StorageKey.PREF_CURRENCY_CON);
  if (!isPriced(snapshot) || !(landingBean ?? snapshot.landingBeanObj)) return undefined;
  return {
    snapshot,
    sender: await readSender(),
    recipientId: await getPrefData(StorageKey.BENEID),
    recipientType: await getPrefData(StorageKey.TVOBENETYPEEQUI),
  };
}

/** The product under which the service lists the recipients; it lists none for express. */
export const recipientListProduct = (productId: ServiceId | undefined) =>
  isProduct(productId, 'express') ? 100002 : productId;

/** How the recipient field names a recipient that the customer has just picked. */
export const pickedRecipientText = ({ BENENAME = '', MASKEDACCNO = '' }: RecipientAccount) =>
  `${BENENAME} ${MASKEDACCNO}`;

/** How the recipient field names one from an earlier choice: the name comes without its account. */
export const keptRecipientText = ({ BENENAME = '', MASKEDACCNO = '' }: RecipientAccount) =>
  `${BENENAME.split('A/c No.')[0]?.trim()} ${MASKEDACCNO}`;

/** The recipient that the stored id, which lacks the leading "P", names in the list. */
export const findRecipient = (rows: RecipientAccount[], storedId: ServiceId | undefined) =>
  storedId ? rows.find(({ BENEID }) => BENEID === `P${storedId}`) : undefined;

/** Keeps the chosen recipient for the later steps. */
export function storeRecipient({ BENEID, DELIVERYMODEID, bntp }: RecipientAccount) {
  storePrefData(StorageKey.BENEID, BENEID);
  storePrefData(StorageKey.DELIVERYMODEID, DELIVERYMODEID);
  storePrefData(StorageKey.TVOBENETYPEEQUI, bntp);
}

export const isQuorlanAccount = ({ DELIVERYMODEDESC }: RecipientAccount) =>
  DELIVERYMODEDESC === 'Quorlan Bank Account';

/**
 * The request for the purposes of a transfer. Until a recipient is picked, a stored one that is no
 * individual has none.
 */
export function purposeListFor(
  { sender, snapshot, recipientType }: StoredTransfer,
  /** The residence country, when the store lacks it. */
  countryId?: ServiceId | null,
  recipient?: RecipientAccount,
) {
  const { productId } = snapshot;
  const isIndividual = (recipientType || 'INDIVIDUAL').toUpperCase() === 'INDIVIDUAL';
  if (!recipient && !isIndividual) return undefined;
  const remitCountry = sender.resCountryId ?? countryId;
  const query = { productId, remitCountry, instId: sender.instId };
  if (isProduct(productId, 'express')) return purposeOfTransferExpressList(query);
  return purposeOfTransferList(query, {
    purposeCode: appConstants.PURPOSE_CODE,
    isQuorlanAccount: recipient && isQuorlanAccount(recipient),
    beneId: recipient?.BENEID,
  });
}

export const purposesOf = ({ status, result = [] }: PurposeListReply): PurposeSelection[] =>
  status === messages.SUCCESS_RESPONSE
    ? result.map((row) => ({ key: row.PURPOSEID, value: row.PURPOSEDESCRIPTION }))
    : [];

/** The errors under the fields of the page; a field without one is all right. */
export interface DetailsErrors {
  recipient?: string;
  purpose?: string;
}

/**
 * What the service objects to in a repeated transfer, by the field in which the customer puts it
 * right. An objection stands until another choice is made.
 */
export function objectionsByField(objections: RepeatObjections = {}): DetailsErrors {
  const { recAccError, purpooseOfTransferErr, subPurposeErr } = messages.repeatErrormessage;
  const { recipientAccountMessage, purposeMessage, subPurposeMessage } = objections;
  return {
    recipient: recipientAccountMessage === recAccError ? recAccError : undefined,
    // The page has no field for the sub-purpose, which belongs to its purpose.
    purpose: [purpooseOfTransferErr, subPurposeErr].find(
      (error) => error === purposeMessage || error === subPurposeMessage,
    ),
  };
}

/** The errors with which Review stops. It goes on when there are none. */
export function reviewErrors(
  recipient: RecipientAccount | undefined,
  purpose: PurposeSelection | undefined,
  objections: DetailsErrors = {},
): DetailsErrors | undefined {
  const errors = {
    recipient: recipient ? objections.recipient : messages.SELECT_RECIPIENT_ACCOUNT_ERROR_MSG,
    purpose: purpose?.value ? objections.purpose : 'Please select purpose of transfer',
  };
  return errors.recipient || errors.purpose ? errors : undefined;
}

/** The check that Review sends. A repeated transfer may have its price in the snapshot alone. */
export const reviewRequest = (
  { sender, snapshot }: StoredTransfer,
  recipient: RecipientAccount,
  landingBean: LandingInfoBean | undefined,
) =>
  preTransaction(sender, {
    currencyId: snapshot.currencyId,
    currencyCode: snapshot.currencyode,
    beneId: recipientId(recipient.BENEID),
    receName: recipient.BENENAME ?? '',
    landingBean: landingBean ?? snapshot.landingBeanObj,
  });

/** The service cannot take transfers of a fixed amount in rupees now, which a popup explains. */
export const isFixedRupeeRefusal = ({ status, message }: ApiResponse) =>
  status !== messages.SUCCESS_RESPONSE && Boolean(message?.startsWith(messages.CLICK_HERE_MSG));
