/*
 * Shows a message in a popup card, with links among its words. `clickHereParts` cuts the message
 * into parts, and a part's `link` picks its callback from `actions`. No state is kept here: a
 * press hides nothing by itself, so the host has to change `isVisible`.
 */
import { StyleSheet } from 'react-native';
import type { Measure } from '#/core/measure';
import { AppText } from './AppText';
import { clickHereParts } from './clickHere';
import { firstSentence } from './elementText';
import { PopupCard } from './PopupCard';
import { messageStyles } from './styles/messageStyles';
import { fontSizes } from './styles/palette';
import { responsive } from './styles/responsive';

interface Props {
  isVisible: boolean;
  /** The words "Click here" in it become a link that calls `submit`. */
  message: string;
  /** A second "click here" calls `dismissPopup`, and the close button calls `closePopUp`. */
  fromSignUp?: boolean;
  /**
   * Without this callback the link is still drawn, but pressing it does nothing.
   */
  submit?: () => void;
  dismissPopup?: () => void;
  /**
   * Used only with `fromSignUp`. If it is missing then, the close button does nothing rather than
   * fall back to `dismissPopup`.
   */
  closePopUp?: () => void;
  measure?: Measure;
}

export function ClickHereMessagePopup({
  isVisible,
  message,
  fromSignUp,
  submit,
  dismissPopup,
  closePopUp,
  measure,
}: Props) {
  if (!isVisible) return null;
  // The keys have to match the `link` values that come from `clickHereParts`.
  const actions = { submit, dismiss: dismissPopup };
  return (
    <PopupCard
      measure={measure}
      accessibilityLabel={firstSentence(message)}
      onClose={() => (fromSignUp ? closePopUp : dismissPopup)?.()}
    >
      <AppText style={responsive(messageStyles, 'text', measure)}>
        {clickHereParts(message, fromSignUp).map(({ text, link }, index) =>
          link ? (
            <AppText
              key={index}
              accessibilityRole="link"
              style={styles.link}
              onPress={() => actions[link]?.()}
            >
              {text}
            </AppText>
          ) : (
            text
          ),
        )}
      </AppText>
    </PopupCard>
  );
}

const styles = StyleSheet.create({
  link: {
    color: '#E77936',
    fontSize: fontSizes.information,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
  },
});
