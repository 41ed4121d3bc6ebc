/*
 * Renders a promo code input beside one button that both applies and removes the code. It keeps no
 * state: typing and presses go to the parent, and the outcome comes back in `promoCode`. While
 * `isSaved` is true, the input is locked and a success message shows.
 */
import { StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { BaseButton } from '#/ui/BaseButton';
import { PlainTextInput } from '#/ui/PlainTextInput';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { PromoCode } from './benefits';

interface Props {
  /**
   * `isSaved` also switches off submitting from the keyboard. As `onPress` removes a code that is
   * applied, Enter would otherwise undo it; only the button can.
   */
  promoCode: PromoCode;
  onChangeText: (text: string) => void;
  /** Applies the code, or removes it if it's applied. */
  onPress: () => void;
}

/** The field for a promo code, which the service gets only when the customer proceeds. */
export const PromoCodeField = ({ promoCode: { code, error, isSaved }, ...props }: Props) => (
  <View style={styles.section}>
    <View style={styles.row}>
      <View style={styles.field}>
        <PlainTextInput
          placeholder={messages.ENTER_PROMO_CODE}
          value={code}
          error={error}
          onChangeText={props.onChangeText}
          onSubmitEditing={isSaved ? undefined : props.onPress}
          editable={!isSaved}
          autoCapitalize="characters"
          style={[styles.input, isSaved && styles.applied]}
        />
      </View>
      <BaseButton
        nativeID="currency_converter_apply_promo"
        style={styles.label}
        containerStyle={styles.button}
        hoverStyle={styles.hovered}
        onPress={props.onPress}
      >
        {isSaved ? 'Remove' : 'Apply'}
      </BaseButton>
    </View>
    {isSaved && (
      <AppText aria-live="polite" style={styles.saved}>
        Promo code saved successfully!
      </AppText>
    )}
  </View>
);

/**
 * Shared by the input and the button, so that they line up in the row.
 */
const HEIGHT = 44;

/**
 * `field` takes the width that the button leaves: at the full 360, the gap of 12 and a button of
 * 96 leave 252. `applied` has to follow `input` in the style list, or the white background would
 * win. The last two digits of the `hovered` colour are its opacity: 33 in hexadecimal is 51 of
 * 255, or 20%.
 */
const styles = StyleSheet.create({
  section: { maxWidth: 360, gap: 8 },
  row: { flexDirection: 'row', gap: 12 },
  field: { flex: 1 },
  input: {
    height: HEIGHT,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: palette.fieldBorder,
    borderRadius: 4,
    backgroundColor: palette.white,
  },
  applied: { backgroundColor: palette.field, fontWeight: 'bold' },
  button: {
    height: HEIGHT,
    minWidth: 96,
    paddingHorizontal: 16,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.orange,
    borderRadius: 4,
  },
  hovered: { backgroundColor: '#e7781733' },
  label: { color: palette.orange },
  saved: { color: palette.success, fontSize: fontSizes.information },
});
