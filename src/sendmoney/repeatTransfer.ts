/*
 * Turns a past transfer into a new one through a chain of requests: the past transfer, its new
 * price, its details, their validation, the purpose and a final check. Refusals and failures on
 * the way are thrown and end in one place, which shows a toast and hides the loader. The context
 * and the store are written only once the outcome is known, so the order of these steps protects
 * the current transfer. Objections to the accounts or an open declaration lead to the details page
 * before the final check, objections to the purpose after it.
 */
import type { AppContextValue } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { ask } from '#/core/screen/ask';
import { errorToast, Refusal } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { PageLeftError } from '#/core/screen/PageVisits';
import { storePrefData, type ServiceId } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse, type Request } from '#/core/transport/request';
import { declarationCode, noDeclaration } from '#/sendmoney/details/purposeDeclaration';
import { storePurpose } from '#/sendmoney/details/purposes';
import {
  GetPurposePopup,
  preOneTimeConfirmTransaction,
  preTransaction,
} from '#/sendmoney/details/transactionDetailsRequests';
import { isFixedRupeeRefusal, priceByCheck } from '#/sendmoney/details/transferDetails';
import { beginTransfer } from '#/payment/sentTransfers';
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import { currencyConverter } from './currencyConverter';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { repeatPromoDetail } from './promoDetail';
import { readCustomer, type Customer } from '#/core/customer';
import type { RepeatTransferSelection } from './sendMoneyContext';
import {
  repeatTransaction,
  repeatTransactionDetails,
  repeatTransactionValidation,
  type RepeatDetailsReply,
  type RepeatObjections,
} from './sendMoneyRequests';

/** What the page that repeats a transfer provides. */
type Host = Pick<ScreenWrapperProps, 'makeAPICall' | 'showLoader' | 'hideLoader'>;
/**
 * trackNo and the checkbox belong to the transfer in progress. They are compared with the transfer
 * being repeated to decide whether its declaration still holds.
 */
type Context = Pick<
  AppContextValue,
  'setContext' | 'ShowToast' | 'trackNo' | 'isCheckedSecondTermsAndCondtions'
>;

/**
 * Starts a new transfer from a past one, at today's price. Opens the summary, or the transaction
 * details if the customer has to correct or declare something. If this fails, the current transfer
 * stays unchanged.
 */
export async function doRepeatTransaction(
  trackNo: string,
  // Unused, as the recipient comes with the past transfer.
  _beneId: ServiceId | undefined,
  host: Host,
  context: Context,
) {
  host.showLoader();
  try {
    await repeat(trackNo, host, context);
  } catch (failure) {
    // The customer has left the page, so a toast would be out of place. The finally block still
    // hides the loader.
    if (failure instanceof PageLeftError) return;
    // A failed request may already show its own toast, which then stays.
    const message = failure instanceof Refusal ? failure.message : '';
    // A Refusal without a message ends up here with an empty text, so it gets the general text
    // too.
    const toast = errorToast(
      message || 'Unable to process the request , please try after some time',
    );
    context.ShowToast({ ...toast, position: 'top' });
  } finally {
    host.hideLoader();
  }
}

/** Removes the previous transfer's benefit, unreviewed changes and payment. */
const afresh = {
  promoCodeData: undefined,
  userPromoCodes: null,
  isUnreviewed: undefined,
  confirmation: undefined,
} satisfies Partial<AppContextValue>;

async function repeat(trackNo: string, { makeAPICall }: Host, context: Context) {
  const sender = await readCustomer();
  // For requests whose refusal ends the repetition. The validation, the purpose and the final
  // check are asked directly instead, because their answers need a closer look before they count
  // as a refusal.
  const get = async <Answer extends ApiResponse>(request: Request<Answer>) => {
    const answer = await ask(makeAPICall, request, { isSilent: true });
    if (!isSuccess(answer.status)) throw new Refusal(answer.message);
    return answer;
  };

  const past = await get(repeatTransaction(trackNo, sender));
  const pastBean = needed(past.obj);
  // The new price depends on the past one, which supplies the amount and the landing bean, so the
  // two requests cannot run side by side.
  const price = await get(priceAgain(sender, pastBean));
  const bean = needed(price.obj);

  const details = await get(repeatTransactionDetails(trackNo, sender));
  const validation = repeatTransactionValidation(trackNo, sender);
  // A refusal is not thrown at once: if it concerns the recipient, the customer can still correct
  // it on the details page.
  const { status, message } = await ask(makeAPICall, validation, { isSilent: true });
  const objections = needed(message);
  // If the message is plain text, it has no recipientAccountMessage, so a refusal with text also
  // stops here and reasonOf returns that text.
  if (!isSuccess(status) && !objections.recipientAccountMessage) {
    throw new Refusal(reasonOf(objections));
  }
  const selection = selectionOf(details, pastBean, objections);
  const { deliverymodeId } = past;
  const transfer = {
    ...afresh,
    ...selection,
    landingInfoBeanObj: bean,
    deliveryModeId: deliverymodeId === undefined ? undefined : String(deliverymodeId),
    // Customers who pay for the same transfer again have already made the declaration.
    ...(trackNo !== context.trackNo && noDeclaration),
  };
  // Both conditions are needed: a declaration made for transfer T0 does not count when T1 is
  // repeated, even if the checkbox is still set.
  const hasDeclared = trackNo === context.trackNo && context.isCheckedSecondTermsAndCondtions;

  const { purposeId } = selection;
  // Without a purpose nothing is asked, purposeCheck stays empty, and no declaration is required.
  const purposeCheck =
    purposeId && (await ask(makeAPICall, GetPurposePopup(purposeId), { isSilent: true }));
  const needsDeclaration = Boolean(purposeCheck && declarationCode(purposeCheck)) && !hasDeclared;

  // The final check is skipped here, as the customer still has to change an account or declare
  // something first.
  if (needsOtherAccount(objections) || needsDeclaration) {
    keepTransfer(bean, selection);
    // Navigation is the callback of the update, so the details page opens with the new transfer
    // already handed to the context.
    context.setContext(transfer, () => navigate('SelectAccountDetails', selection));
    return;
  }
  const check = await ask(
    makeAPICall,
    preOneTimeConfirmTransaction(checkOf(sender, bean, selection)),
    { isSilent: true },
  );
  // This must come before the status check, which would otherwise turn the refusal into a toast.
  // The popup explains it instead, and nothing of the new transfer is stored.
  if (isFixedRupeeRefusal(check)) {
    context.setContext({ showNoopPopUp: true });
    return;
  }
  if (!isSuccess(check.status)) throw new Refusal(check.message);
  // From here on no request can fail, so the new transfer may replace the current one.
  keepTransfer(bean, selection);
  // An objection to the purpose, sub-purpose or source does not prevent the check, but the
  // customer sees the details instead of the summary.
  const page = needsOtherPurpose(objections) ? 'SelectAccountDetails' : 'Confirmation';
  const landingInfoBeanObj = priceByCheck(bean, check);
  context.setContext({ ...transfer, landingInfoBeanObj }, () => navigate(page));
}

/**
 * Ends the repetition if an answer lacks a part that the next step relies on. Any falsy value
 * counts as missing, including an empty text. The Refusal has no message, so the customer sees the
 * general text.
 */
function needed<Value>(value: Value | undefined): Value {
  if (!value) throw new Refusal();
  return value;
}

/** A refused check gives its reason as an objection, or as text like other responses. */
const reasonOf = (objections: RepeatObjections | string) =>
  typeof objections === 'string' ? objections : objections.purposeMessage;

/**
 * Returns what the customer paid, including the fee: without it, each repetition would send less
 * than the last.
 */
const paidFor = ({ l_fcyAmtWtChrgs, l_fcyAmt }: LandingInfoBean) => l_fcyAmtWtChrgs ?? l_fcyAmt;

const priceAgain = (sender: Customer, pastBean: LandingInfoBean) =>
  currencyConverter(
    { ...sender, custcatgid: sender.custcatgid ?? '' },
    { amount: paidFor(pastBean), landingBean: pastBean, rate: 'fixed', dualFlag: true },
  );

/** Stores the price and the choices for the later steps. */
function keepTransfer(
  bean: LandingInfoBean,
  { selectedRecipientAccount: recipient, purposeId }: RepeatTransferSelection,
) {
  // Both callers get here only after the steps that can refuse the repetition, so a failed one
  // leaves the stored transfer as it was.
  beginTransfer();
  storePrefData(StorageKey.PROMO_DETAIL, repeatPromoDetail);
  storePrefData(StorageKey.BENEAMT, bean.l_lcyAmt);
  storePrefData(StorageKey.AMOUNT_WITHOUT_PROMO, bean.l_fcyAmt);
  storePrefData(StorageKey.PREF_CURRENCY_CON, snapshotOf(bean));
  storePrefData(StorageKey.TVOBENETYPEEQUI, recipient?.bntp);
  storePrefData(StorageKey.BENEID, recipient?.BENEID);
  storePrefData(StorageKey.DELIVERYMODEID, recipient?.DELIVERYMODEID);
  storePurpose({ key: purposeId });
}

/**
 * Collects what the later pages need from the past transfer. The amount is the one paid then, not
 * the one in the new price: 105 stays 105 even if the new price comes back for 100. Details that
 * the service leaves out become undefined or an empty text instead of causing a failure.
 */
function selectionOf(
  details: RepeatDetailsReply,
  pastBean: LandingInfoBean,
  objections: RepeatObjections,
): RepeatTransferSelection {
  const { purposeOfTransfer: purpose, sourceDescription: source } = details;
  return {
    selectedRecipientAccount: details.recipientAccount,
    sourceOfFundText: source?.sourceFundText ?? '',
    selectedPurposeForTransfer: purpose && {
      value: purpose.PURPOSEDESCRIPTION,
      key: purpose.PURPOSEID,
    },
    selectedSubPurposeCode: details.subPurposeOfTransfer,
    selectedSourceOfFunds: source && { value: source.SOURCEDESCRIPTION },
    senderAmt: paidFor(pastBean),
    fromPage: 'Transaction',
    fromPageRepeat: 'Transaction',
    transType: 'selectedOneTimeTab',
    purposeId: purpose?.PURPOSEID,
    messageError: objections,
    conversionMode: '1',
  };
}

/**
 * The objections are recognised by their exact wording, so these texts must stay equal to what the
 * service sends. A text that differs is not treated as something to correct.
 */
const errors = messages.repeatErrormessage;

/**
 * One of the two objections is enough. An empty text means no objection and matches neither.
 */
const needsOtherAccount = ({ recipientAccountMessage, sourceAccountMessage }: RepeatObjections) =>
  recipientAccountMessage === errors.recAccError || sourceAccountMessage === errors.sourceAccError;

/**
 * Each field is compared with its own text, so a known text in another field does not count.
 */
const needsOtherPurpose = (objections: RepeatObjections) =>
  objections.purposeMessage === errors.purpooseOfTransferErr ||
  objections.subPurposeMessage === errors.subPurposeErr ||
  objections.sourceMessage === errors.sourceOfFundsErr;

/**
 * Builds the final check for a single transfer at the new price. The fields after the spread win
 * over equally named ones from preTransaction. Ids are sent as text, and a missing recipient or
 * institute becomes an empty text, not the word "undefined".
 */
const checkOf = (
  sender: Customer,
  bean: LandingInfoBean,
  { selectedRecipientAccount: recipient }: RepeatTransferSelection,
) => ({
  ...preTransaction(sender, {
    currencyId: bean.l_ccyID,
    currencyCode: sender.resCountryCode,
    beneId: String(recipient?.BENEID ?? ''),
    receName: String(recipient?.BENENAME ?? ''),
    landingBean: bean,
  }),
  instId: String(sender.instId ?? ''),
  promoCode: '',
  remiAccId: '',
  prefRateAmt: '',
  noOfTime: '1',
  noOfTimeType: 'number',
  fromdatepicker1: '',
  todatepicker1: '',
});
