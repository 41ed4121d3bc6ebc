import { Children, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { AppText } from './AppText';
import { ButtonRow } from './ButtonRow';
import { firstSentence, textOf } from './elementText';
import { plainText } from './plainText';
import { PopupCard } from './PopupCard';
import { messageStyles } from './styles/messageStyles';
import { responsive } from './styles/responsive';
import { WhiteOrangeButton } from './WhiteOrangeButton';

interface Props extends Pick<
  ComponentProps<typeof PopupCard>,
  'measure' | 'title' | 'onClose' | 'onRequestClose'
> {
  /** The question, or what the customer is told: a text, or texts of its own. */
  text: ReactNode;
  /** Adds "Cancel" before the answers; a press beside the card, Escape and the phone's Back cancel too. */
  onCancel?: () => void;
  /** The answers one below the other, the last one on top. */
  isStacked?: boolean;
  /** A button for each answer, the one that goes on last. */
  children?: ReactNode;
}

/** Asks or tells the customer something. It shows for as long as it is mounted. */
export function Question({ text, onCancel, isStacked, children, ...popup }: Props) {
  const measure = useMeasure();
  const plain = plainText(text);
  return (
    <PopupCard
      accessibilityLabel={popup.title ?? firstSentence(plain ?? textOf(text))}
      onBackdropPress={onCancel}
      {...popup}
      footer={
        children && (
          <Answers isStacked={isStacked}>
            {onCancel && <WhiteOrangeButton onPress={onCancel}>Cancel</WhiteOrangeButton>}
            {children}
          </Answers>
        )
      }
    >
      {/* The keyboard would begin on the answer on top, which may delete something. */}
      <View tabIndex={isStacked ? -1 : undefined} style={styles.texts}>
        {plain !== undefined ? (
          <AppText
            style={popup.title ? messageStyles.text : responsive(messageStyles, 'text', measure)}
          >
            {plain}
          </AppText>
        ) : (
          text
        )}
      </View>
    </PopupCard>
  );
}

/** Buttons of one width, beside each other or stacked. */
const Answers = ({ isStacked, children }: Pick<Props, 'isStacked' | 'children'>) => (
  <ButtonRow isStacked={isStacked} style={isStacked && styles.stacked}>
    {Children.toArray(children).map((answer, place) => (
      <View key={place} style={!isStacked && styles.answer}>
        {answer}
      </View>
    ))}
  </ButtonRow>
);

const styles = StyleSheet.create({
  texts: { gap: 12, outlineStyle: 'solid', outlineWidth: 0 },
  stacked: { gap: 12 },
  answer: { flex: 1, maxWidth: 200 },
});
