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

/** What the home takes over of a transfer to which the customer comes back. */
export type CarriedTransfer = Pick<
  TransferSelection,
  'senderAmt' | 'fromPage' | 'conversionMode' | 'messageError' | 'acceptReqAmount' | 'promoCodeData'
>;

/** Starts a new transfer, unless the customer comes back to one that was not sent; gives what is carried over. */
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

/** Whether an amount comes with the customer, who then keeps the recipient too. */
export const hasAmount = ({ senderAmt, acceptReqAmount }: CarriedTransfer) =>
  Boolean(senderAmt || acceptReqAmount);

/** Forgets the recipient, the purpose, the benefit and the price of an earlier transfer. */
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
  /** The transfer that the service proposes; every price starts from it. */
  proposal: LandingInfoBean;
  /** The customer's identity is still to be verified. */
  kycVerified: boolean;
}

/** Asks for what the home starts from; without it this throws a `RequestFailure`. */
export async function askProposal(makeAPICall: MakeAPICall, sender: Customer): Promise<Proposal> {
  const { custId, userId, resCountryCode } = sender;
  const request = postLoginCalculation(custId, userId, resCountryCode);
  const reply = await ask(makeAPICall, request, { isSilent: true });
  if (!reply.obj) throw new RequestFailure({});
  return { proposal: reply.obj, kycVerified: isUnidentified(reply) };
}

/** What the home prices first: the carried amount, else the one that the service proposes. */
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

/** What the service says of the customer, as the home keeps it. */
export interface CustomerStanding extends CustomerDetails {
  offer: BenefitOffer;
  /** False when the latest terms are still to be accepted. */
  termsFlags: boolean;
  /** The customer is still to be asked about cash-intensive work; absent when nothing is known. */
  riskRatingFlag?: boolean;
}

/** Asks what the customer may do and which benefits are on offer for a price. */
export async function askStanding(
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
