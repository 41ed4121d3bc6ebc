import type { AppContextValue } from '#/core/AppContext';
import { ask, RequestFailure } from '#/core/screen/ask';
import type { LatestRequest } from '#/core/screen/LatestRequest';
import { removeStoredValues, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import type { Conversion } from '#/sendmoney/currencyConverter';
import { confirmationOf } from '#/payment/confirmation';
import { beginTransfer } from '#/payment/sentTransfers';
import { forgetPurpose } from '#/sendmoney/details/purposes';
import { readDetails, type CustomerDetails } from '#/sendmoney/customerDetails';
import type { LandingInfoBean } from '#/core/transfer/landingInfoBean';
import { newTransfer } from '#/core/transfer/newTransfer';
import type { Customer } from '#/core/customer';
import type { SendMoneyEntryParams, TransferSelection } from '#/sendmoney/sendMoneyContext';
import { isUnidentified, postLoginCalculation } from '#/sendmoney/postLoginCalculation';
import { getCustCategory, type CustCategoryReply } from '#/sendmoney/sendMoneyRequests';
import { isOnlyPromo, offerBenefits, type BenefitOffer } from './benefits';

/** What the home page keeps of a transfer that the customer comes back to. */
export type CarriedTransfer = Pick<
  TransferSelection,
  'senderAmt' | 'fromPage' | 'conversionMode' | 'messageError' | 'acceptReqAmount' | 'promoCodeData'
>;

/** Starts a new transfer unless the customer comes back to an unsent one. Returns what is kept. */
export function enterHome(
  context: AppContextValue,
  { fromSelectDetailsPage, editClicked }: SendMoneyEntryParams,
): CarriedTransfer {
  const isBack = fromSelectDetailsPage || editClicked;
  if (!isBack || confirmationOf(context)) {
    context.setContext(newTransfer);
    return {};
  }
  const { senderAmt, conversionMode, messageError, acceptReqAmount, promoCodeData } = context;
  const fromPage = context.fromPageRepeat || undefined;
  return { senderAmt, fromPage, conversionMode, messageError, acceptReqAmount, promoCodeData };
}

/** Whether the customer comes back with an amount, and therefore keeps the recipient, too. */
export const hasAmount = ({ senderAmt, acceptReqAmount }: CarriedTransfer) =>
  Boolean(senderAmt || acceptReqAmount);

/** Removes an earlier transfer's recipient, purpose, benefit and price from the device store. */
export function forgetLastTransfer() {
  beginTransfer();
  void forgetPurpose();
  return removeStoredValues([
    StorageKey.BENEID,
    StorageKey.TVOBENETYPEEQUI,
    StorageKey.DELIVERYMODEID,
    StorageKey.PROMO_CODE,
    StorageKey.PROMO_DETAIL,
    StorageKey.PREF_CURRENCY_CON,
  ]);
}

interface Proposal {
  /** The transfer that the service proposes; every price is based on it. */
  proposal: LandingInfoBean;
  /** Contrary to its name: whether the customer's identity still has to be verified. */
  kycVerified: boolean;
}

/** Requests what the home page starts from. Throws a `RequestFailure` if that is missing. */
export async function fetchProposal(makeAPICall: MakeAPICall, sender: Customer): Promise<Proposal> {
  const { custId, userId, resCountryCode } = sender;
  const request = postLoginCalculation(custId, userId, resCountryCode);
  const reply = await ask(makeAPICall, request, { isSilent: true });
  if (!reply.obj) throw new RequestFailure({});
  return { proposal: reply.obj, kycVerified: isUnidentified(reply) };
}

/** Returns what the home page prices first: the amount that was kept, or else the proposed one. */
export function firstConversion(
  carried: CarriedTransfer,
  landingBean: LandingInfoBean,
): { conversion: Conversion; conversionMode: '1' | '2' } {
  const { senderAmt, acceptReqAmount, fromPage, conversionMode } = carried;
  if (senderAmt) {
    const isFirstMode = fromPage === 'Transaction' || conversionMode === '1';
    return {
      conversion: { amount: senderAmt, landingBean },
      conversionMode: isFirstMode ? '1' : '2',
    };
  }
  if (acceptReqAmount) {
    return { conversion: { amount: acceptReqAmount, landingBean }, conversionMode: '1' };
  }
  return {
    conversion: { amount: landingBean.l_fcyAmtWtChrgs, landingBean, isDirect: true },
    conversionMode: '1',
  };
}

/** What the service says about the customer, as the home page keeps it. */
export interface CustomerStanding extends CustomerDetails {
  offer: BenefitOffer;
  /** False if the customer still has to accept the latest terms. */
  termsFlags: boolean;
  /** Whether the customer still has to be asked about cash-intensive work; undefined if unknown. */
  riskRatingFlag?: boolean;
}

/**
 * Requests what the customer may do, and the benefits on offer for a price. Returns undefined if a
 * later request has replaced this one.
 */
export async function fetchStanding(
  questions: LatestRequest,
  sender: Customer,
  bean: LandingInfoBean,
): Promise<CustomerStanding | undefined> {
  const amount = bean.l_fcyAmtWtChrgs || 1000;
  const reply = await questions.ask(getCustCategory(sender, bean, amount), { isSilent: true });
  return reply && readStanding(reply, sender, amount);
}

export function readStanding(
  reply: CustCategoryReply,
  sender: Pick<Customer, 'riskFlag' | 'accountType'>,
  amount: number | string,
): CustomerStanding {
  const offer = offerBenefits(reply, amount);
  const isRated = isSuccess(reply.status) && reply.diffrate !== null;
  if (isRated) {
    storePrefData(StorageKey.ONLY_PROMO, isOnlyPromo(offer));
    if (!isOnlyPromo(offer)) storePrefData(StorageKey.DIFF_RATE, reply.diffrate ?? undefined);
  }
  return {
    offer,
    ...readDetails(reply),
    termsFlags: Boolean(reply.termsFlag),
    ...(isRated && {
      riskRatingFlag: sender.riskFlag === 'NA' && sender.accountType === 'INDIVIDUAL',
    }),
  };
}
