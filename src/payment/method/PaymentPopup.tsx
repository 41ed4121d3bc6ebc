import { ConfirmPopup } from '#/chrome/ConfirmPopup';
import type { Measure } from '#/core/measure';
import { ConfirmCancelPopup } from '#/ui/ConfirmCancelPopup';
import type { PricingBreakup } from '#/sendmoney/pricingBreakup';
import { ViewBreakup } from '#/sendmoney/ViewBreakup';
import type { PaymentMethod } from './paymentMethods';
import { RedirectionPopup } from './RedirectionPopup';

export type PopupName = 'breakup' | 'price' | 'cancel' | 'redirection';

interface Props {
  name?: PopupName;
  measure: Measure;
  /** What the recipient gets, as the service gave it. */
  receiverAmt?: number | string;
  breakup: PricingBreakup;
  chosen?: PaymentMethod;
  /** Closes whichever shows. */
  onClose: () => void;
  /** What the popup asks for is accepted. */
  onAccept: Record<'cancel' | 'redirection', () => void>;
}

/** The popup of the payment step that shows, if any. */
export function PaymentPopup({ name, measure, chosen, onClose, onAccept, ...price }: Props) {
  switch (name) {
    case 'breakup':
      return <ViewBreakup {...price.breakup} visible measure={measure} update={onClose} />;
    case 'price':
      return (
        <ConfirmPopup
          measureWidth={measure}
          description={`Service charge updated as per the payment mode.Beneficiary will get INR ${price.receiverAmt} in their bank account.`}
          note={
            chosen === 'manual'
              ? 'The final amount credited may vary as per the prevailing exchange rate during the conversion.'
              : undefined
          }
          caption="Got it!"
          confirmCancel={onClose}
        />
      );
    case 'cancel':
      return (
        <ConfirmCancelPopup
          description="Do you want to cancel the transfer? "
          measureWidth={measure}
          dismissPopupView={onClose}
          confirmCancel={onAccept.cancel}
        />
      );
    case 'redirection':
      return (
        <RedirectionPopup measure={measure} dismissPopup={onClose} submit={onAccept.redirection} />
      );
    default:
      return null;
  }
}
