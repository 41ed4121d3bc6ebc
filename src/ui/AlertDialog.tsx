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
  /** The question or message: a string, or text elements. */
  text: ReactNode;
  /** Adds a "Cancel" button. A press outside, Escape and Android's back button cancel too. */
  onCancel?: () => void;
  /** Stacks the answers, the last one on top. */
  isStacked?: boolean;
  /** A button for each answer, the primary one last. */
  children?: ReactNode;
}

/** A dialog with a question or a message, open while mounted. */
export function AlertDialog({ text, onCancel, isStacked, children, ...popup }: Props) {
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
      {/* Takes the initial focus from the answer on top, which may delete something. */}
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

/** Gives all buttons the same width. */
const Answers = ({ isStacked, children }: Pick<Props, 'isStacked' | 'children'>) => (
  <ButtonRow isStacked={isStacked} style={isStacked && styles.stacked}>
    {Children.toArray(children).map((answer, index) => (
      <View key={index} style={!isStacked && styles.answer}>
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
