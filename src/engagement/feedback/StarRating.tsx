import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { ChoiceInput } from '#/ui/ChoiceInput';
import { Icon } from '#/ui/Icon';
import { fontSizes, palette } from '#/ui/styles/palette';
import { ratings } from './feedbackForm';

interface Props {
  question: string;
  /** 0 if nothing is chosen. */
  stars: number;
  onChoose: (stars: number) => void;
}

export function StarRating({ question, stars, onChoose }: Props) {
  const group = useId();
  return (
    <View style={styles.rating}>
      <AppText role="heading" aria-level={2} style={styles.question}>
        {question}
      </AppText>
      <View role="radiogroup" accessibilityLabel={question} style={styles.stars}>
        {ratings.map((rating, index) => {
          const isLit = index < stars;
          return (
            <View key={rating} style={styles.star}>
              <Icon
                name={isLit ? 'star_filled' : 'star'}
                size={28}
                color={isLit ? '#FFD700' : palette.text}
              />
              <ChoiceInput
                role="radio"
                group={group}
                label={`${index + 1} of ${ratings.length} stars: ${rating}`}
                isChecked={index + 1 === stars}
                onPress={() => onChoose(index + 1)}
              />
            </View>
          );
        })}
      </View>
      <AppText aria-hidden style={styles.label}>
        {ratings[stars - 1]}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  rating: { alignItems: 'center', gap: 16 },
  question: { fontSize: fontSizes.body, textAlign: 'center' },
  stars: { flexDirection: 'row' },
  star: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  // Reserves the space, so that nothing moves at the first choice.
  label: { minHeight: 26, fontSize: fontSizes.title, lineHeight: 26, fontWeight: 'bold' },
});
