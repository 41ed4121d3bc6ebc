import type { AppContextValue, ToastRequest } from '#/core/AppContext';
import { pushCustomEvent } from '#/core/platform/dataLayer';
import { ask } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { removePrefData, removeStoredValues, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { snapshotOf } from '#/core/transfer/conversionSnapshot';
import type { MakeAPICall } from '#/core/transport/request';
import type { Customer } from '#/core/customer';
import { hasAllDetails, type CustomerDetails } from '#/sendmoney/customerDetails';
import { sendMoneyAction, type SendMoneyReply } from '#/sendmoney/sendMoneyRequests';
import { gainOf, type HomeTransfer } from './benefits';
import { hasAmount, type CarriedTransfer } from './homeEntry';

/** Removes a recipient that another way into the app has left in the device store. */
export async function forgetOtherRecipient(carried: CarriedTransfer) {
  if (!carried.acceptReqAmount) await removePrefData(StorageKey.TVORIBID);
  if (hasAmount(carried)) return;
  const { BENEID, TVOBENETYPEEQUI, DELIVERYMODEID } = StorageKey;
  await removeStoredValues([BENEID, TVOBENETYPEEQUI, DELIVERYMODEID]);
}

/** Returns what prevents the customer from proceeding: the amount, or missing details. */
export function proceedObstacle(
  { sendMoneyAmount, sendMoneyError, landingObj }: HomeTransfer,
  details: CustomerDetails,
): 'amount' | 'details' | undefined {
  if (Number(sendMoneyAmount) === 0 || sendMoneyError || !landingObj) return 'amount';
  return hasAllDetails(details) ? undefined : 'details';
}

/** The next page with its app context, or the toast that says why the customer stays. */
type NextStep =
  | { page: 'SelectAccountDetails' | 'UserIdentification'; context: Partial<AppContextValue> }
  | { page?: undefined; toast: ToastRequest };

/** Registers the transfer with the service. The later steps show and send the result. */
export async function registerTransfer(
  makeAPICall: MakeAPICall,
  sender: Customer,
  home: HomeTransfer,
  carried: CarriedTransfer,
): Promise<NextStep> {
  const { benefit, landingObj = {} } = home;
  const request = sendMoneyAction(sender, {
    landingBean: landingObj,
    // A promo code that was typed but not applied counts, too.
    promoCode: benefit?.kind === 'promoCode' ? benefit.code.toUpperCase() : '',
    categoryRate: gainOf(benefit, landingObj),
  });
  const reply = await ask(makeAPICall, request);
  const next = nextStep(reply, home, carried);
  if (!next.page) return next;
  pushCustomEvent('send_money', 'proceed_clicked');
  const { landingInfoBeanObj: bean, userPromoCodes: promoCode } = next.context;
  if (bean) storePrefData(StorageKey.PREF_CURRENCY_CON, snapshotOf({ ...bean, promoCode }));
  return next;
}

function nextStep(reply: SendMoneyReply, home: HomeTransfer, carried: CarriedTransfer): NextStep {
  // The home page shows the last login only until the customer has started a transfer.
  const lastLoginTime = undefined;
  if (reply.findForward === 'kycRedirect') {
    return {
      page: 'UserIdentification',
      context: { kycRefNo: reply.UniqueRefNum, lastLoginTime },
    };
  }
  if (reply.findForward !== 'success') return { toast: errorToast(reply.message) };
  const { l_prodID, promoCode: userPromoCodes = null } = reply.landingInfoBeanObj ?? {};
  return {
    page: 'SelectAccountDetails',
    context: {
      ...carried,
      promoCodeData: home.benefit,
      senderAmt: home.sendMoneyAmount,
      // The service may have assigned the transfer to another product.
      landingInfoBeanObj: { ...home.landingObj, l_prodID: l_prodID || home.landingObj?.l_prodID },
      userPromoCodes,
      lastLoginTime,
    },
  };
}
