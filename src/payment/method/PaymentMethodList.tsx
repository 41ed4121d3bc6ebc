/*
 * Shows the ways to pay as cards of radio buttons, one card for the gateways at the fixed rate and
 * one for payment by hand at the floating rate. Each card appears only if its part of `methods`
 * allows it, and an alert replaces both once it is certain that nothing is offered. The chosen
 * method lives with the parent: both cards get the same `chosen` and `onChoose`, so picking a
 * method in one card clears the mark in the other. Fees and arrival times are only printed here,
 * not worked out.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import bankPicture from '#/assets/images/bankTransfer.png';
import fixedRatePicture from '#/assets/images/fixedRate.png';
import floatingRatePicture from '#/assets/images/floatingRate.png';
import type { Measure } from '#/core/measure';
import type { ServiceId } from '#/core/store/deviceStore';
import { messages } from '#/core/tables/messages';
import { deliveryModes } from '#/core/transfer/deliveryModes';
import { AppText } from '#/ui/AppText';
import { RadioButtons } from '#/ui/RadioButtons';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isBelowLaptop } from '#/ui/styles/responsive';
import {
  gatewayOptions,
  hasGateway,
  hasNoWay,
  type PaymentMethod,
  type PaymentMethods,
} from './paymentMethods';
import type { ProcessingFees } from './paymentPrice';

interface Props {
  measure: Measure;
  methods: PaymentMethods;
  /**
   * The fixed fee gets text only when it is set and not 0, whereas the floating fee is printed
   * even when it is 0, as in "EUR 0".
   */
  fees: ProcessingFees;
  /** The code of the sending currency. */
  currency: string;
  /**
   * Affects only the arrival note of the fixed-rate card.
   */
  deliveryMode?: ServiceId;
  chosen?: PaymentMethod;
  /**
   * `index` is the place of the method within its own card, so 'manual' and the first gateway both
   * have 0; tell them apart by `method`.
   */
  onChoose: (method: PaymentMethod, index: number) => void;
}

/** Renders the available payment methods, grouped by exchange rate. */
export function PaymentMethodList({
  measure,
  methods,
  fees,
  currency,
  deliveryMode,
  ...choice
}: Props) {
  // `Number` is needed because `includes` compares strictly, and an id held as the string '200006'
  // would not match. With no delivery mode it yields NaN, so the other arrival note is shown.
  const takesADay = [deliveryModes.neft, 200006].includes(Number(deliveryMode));
  const isWide = !isBelowLaptop(measure);
  // This holds only when `isComplete` is true. While responses are pending, or after one was lost,
  // the code goes on and may render an empty list instead of claiming that nothing is available.
  if (hasNoWay(methods)) {
    return (
      <AppText role="alert" style={styles.empty}>
        There is no way to pay for this transfer at the moment. Please try again later.
      </AppText>
    );
  }
  // Gateways can be listed while the fixed rate is not allowed for the amount, so the first card
  // depends on `hasGateway` and not on the length of the list.
  return (
    <View style={[styles.list, isWide && styles.sideBySide]}>
      {hasGateway(methods) && (
        <RateCard
          {...choice}
          icon={fixedRatePicture}
          title={messages.FIXED_RATE}
          subtitle={messages.SEND_ONLINE_PAYMENT}
          notes={[
            takesADay
              ? messages.MONEY_SHOULD_ARRIVE_NONQUORLAN
              : messages.MONEY_SHOULD_ARRIVE_QUORLAN,
            fees.fixed ? `${messages.REMITTANACE_SERVICE_CHARGE}${currency} ${fees.fixed}` : '',
          ]}
          methods={methods.gateways.map((value) => ({ value, ...gatewayOptions[value] }))}
        />
      )}
      {methods.showFloating && (
        <RateCard
          {...choice}
          icon={floatingRatePicture}
          title={messages.FLOATING_RATE}
          subtitle={messages.SEND_MANUALLY}
          notes={[
            messages.MONEY_ARRIVE_24HRS,
            // The bank writes this charge without the space.
            `${messages.REMITTANACE_SERVICE_CHARGE.trim()}${currency} ${fees.floating}`,
          ]}
          methods={[{ value: 'manual', description: messages.PAY_MANUALLY, icon: bankPicture }]}
        />
      )}
    </View>
  );
}

interface RateCardProps extends Pick<Props, 'chosen' | 'onChoose'> {
  icon: ImageSourcePropType;
  title: string;
  subtitle: string;
  /**
   * An empty string is a valid note: it takes up a line but is hidden from screen readers.
   */
  notes: string[];
  /**
   * Must not be empty for the card to make sense; the list ensures this by checking `hasGateway`
   * first, or by passing the single manual option.
   */
  methods: { value: PaymentMethod; description: string; icon: ImageSourcePropType }[];
}

const RateCard = ({ icon, title, subtitle, notes, methods, chosen, onChoose }: RateCardProps) => (
  <View style={[contentStyles.card, styles.card]}>
    <View style={styles.heading}>
      <Image source={icon} style={styles.rateIcon} />
      <AppText role="heading" aria-level={2} style={styles.title}>
        {title}
      </AppText>
    </View>
    <View style={styles.notes}>
      <AppText style={styles.subtitle}>{subtitle}</AppText>
      {notes.map((note, index) => (
        // A fee that isn't known yet keeps its line, so that nothing moves when it appears.
        <AppText key={index} aria-hidden={!note} style={styles.note}>
          {note.trim() || ' '}
        </AppText>
      ))}
    </View>
    <RadioButtons
      accessibilityLabel={title}
      value={chosen}
      onPress={onChoose}
      options={methods.map(({ value, description, icon: sign }) => ({
        value,
        label: description,
        // Hovering changes only the background, while the chosen method also gets an orange
        // border, so the two states stay distinct.
        content: (isHovered) => (
          <View
            style={[
              styles.method,
              (isHovered || value === chosen) && styles.highlighted,
              value === chosen && styles.chosen,
            ]}
          >
            <Image source={sign} style={styles.sign} />
            <AppText style={styles.description}>{description}</AppText>
          </View>
        ),
      }))}
    />
  </View>
);

/**
 * Side by side, `flex-start` lets each card keep its own height when one has more methods than the
 * other.
 */
const styles = StyleSheet.create({
  empty: { paddingVertical: 24, fontSize: fontSizes.body, textAlign: 'center' },
  list: { gap: 24 },
  sideBySide: { flexDirection: 'row', alignItems: 'flex-start' },
  card: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', gap: 16, padding: 24 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rateIcon: { width: 25, height: 25 },
  title: { fontSize: fontSizes.title, fontWeight: 'bold', color: palette.orange },
  notes: { gap: 6 },
  subtitle: { fontSize: fontSizes.body, fontWeight: 'bold', color: palette.darkBlue },
  note: { fontSize: fontSizes.information },
  method: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 60,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: palette.fieldBorder,
    borderRadius: 8,
  },
  highlighted: { backgroundColor: '#FFF0F5' },
  chosen: { borderColor: palette.orange },
  sign: { width: 45, height: 35 },
  description: { flexShrink: 1, fontSize: fontSizes.body, color: palette.darkBlue },
});
