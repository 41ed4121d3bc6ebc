import { pushCustomEvent, pushPageView } from '#/core/platform/dataLayer';
import type { PaymentMethod } from './paymentMethods';
import { rateOf } from './paymentPrice';
import type { PopupName } from './PaymentPopup';

/** Reports a press in the payment step to the tag manager, grouped by the chosen rate. */
export function countPress(chosen: PaymentMethod | undefined, label: string) {
  const rate = chosen ? `${rateOf(chosen)}_rate` : 'not_selected';
  pushCustomEvent(`mode_of_transfer|${rate}`, label);
}

export function countChoice(chosen: PaymentMethod, index: number) {
  if (chosen === 'manual') countPress(chosen, 'pay_manually_using_bank_clicked');
  // The first gateway is counted under this name, whichever it is.
  else if (index === 0) countPress(chosen, 'pay_using_sofort_clicked');
}

export function countClose(popup: PopupName | undefined, chosen: PaymentMethod | undefined) {
  if (popup === 'cancel') countPress(chosen, 'pop_up_Cancel_clicked');
  if (popup === 'price') {
    pushCustomEvent(`${rateOf(chosen)}_rate_service_charge_pop_up`, 'got_it_clicked');
  }
}

/** Call when the customer agrees to be redirected to the gateway. */
export function countAccept() {
  pushCustomEvent('third_party_payment_redirection_pop_up', 'ok_clicked');
  pushPageView('Mode of Payment/Fixed-rate-ok');
}
