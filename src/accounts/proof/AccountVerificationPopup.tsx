/*
 * Popup that reports the outcome of a verification step, with one layout for success and failure.
 * `isSuccess` decides whether the tick appears above the message and whether the card itself
 * receives `onClose`. The close button and the card's `onRequestClose` work in both cases, so the
 * customer can leave after a failure too.
 */
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { OrangeButton } from '#/ui/OrangeButton';
import { PopupCard } from '#/ui/PopupCard';
import { fontSizes } from '#/ui/styles/palette';
import { PopupContentStyles } from '#/ui/styles/PopupContentStyles';
import { PopupLayoutStyles } from '#/ui/styles/PopupLayoutStyles';
import { responsive } from '#/ui/styles/responsive';

interface Props {
  /**
   * Shown as it comes, on success as well as on failure; if undefined, the text element stays
   * empty.
   */
  message?: string;
  /** Whether a step succeeded; if not, `message` says why. */
  isSuccess?: boolean;
  onClose: () => void;
  /**
   * Selects the responsive variants of the card's width and of the spacers on both sides of the
   * button.
   */
  measure: Measure;
}

/** Shows the service's message about the verification of an account. */
export const AccountVerificationPopup = ({ message, isSuccess, onClose, measure }: Props) => (
  <PopupCard
    title={messages.ACCOUNT_VERIFICATION}
    cardStyle={responsive(PopupLayoutStyles, 'popup_change_width', measure)}
    onClose={isSuccess ? onClose : undefined}
    onRequestClose={onClose}
  >
    {isSuccess && (
      <View style={[PopupLayoutStyles.successMark, styles.mark]}>
        <AppText aria-hidden style={styles.tick}>
          ✓
        </AppText>
      </View>
    )}
    <AppText style={styles.message}>{message}</AppText>
    <View style={PopupContentStyles.buttonRow}>
      <View style={responsive(PopupContentStyles, 'buttonSpacer', measure)} />
      <OrangeButton containerStyle={PopupContentStyles.button} onPress={onClose}>
        {messages.BUTTON_TITLE.CLOSE_ALPHA}
      </OrangeButton>
      <View style={responsive(PopupContentStyles, 'buttonSpacer', measure)} />
    </View>
  </PopupCard>
);

const styles = StyleSheet.create({
  mark: { marginVertical: 16 },
  tick: { color: 'white', fontSize: 30, fontWeight: 'bold' },
  message: { fontSize: fontSizes.body, lineHeight: 24, textAlign: 'center' },
});
