/*
 * Draws the benefits on offer as radio buttons and, under them, what belongs to the current
 * choice: the promo code field, the extra amount or the least amount. It keeps no state. The
 * choice and its price come in through `home`, and presses and typing go out through the
 * callbacks, so the parent has to pass a new `home` before the details change.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { Skeleton } from '#/ui/Skeleton';
import { RadioButtons } from '#/ui/RadioButtons';
import { fontSizes, palette } from '#/ui/styles/palette';
import { benefitNotice, type Benefit, type HomeTransfer } from './benefits';
import { PromoCodeField } from './PromoCodeField';

interface Props {
  home: HomeTransfer;
  /** The offer is loading. */
  isPending: boolean;
  /** The option that the customer has pressed but that isn't priced yet. */
  wanted?: Benefit['kind'];
  onPressOption: (kind: Benefit['kind']) => void;
  onChangePromoCode: (text: string) => void;
  onPressPromoCode: () => void;
}

/** The benefits to choose from: the better rate for the customer's category, or a promo code. */
export function BenefitOptions({ home, isPending, wanted, ...props }: Props) {
  const { offer, benefit } = home;
  // `extra` shows when it isn't empty, `leastAmount` whenever it isn't undefined.
  const { extra, leastAmount } = benefitNotice(home);
  // `isPending` matters only without an offer: true gives the placeholders, false renders nothing.
  // Options that are already there stay while a new offer loads.
  if (!offer) {
    return (
      isPending && (
        <View style={styles.pending}>
          <Skeleton style={styles.pendingOption} />
          <Skeleton style={styles.pendingOption} />
        </View>
      )
    );
  }
  // `wanted` goes before the priced benefit, so the pressed button is marked at once. The field
  // below follows `benefit` instead: with `wanted` "promoCode" and another benefit still priced,
  // the radio button moves but the field waits.
  return (
    <View style={styles.section}>
      <RadioButtons
        nativeID="apply_reward_radio"
        accessibilityLabel="Benefits"
        options={offer.options}
        value={wanted ?? benefit?.kind}
        onPress={props.onPressOption}
      />
      {benefit?.kind === 'promoCode' && (
        <PromoCodeField
          promoCode={benefit}
          onChangeText={props.onChangePromoCode}
          onPress={props.onPressPromoCode}
        />
      )}
      {extra && (
        <AppText aria-live="polite" style={styles.extra}>
          Wow! <AppText style={styles.amount}>{extra}</AppText> extra on this transfer.
        </AppText>
      )}
      {leastAmount !== undefined && (
        <AppText aria-live="polite" style={styles.tooLittle}>
          {`Offer valid on or above ${leastAmount}`}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  // Matches the height of two options, which is what most customers get.
  pending: { gap: 18, paddingVertical: 4 },
  pendingOption: { width: 200 },
  extra: { color: palette.success, fontSize: fontSizes.body },
  amount: { color: palette.success, fontWeight: 'bold' },
  tooLittle: { color: palette.error, fontSize: fontSizes.information },
});
