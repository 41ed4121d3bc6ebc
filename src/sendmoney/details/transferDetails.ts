import type { AppContextValue } from '#/core/AppContext';
import { isolate } from '#/ui/isolate';
import { getPrefData, storePrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { appConstants } from '#/core/tables/appConstants';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse } from '#/core/transport/request';
import { isPriced, type ConversionSnapshot } from '#/core/transfer/conversionSnapshot';
import { hasPrice, isProduct, type LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { readCustomer, type Customer } from '#/core/customer';
import type { PurposeSelection } from '#/sendmoney/sendMoneyContext';
import type { RepeatObjections } from '#/sendmoney/sendMoneyRequests';
import {
  preTransaction,
  purposeOfTransferExpressList,
  purposeOfTransferList,
  recipientId,
  type PreTransactionAnswer,
  type RecipientAccount,
} from './transactionDetailsRequests';

/** The transfer that the customer has started. */
export interface DraftTransfer {
  sender: Customer;
  /** The transfer's price. */
  bean: LandingInfoBean;
  /** The recipient chosen on an earlier page or visit. */
  recipientId?: ServiceId;
  recipientType?: string;
}

/** Returns undefined if the transfer has no price yet. */
export async function readTransfer({
  landingInfoBeanObj: bean,
}: Pick<AppContextValue, 'landingInfoBeanObj'>): Promise<DraftTransfer | undefined> {
  return hasPrice(bean) ? { bean, ...(await readPeople()) } : undefined;
}

/** The transfer in the device store, for pages that can be opened by their address. */
export interface StoredTransfer extends Omit<DraftTransfer, 'bean'> {
  snapshot: ConversionSnapshot;
}

export async function readStoredTransfer(): Promise<StoredTransfer | undefined> {
  const snapshot = await getPrefData(StorageKey.PREF_CURRENCY_CON);
  if (!isPriced(snapshot)) return undefined;
  const people = await readPeople();
  // A price may lack its currency.
  const currencyode = snapshot.currencyode || people.sender.currency;
  return { snapshot: { ...snapshot, currencyode }, ...people };
}

const readPeople = async () => ({
  sender: await readCustomer(),
  recipientId: await getPrefData(StorageKey.BENEID),
  recipientType: await getPrefData(StorageKey.TVOBENETYPEEQUI),
});

/** Returns the product whose recipients to request. The service lists none for express. */
export const recipientListProduct = (productId: ServiceId | undefined) =>
  isProduct(productId, 'express') ? 100002 : productId;

/** Returns the name alone, as the service may append the account to it. */
export const recipientName = ({ BENENAME }: RecipientAccount) =>
  BENENAME?.split('A/c No.')[0]?.trim() ?? '';

/** Returns the text of the recipient field. */
export const recipientText = (recipient: RecipientAccount) =>
  `${isolate(recipientName(recipient))} ${recipient.MASKEDACCNO ?? ''}`;

/** Finds a recipient by a stored id that lacks the leading "P". */
export const findRecipient = (rows: RecipientAccount[], storedId: ServiceId | undefined) =>
  storedId ? rows.find(({ BENEID }) => BENEID === `P${storedId}`) : undefined;

/** Keeps the chosen recipient for the later steps. */
export function storeRecipient({ BENEID, DELIVERYMODEID, bntp }: RecipientAccount) {
  storePrefData(StorageKey.BENEID, BENEID);
  storePrefData(StorageKey.DELIVERYMODEID, DELIVERYMODEID);
  storePrefData(StorageKey.TVOBENETYPEEQUI, bntp);
}

const isQuorlanAccount = (recipient?: RecipientAccount) =>
  recipient?.DELIVERYMODEDESC === 'Quorlan Bank Account';

/**
 * Returns the request for a transfer's purposes, or undefined if an earlier page chose a business
 * as the recipient. They are then requested once the customer picks a recipient.
 */
export function purposeListFor(
  { sender, bean, recipientType }: DraftTransfer,
  recipient?: RecipientAccount,
  { isPicked = false, countryId }: { isPicked?: boolean; countryId?: ServiceId | null } = {},
) {
  const { l_prodID: productId } = bean;
  const isIndividual = (recipientType || 'INDIVIDUAL').toUpperCase() === 'INDIVIDUAL';
  if (!isPicked && !isIndividual) return undefined;
  const remitCountry = sender.resCountryId ?? countryId;
  const query = { productId, remitCountry, instId: sender.instId };
  if (isProduct(productId, 'express')) return purposeOfTransferExpressList(query);
  return purposeOfTransferList(query, {
    purposeCode: appConstants.PURPOSE_CODE,
    isQuorlanAccount: isQuorlanAccount(recipient),
    beneId: isPicked ? recipient?.BENEID : undefined,
  });
}

/**
 * Returns the service's objections to a repeated transfer, by the field in which the customer can
 * resolve them. Each stays until the customer chooses again.
 */
export function objectionsByField(objections: RepeatObjections = {}) {
  const errors = messages.repeatErrormessage;
  const known = (error: string, message?: string) => (message === error ? error : undefined);
  return {
    recipient: known(errors.recAccError, objections.recipientAccountMessage),
    purpose: known(errors.purpooseOfTransferErr, objections.purposeMessage),
    subPurpose: known(errors.subPurposeErr, objections.subPurposeMessage),
    source: known(errors.sourceOfFundsErr, objections.sourceMessage),
    account: known(errors.sourceAccError, objections.sourceAccountMessage),
  };
}

/** The errors on the page, by field. */
export interface DetailsErrors {
  recipient?: string;
  purpose?: string;
  /** An error about the source of the money, for which the page has no field. */
  source?: string;
}

/** Returns the objections for this page. One to the sub-purpose is shown at the purpose. */
export function detailsObjections(objections?: RepeatObjections): DetailsErrors {
  const { recipient, purpose, subPurpose, source, account } = objectionsByField(objections);
  return { recipient, purpose: purpose ?? subPurpose, source: source ?? account };
}

/** Returns the errors that stop Review, or undefined if there are none. */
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

/** Returns the data for the service's check, before the review and again before sending. */
export const checkRequest = (
  { sender, bean }: DraftTransfer,
  { BENEID, BENENAME = '' }: RecipientAccount = {},
) =>
  preTransaction(sender, {
    currencyId: bean.l_ccyID,
    currencyCode: bean.l_currCD || sender.currency,
    beneId: recipientId(BENEID),
    receName: BENENAME,
    landingBean: bean,
  });

/** Returns the price from the service's check, or the current one if the response has none. */
export const priceByCheck = (
  bean: LandingInfoBean,
  { landingInfoBean: checked }: PreTransactionAnswer,
): LandingInfoBean => (hasPrice(checked) ? { ...bean, ...checked } : bean);

/** Whether the service can't take fixed rupee amounts at the moment, which a popup explains. */
export const isFixedRupeeRefusal = ({ status, message }: ApiResponse) =>
  !isSuccess(status) && Boolean(message?.startsWith(messages.CLICK_HERE_MSG));
