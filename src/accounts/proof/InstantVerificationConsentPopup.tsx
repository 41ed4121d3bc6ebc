/*
 * Shows a consent card with fixed paragraphs and two buttons, and leaves every decision to its
 * parent. It keeps no state and doesn't close itself: a press only calls onCancel or onAccept, so
 * the parent has to remove the card. The card's own close request goes to onCancel too, so
 * dismissing it never counts as consent. The measure picks the card width and the button layout,
 * stacked on narrow screens.
 */
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { ButtonRow } from '#/ui/ButtonRow';
import { OrangeButton } from '#/ui/OrangeButton';
import { PopupCard } from '#/ui/PopupCard';
import { fontSizes } from '#/ui/styles/palette';
import { PopupContentStyles } from '#/ui/styles/PopupContentStyles';
import { PopupLayoutStyles } from '#/ui/styles/PopupLayoutStyles';
import { isNarrow, responsive } from '#/ui/styles/responsive';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';

interface Props {
  onCancel: () => void;
  onAccept: () => void;
  measure: Measure;
}

/**
 * Each paragraph is its own React key in the list below, so no two of them may have the same text.
 */
const paragraphs = [
  'You will be redirected to our partner website through a 128 bit encrypted secure channel.',
  'You will have to login with your Internet Banking credentials. On successful login, your registered account details including name and account number will be verified and your account will instantly be activated for transfer.',
  'Please note Quorlan Bank or our partner website does not store your login credentials.',
  'In case we are unable to verify your account details through our partner website, you will be taken to Bank statement upload and Sub Dollar verification process.',
];

/** Explains what the account-verification partner does before the customer is redirected there. */
export const InstantVerificationConsentPopup = ({ onCancel, onAccept, measure }: Props) => (
  <PopupCard
    title={messages.ACCOUNT_VERIFICATION}
    cardStyle={responsive(PopupLayoutStyles, 'popup_change_width', measure)}
    onRequestClose={onCancel}
  >
    <View style={styles.texts}>
      {paragraphs.map((text) => (
        <AppText key={text} style={styles.text}>
          {text}
        </AppText>
      ))}
    </View>
    <ButtonRow
      isStacked={isNarrow(measure)}
      style={responsive(PopupContentStyles, 'choiceRow', measure)}
    >
      <View style={responsive(PopupContentStyles, 'choice', measure)}>
        <WhiteOrangeButton nativeID="remitter_account_verification_cancel" onPress={onCancel}>
          {messages.BUTTON_TITLE.CANCEL}
        </WhiteOrangeButton>
      </View>
      <View style={responsive(PopupContentStyles, 'choice', measure)}>
        <OrangeButton nativeID="remitter_account_verification_next" onPress={onAccept}>
          NEXT
        </OrangeButton>
      </View>
    </ButtonRow>
  </PopupCard>
);

/**
 * The component above can use these styles although they are declared after it, because it reads
 * them only when it renders, once the module has been evaluated.
 */
const styles = StyleSheet.create({
  texts: { gap: 12 },
  text: { fontSize: fontSizes.information, lineHeight: 21 },
});
