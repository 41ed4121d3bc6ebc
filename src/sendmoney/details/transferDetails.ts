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

/** The transfer that the customer has begun. */
export interface BegunTransfer {
  sender: Customer;
  /** Its price. */
  bean: LandingInfoBean;
  /** The recipient that an earlier page or visit has chosen. */
  recipientId?: ServiceId;
  recipientType?: string;
}

/** Reads the transfer; nothing when it has no price yet. */
export async function readTransfer({
  landingInfoBeanObj: bean,
}: Pick<AppContextValue, 'landingInfoBeanObj'>): Promise<BegunTransfer | undefined> {
  return hasPrice(bean) ? { bean, ...(await readPeople()) } : undefined;
}

/** The transfer as the device store keeps it, for pages that are opened by their address. */
export interface StoredTransfer extends Omit<BegunTransfer, 'bean'> {
  snapshot: ConversionSnapshot;
}

export async function readStoredTransfer(): Promise<StoredTransfer | undefined> {
  const snapshot = await getPrefData(StorageKey.PREF_CURRENCY_CON);
  if (!isPriced(snapshot)) return undefined;
  const people = await readPeople();
  // A price may name no currency.
  const currencyode = snapshot.currencyode || people.sender.currency;
  return { snapshot: { ...snapshot, currencyode }, ...people };
}

const readPeople = async () => ({
  sender: await readCustomer(),
  recipientId: await getPrefData(StorageKey.BENEID),
  recipientType: await getPrefData(StorageKey.TVOBENETYPEEQUI),
});

/** The product under which the service lists the recipients; it lists none for express. */
export const recipientListProduct = (productId: ServiceId | undefined) =>
  isProduct(productId, 'express') ? 100002 : productId;

/** The name proper; the service may put the account behind it. */
export const recipientName = ({ BENENAME }: RecipientAccount) =>
  BENENAME?.split('A/c No.')[0]?.trim() ?? '';

/** How the recipient field shows the choice. */
export const recipientText = (recipient: RecipientAccount) =>
  `${isolate(recipientName(recipient))} ${recipient.MASKEDACCNO ?? ''}`;

/** The recipient that the stored id, which lacks the leading "P", names in the list. */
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
 * The request for the purposes of a transfer. A business that an earlier page has chosen has none;
 * they are asked for once the customer picks a recipient.
 */
export function purposeListFor(
  { sender, bean, recipientType }: BegunTransfer,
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
 * What the service objects to in a repeated transfer, by the field in which the customer puts it
 * right. An objection stands until another choice is made.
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

/** The errors under the fields of the page; a field without one is all right. */
export interface DetailsErrors {
  recipient?: string;
  purpose?: string;
  /** To where the money comes from, for which the page has no field. */
  source?: string;
}

/** The objections on this page. It has no field for the sub-purpose, which belongs to its purpose. */
export function detailsObjections(objections?: RepeatObjections): DetailsErrors {
  const { recipient, purpose, subPurpose, source, account } = objectionsByField(objections);
  return { recipient, purpose: purpose ?? subPurpose, source: source ?? account };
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

/** The service's check of a transfer, before it is reviewed and again before it is sent. */
export const checkRequest = (
  { sender, bean }: BegunTransfer,
  { BENEID, BENENAME = '' }: RecipientAccount = {},
) =>
  preTransaction(sender, {
    currencyId: bean.l_ccyID,
    currencyCode: bean.l_currCD || sender.currency,
    beneId: recipientId(BENEID),
    receName: BENENAME,
    landingBean: bean,
  });

/** The price by the service's check; an answer without one leaves it as it was. */
export const priceByCheck = (
  bean: LandingInfoBean,
  { landingInfoBean: checked }: PreTransactionAnswer,
): LandingInfoBean => (hasPrice(checked) ? { ...bean, ...checked } : bean);

/** The service cannot take transfers of a fixed amount in rupees now, which a popup explains. */
export const isFixedRupeeRefusal = ({ status, message }: ApiResponse) =>
  !isSuccess(status) && Boolean(message?.startsWith(messages.CLICK_HERE_MSG));
