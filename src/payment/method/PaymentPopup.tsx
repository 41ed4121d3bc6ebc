/*
 * Maps the name of the open popup to its dialog, so at most one is open at a time. The parent owns
 * that name: nothing here closes by itself, and each button or dismissal only calls back.
 * `onClose` serves all popups, while `onAccept` has an entry just for the two that ask the
 * customer to agree to something.
 */
import { StyleSheet } from 'react-native';
import type { Measure } from '#/core/measure';
import { AppText } from '#/ui/AppText';
import { OrangeButton } from '#/ui/OrangeButton';
import { AlertDialog } from '#/ui/AlertDialog';
import { commonStyles } from '#/ui/styles/commonStyles';
import type { PricingBreakup } from '#/sendmoney/pricingBreakup';
import { ViewBreakup } from '#/sendmoney/ViewBreakup';
import type { PaymentMethod } from './paymentMethods';
import { isBelowLaptop } from '#/ui/styles/responsive';
import { RedirectionPopup } from './RedirectionPopup';

/**
 * These names also steer the event counting in `countClose`, which reports only 'cancel' and
 * 'price'.
 */
export type PopupName = 'breakup' | 'price' | 'cancel' | 'redirection';

interface Props {
  name?: PopupName;
  measure: Measure;
  /** What the recipient gets in rupees, as the service sent it. */
  receiverAmt?: number | string;
  /**
   * Read only by the 'breakup' popup.
   */
  breakup: PricingBreakup;
  /**
   * Read only by the 'price' popup, which adds its note on varying rates for 'manual'; with a
   * gateway or no choice the note is left out.
   */
  chosen?: PaymentMethod;
  /** Closes the open popup. */
  onClose: () => void;
  /** Called when the customer accepts the popup of that name. */
  onAccept: Record<'cancel' | 'redirection', () => void>;
}

/** Renders the payment step's open popup, if any. */
export function PaymentPopup({ name, measure, chosen, onClose, onAccept, ...price }: Props) {
  switch (name) {
    case 'breakup':
      // `visible` can be constant because the component is mounted only while its name is set.
      return <ViewBreakup {...price.breakup} visible measure={measure} update={onClose} />;
    // Purely informative, so the button and the dialog's own close request both lead to `onClose`.
    case 'price':
      return (
        <AlertDialog
          measure={measure}
          onRequestClose={onClose}
          text={
            <>
              <AppText style={[commonStyles.textStyle, isBelowLaptop(measure) && styles.centred]}>
                {`Service charge updated as per the payment mode.Beneficiary will get INR ${price.receiverAmt} in their bank account.`}
              </AppText>
              {chosen === 'manual' && (
                <AppText style={commonStyles.textStyle}>
                  <AppText style={styles.label}>Note :</AppText> The final amount credited may vary
                  as per the prevailing exchange rate during the conversion.
                </AppText>
              )}
            </>
          }
        >
          <OrangeButton onPress={onClose}>Got it!</OrangeButton>
        </AlertDialog>
      );
    // Here `onClose` means that the transfer is kept; only OK calls `onAccept.cancel`.
    case 'cancel':
      return (
        <AlertDialog
          text="Do you want to cancel the transfer? "
          measure={measure}
          onCancel={onClose}
        >
          <OrangeButton onPress={onAccept.cancel}>OK</OrangeButton>
        </AlertDialog>
      );
    case 'redirection':
      return (
        <RedirectionPopup measure={measure} dismissPopup={onClose} submit={onAccept.redirection} />
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  label: { fontWeight: 'bold' },
  centred: { textAlign: 'center' },
});
