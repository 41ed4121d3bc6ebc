import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { pushCustomEvent } from '#/core/platform/dataLayer';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { contentStyles } from '#/ui/styles/contentStyles';
import { laptop, medium, responsive, variants, wide } from '#/ui/styles/responsive';
import { BenefitOptions } from './BenefitOptions';
import {
  pressPromoCode,
  typePromoCode,
  type Benefit,
  type HomeTransfer,
  type PromoCode,
} from './benefits';
import type { Pricing } from './homePrice';
import { RetryNotice } from '#/ui/RetryNotice';
import { TransferAmounts } from './TransferAmounts';

interface Props {
  home: HomeTransfer;
  /** The code of the sending currency. */
  currency: string;
  pricing?: Pricing;
  measure: Measure;
  /** The amount belongs to a repeated transfer and can't be edited. */
  isFixed: boolean;
  /** The home page is loading, so the amount can't be edited yet. */
  isLoading: boolean;
  /** A price is loading. */
  isPricing: boolean;
  /** The benefits on offer are loading. */
  isOfferPending: boolean;
  canProceed: boolean;
  change: (change: Partial<HomeTransfer>) => void;
  onChangeAmount: (text: string) => void;
  onLeaveAmount: () => void;
  onPressBreakup: () => void;
  /** The option that the customer has pressed but that isn't priced yet. */
  wanted?: Benefit['kind'];
  onPressOption: (kind: Benefit['kind']) => void;
  /** Retries what failed to load; undefined if nothing did. */
  onTryAgain?: () => void;
  onProceed: () => void;
}

/** The new transfer: its amounts, its benefits and the "Proceed" button. */
export function TransferForm({ home, pricing, measure, isFixed, change, ...props }: Props) {
  const { benefit } = home;
  const changeCode = (become: (promoCode: PromoCode) => Partial<PromoCode>) => {
    if (benefit?.kind !== 'promoCode') return;
    const changed = { ...benefit, ...become(benefit) };
    change({ benefit: changed });
    if (changed.isSaved) pushCustomEvent('send_money', 'apply_clicked');
  };
  return (
    <View style={[contentStyles.card, responsive(styles, 'form', measure)]}>
      <TransferAmounts
        home={home}
        currency={props.currency}
        countryFlag={pricing?.sender.countryFlag}
        measure={measure}
        isFixed={isFixed || !pricing || props.isLoading}
        isPricing={props.isPricing}
        onChangeAmount={props.onChangeAmount}
        onLeaveAmount={props.onLeaveAmount}
        onPressBreakup={props.onPressBreakup}
      />
      {!isFixed && (
        <BenefitOptions
          home={home}
          isPending={props.isOfferPending}
          wanted={props.wanted}
          onPressOption={props.onPressOption}
          onChangePromoCode={(text) => changeCode(() => typePromoCode(text))}
          onPressPromoCode={() => changeCode(pressPromoCode)}
        />
      )}
      {props.onTryAgain && <RetryNotice onPress={props.onTryAgain} />}
      <OrangeGradientButton
        nativeID="erv_send_money"
        disabled={!props.canProceed}
        isAwaited
        containerStyle={responsive(styles, 'proceed', measure)}
        onPress={props.onProceed}
      >
        Proceed
      </OrangeGradientButton>
    </View>
  );
}

const styles = StyleSheet.create({
  form: {
    gap: 16,
    paddingHorizontal: 20,
    paddingTop: 8,
    paddingBottom: 20,
  },
  ...variants('form', wide, {
    gap: 20,
    paddingHorizontal: 32,
    paddingTop: 16,
    paddingBottom: 28,
  }),
  proceed: { alignSelf: 'stretch' },
  ...variants('proceed', medium, { alignSelf: 'center', width: '50%' }),
  ...variants('proceed', laptop, { alignSelf: 'center', width: '30%' }),
});
